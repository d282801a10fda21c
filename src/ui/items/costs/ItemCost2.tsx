import { color, space } from '#art/theme';
import type { ItemIconParamsInfo } from '#config/values';
import { dal } from '#core/dal';
import { FormatResValue } from '#core/text/FormatCommonNum';
import { Box, Column, Component, type Label, type Node, prefab, Row, Sprite } from '#engine';
import { CostRow, Text } from '#ui/kit/look';
import { Icon, type ItemIcon, iconOf, pictureOf } from '../icon';
import { SHORT } from './ItemCost';

const ICON_SCALE = 0.55;
const NARROWEST = 79;

/** Shows "3/5", owned and needed. The caller may pass an owned amount that only the screen knows. */
abstract class OwnedOfNeeded extends Component {
  ownLabel!: Label;
  needLabel!: Label;

  updateView(cost: ItemIconParamsInfo, owned = dal.user.purse.getResourceOrGoodsAmount(cost.type, cost.itemId)): void {
    this.showThing(cost);
    this.ownLabel.text = FormatResValue(owned);
    this.ownLabel.color = owned >= cost.amount ? color.white : SHORT;
    this.needLabel.text = `/${FormatResValue(cost.amount)}`;
  }

  protected abstract showThing(cost: ItemIconParamsInfo): void;
}

/** On a strip, beside a small picture. */
export class ItemCost2 extends OwnedOfNeeded {
  icon!: Sprite;

  protected override showThing(cost: ItemIconParamsInfo): void {
    this.icon.path = pictureOf(cost);
  }
}

export const itemCost2 = prefab(ItemCost2, f => (
  <CostRow>
    <Sprite bind={f.icon} width={44} height={44} />
    <Row>
      <Text name="own" bind={f.ownLabel} bold={true} wrap={false} />
      <Text name="need" bind={f.needLabel} tone="white" wrap={false} />
    </Row>
  </CostRow>
));

/** Below an icon that opens its tips. */
export class ItemCost3 extends OwnedOfNeeded {
  icon!: ItemIcon;
  costLayout!: Node;

  protected override showThing(cost: ItemIconParamsInfo): void {
    this.icon.updateView(iconOf(cost, { scale: ICON_SCALE, canTouch: true }));
  }
}

export const itemCost3 = prefab(ItemCost3, f => (
  <Column align="center" gap={space.tight / 2}>
    <Box width={NARROWEST}>
      <Icon bind={f.icon} scale={ICON_SCALE} />
    </Box>
    <CostRow bindNode={f.costLayout} height={28} gap={0} padding={[0, 10, 0, 10]}>
      <Text name="own" bind={f.ownLabel} size="small" bold={true} wrap={false} />
      <Text name="need" bind={f.needLabel} size="small" tone="white" wrap={false} />
    </CostRow>
  </Column>
));

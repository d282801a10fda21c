import { color } from '#art/theme';
import { dal } from '#core/dal';
import { FormatCommonNum } from '#core/text/FormatCommonNum';
import type { RewardItem } from '#core/text/rewards';
import { Component, type Label, type Node, prefab, Row, Shapes } from '#engine';
import { type ResourceSmallIcon, SmallIcon } from '#ui/items/counters';
import { Text } from '#ui/kit/look';

const AFFORDABLE = 0x9d610c;
const TOO_DEAR = 0xfe4848;

export const canAfford = ({ type, itemId, number }: RewardItem): boolean =>
  dal.user.purse.getResourceOrGoodsAmount(type, itemId) >= number;

/** A price on paper: red while the player cannot pay it, and with a discount beside the crossed-out full price. */
export class PriceTag extends Component {
  icon!: ResourceSmallIcon;
  amount!: Label;
  crossedOut!: Node;
  fullAmount!: Label;

  show(price: RewardItem, fullPrice?: number): void {
    this.icon.showView(price.type, price.itemId);
    this.amount.text = FormatCommonNum(price.number);
    this.amount.color = canAfford(price) ? AFFORDABLE : TOO_DEAR;
    this.crossedOut.active = fullPrice !== undefined;
    this.fullAmount.text = FormatCommonNum(fullPrice ?? 0);
  }
}

export const priceTag = prefab(PriceTag, f => (
  <Row gap={4} height={36} justify="center">
    <SmallIcon bind={f.icon} size={32} />
    <Text name="Amount" bind={f.amount} bold={true} wrap={false} />
    <Row bindNode={f.crossedOut} padding={[0, 2, 0, 2]}>
      <Text bind={f.fullAmount} size="tiny" tone="soft" wrap={false} />
      <Shapes height={2} left={0} right={0} centerY={0} shapes={[{ kind: 'box', fill: color.cinnabar }]} />
    </Row>
  </Row>
));

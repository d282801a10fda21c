import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { Box, Component, type Label, type Node, prefab, Row } from '#engine';
import type { EQualityType } from '#enums';
import { Icon, type ItemIcon, iconOf } from '#ui/items/icon';
import { SpineKit } from '#ui/kit/effect/SpineKit';
import { Text } from '#ui/kit/look';
import { additionText } from '../additionText';
import { withAddition } from '../rules/exploring';

const MARKS = {
  up: { color: 0x78f07c, outline: 0x09824a },
  down: { color: 0xff6a6a, outline: 0xac1818 },
};

/** What a role of some quality would bring of one reward. */
export class SYDTSecretAreaAwardItems extends Component {
  itemIcon!: ItemIcon;
  addView!: Node;
  addText!: Label;
  addSp!: SpineKit;

  updateView(reward: tpl.RewardInfo, quality: EQualityType, map: tpl.HomeSecretPlaceMapTpl): void {
    const { constantTpl } = dal.tploader;
    const isRaised = reward.id() === constantTpl.getConstantValue('goods.add.type');
    const addition = isRaised ? dal.secretPlace.calculateSecretAddition(map.mapId(), quality).current : 0;
    const thing = { type: reward.type(), itemId: reward.id(), number: withAddition(reward.num(), addition) };
    this.itemIcon.updateView(iconOf(thing, { canTouch: true }));

    const way = addition > 0 ? 'up' : 'down';
    this.addView.active = addition !== 0 && addition !== constantTpl.getConstantValue('secret.place.rate');
    this.addSp.animation = way;
    this.addText.text = additionText(addition);
    this.addText.color = MARKS[way].color;
    this.addText.outlineColor = MARKS[way].outline;
  }
}

export const awardItem = prefab(SYDTSecretAreaAwardItems, f => (
  <Box width={96} height={96}>
    <Icon bind={f.itemIcon} scale={0.85} />
    <Row name="Addition" bindNode={f.addView} top={-14} centerX={0}>
      <Box width={22} height={28}>
        <SpineKit bind={f.addSp} path="spine/ui/faqi/jiantou" isLoop={true} scale={0.5} />
      </Box>
      <Text bind={f.addText} size="small" bold={true} outlineWidth={4} />
    </Row>
  </Box>
));

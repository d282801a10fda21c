import { space } from '#art/theme';
import type { RewardItem } from '#core/text/rewards';
import { Component, type Label, prefab, Row } from '#engine';
import { iconOf } from '#ui/items/icon';
import { type RewardRow, Rewards } from '#ui/items/RewardRow';
import { Text } from '#ui/kit/look';

/** One of the things that a purchase brings. */
export class ShangHangPopupItem extends Component {
  itemNode!: RewardRow;
  descLabel!: Label;

  updateView(thing: RewardItem): void {
    this.itemNode.show([thing]);
    this.descLabel.text = `${iconOf(thing).name} x ${thing.number}`;
  }
}

export const popupItem = prefab(ShangHangPopupItem, f => (
  <Row gap={space.medium}>
    <Rewards bind={f.itemNode} scale={0.6} />
    <Text bind={f.descLabel} grow={1} />
  </Row>
));

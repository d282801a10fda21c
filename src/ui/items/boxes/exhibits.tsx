import { Item } from '#content/ids';
import { Title } from '#content/social/rank/titles';
import { Column, Component, Nested, prefab, Row } from '#engine';
import { EHeadResType } from '#enums';
import type { Exhibits } from '#gallery/Exhibit';
import { WindowKit } from '#ui/kit/WindowKit';
import { BoxRewardView } from './BoxRewardView';
import { changeDetail } from './BuyGiftPrizeDetailView';
import { type BuyGiftPrizeItemIcon, buyGiftPrizeItemIcon } from './BuyGiftPrizeItemIcon';
import { designationIcon } from './DesignationIcon';
import { iconOfPrize, type Prize } from './Prize';

const prizes: Prize[] = [
  Item.RECRUIT_TICKET,
  Item.BREAKTHROUGH_PILL,
  Item.TALENT_DEW,
  Item.WEAPON_SOUL,
  Item.HARDENING_STONE,
  Item.REBIRTH_GRASS,
].map((id, idx) => ({ idx, type: EHeadResType.GOODS, id, num: 5 * (idx + 1) }));

/** A day that waits for a choice, and one without. */
class PrizeSlots extends Component {
  optional!: BuyGiftPrizeItemIcon;
  fixed!: BuyGiftPrizeItemIcon;

  protected override onLoad(): void {
    this.fixed.updateGiftList(prizes, false);
    this.optional.updateGiftList(prizes, true);
    this.optional.onSelectCallBack((_, idx) => {
      this.optional.updateChangeItem({ idx });
      WindowKit.instance.CloseView();
    });
  }
}

export const exhibits: Exhibits = {
  BoxPreview: () => BoxRewardView.open({ boxList: prizes.map(iconOfPrize) }),
  PrizeSlots: prefab(PrizeSlots, f => (
    <Column gap={32} align="center">
      <Row gap={32}>
        <Nested of={buyGiftPrizeItemIcon} bind={f.optional} />
        <Nested of={buyGiftPrizeItemIcon} bind={f.fixed} />
      </Row>
      <Nested of={designationIcon} set={{ id: Object.values(Title)[0] }} />
    </Column>
  )),
  PrizePicker: {
    open: () => WindowKit.instance.PushView(changeDetail, { reward: prizes, clickCallBack: () => {} }),
    taps: ['prize3'],
  },
};

import { space } from '#art/theme';
import { elements } from '#config/elements';
import { dal } from '#core/dal';
import { LocaleDesc, LocaleFormat } from '#core/text/Locale';
import { roles, sumOfRows } from '#core/text/rewards';
import { Box, Column, Fill, type Label, prefab, Sprite } from '#engine';
import { EWindowType } from '#enums';
import { type RewardRow, Rewards } from '#ui/items/RewardRow';
import { outlined, PrimaryButton, Shade, SignButton, Text, Title } from '#ui/kit/look';
import { openGuiGuFreely } from '#ui/kit/nav';
import type { MessageGuiGuFreely } from '#ui/kit/queue';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { AutoClose } from '#ui/kit/widgets';
import { Host, type HostPortrait, hostOf } from '../host/HostPortrait';
import { popupPlaces } from '../host/places';
import { art, BANNER } from '../passes/guiGu/art';
import { Tab } from '../passes/guiGu/look';
import { drawOf } from '../records/GuiGuActivityInfo';

const REWARDS_SHOWN = 4;

/** Announces the pass activity by its guest, and by what its passport gives for free. */
export class GuiGuFreelyPopupWindow extends UIBaseWindow<MessageGuiGuFreely> {
  gate!: Sprite;
  portrait!: HostPortrait;
  guestText!: Label;
  rewards!: RewardRow;

  protected override start(): void {
    const { info } = this.initData;
    const guest = hostOf(info);
    this.portrait.show(guest);
    if (!guest) return;
    this.gate.picture = art.gate(guest.camp());
    this.guestText.text = LocaleFormat('activity.firstOpen.guest', LocaleDesc(guest.name()));
    const levels = dal.tploader.guiGuFreelyPassportTpl.getPassportListForActivityId(info.id);
    const free = levels.flatMap(row => elements(row, 'baseReward'));
    this.rewards.show([roles(guest.id()), ...sumOfRows(free)].slice(0, REWARDS_SHOWN));
  }

  onClick_BtnGo(): void {
    this.leave();
    const ticket = drawOf(this.initData.info.id, 1)?.itemId() ?? 0;
    // Without a ticket nothing can be drawn, and the passport's tasks give some.
    openGuiGuFreely(dal.goods.getGoodsAmount(ticket) > 0 ? Tab.RECRUIT : Tab.PASS);
  }
}

export default prefab(GuiGuFreelyPopupWindow, f => (
  <Fill>
    <Shade add={<AutoClose windowType={EWindowType.GUI_GU_FREELY_FIRST_OPEN} />} />
    <Column centerX={0} centerY={0} gap={space.medium} align="center">
      <Box width={BANNER.width} height={720}>
        <Sprite bind={f.gate} width={520} height={520} centerX={0} top={0} />
        <Host bind={f.portrait} places={popupPlaces} height={480} centerX={0} top={10} />
        <Sprite picture={art.banner()} {...BANNER} bottom={0} centerX={0}>
          <Column left={28} right={28} centerY={0} gap={space.tight} align="start">
            <Title text="#gui.gu.tab.1" fontSize={52} tone="light" {...outlined} />
            <Text bind={f.guestText} tone="white" bold={true} {...outlined} />
            <Text text="#activity.firstOpen.about" size="small" tone="white" {...outlined} />
            <Rewards bind={f.rewards} scale={0.6} />
          </Column>
        </Sprite>
        <SignButton sign="close" name="BtnClose" right={0} top={0} />
      </Box>
      <PrimaryButton name="BtnGo" text="#activity.firstOpen.go" />
    </Column>
  </Fill>
));

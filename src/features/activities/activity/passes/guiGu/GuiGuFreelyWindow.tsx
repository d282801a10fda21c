import { mapPiece } from '#art/dress/activities';
import { dal } from '#core/dal';
import { LocaleDesc, LocaleFormat } from '#core/text/Locale';
import { Row, Sprite } from '#engine';
import { EActivityType, EGuiGuFreelyGiftType, EHeadResType } from '#enums';
import { Counter, type ResourceItemComp } from '#ui/items/counters';
import { ActivityWindow, activityWindow } from '../../frame';
import { Host, type HostPortrait, hostOf } from '../../host/HostPortrait';
import { bannerPlaces } from '../../host/places';
import { giftPanel, soldOutLast } from '../../lists';
import { drawOf } from '../../records/GuiGuActivityInfo';
import { passPanel } from '../passport/PassPanel';
import { art } from './art';
import { dailyGiftPanel } from './daily/GuiGuFreelyDailyGiftPanel';
import { KEEPER_OF_BOXES, Tab, valleyPassport } from './look';
import { recruitPanel } from './recruit/GuiGuFreelyRecruitPanel';
import { roughTime } from './roughTime';
import { fightPanel } from './trials/GuiGuFreelyFightPanel';

const COUNTER_WIDTH = 156;

/** The valley, in the colours of its host's school. */
export class GuiGuFreelyWindow extends ActivityWindow {
  gates!: Sprite[];
  portrait!: HostPortrait;
  tickets!: ResourceItemComp;

  protected override initView(): void {
    super.initView();
    this.tickets.setResourceType(EHeadResType.GOODS, drawOf(this.actId, 1)?.itemId());
    this.tickets.setBtnAddCallback(() => this.evtChangeTab.trigger(Tab.SHOP));
  }

  protected override onTabChange(key: string): void {
    super.onTabChange(key);
    // The record is kept when the connection is lost, the list of activities is not.
    const info =
      dal.activity.getActivityData(this.actId)?.activityBaseInfo ?? dal.activityV2.getActivityById(this.actId);
    const host = hostOf({ showRole: key === Tab.DAILY ? KEEPER_OF_BOXES : (info?.showRole ?? 0) });
    this.portrait.show(host);
    if (!host) return;
    for (const gate of this.gates) gate.picture = art.gate(host.camp());
    if (key === Tab.TRIALS) this.aboutText.text = LocaleFormat('guiGu.trialAbout', LocaleDesc(host.name()));
  }
}

const tab = (key: string) => {
  const number = Number(key) + 1;
  return { key, text: `gui.gu.tab.${number}`, redPointKey: (actId: number) => `guiGuFreely-${actId}-tab-${number}` };
};

const shop = giftPanel({ giftType: EGuiGuFreelyGiftType.LIMIT_GIFT, order: soldOutLast });

export default activityWindow(GuiGuFreelyWindow, {
  type: EActivityType.GUI_GU_FREELY,
  title: 'gui.gu.tab.1',
  background: art.road,
  dress: mapPiece,
  banner: f => [
    <Sprite bind={f.gates.each} width={194} height={194} right={20} bottom={32} />,
    <Host bind={f.portrait} places={bannerPlaces} height={192} right={45} bottom={12} />,
  ],
  openTab: {
    key: Tab.SHOP,
    isBright: true,
    things: f => [
      <Sprite bind={f.gates.each} width={240} height={240} right={0} bottom={-34} />,
      <Host bind={f.hosts.each} places={bannerPlaces} height={216} right={39} bottom={-14} />,
    ],
  },
  purse: f => (
    <Row gap={4}>
      <Counter resType={EHeadResType.LING_SHI} width={COUNTER_WIDTH} />
      <Counter name="Tickets" bind={f.tickets} width={COUNTER_WIDTH} />
    </Row>
  ),
  tabs: [
    { ...tab(Tab.RECRUIT), help: 'sirihuodong_xianlingjianglin', panel: recruitPanel, hasNoBanner: true },
    {
      ...tab(Tab.PASS),
      about: 'guiGu.passAbout',
      help: 'sirihuodong_xianlingbaolu',
      panel: passPanel(valleyPassport),
      timeText: left => LocaleFormat('active_common_time_text', roughTime(left)),
    },
    { ...tab(Tab.SHOP), about: 'guiGu.shopAbout', panel: shop },
    { ...tab(Tab.TRIALS), help: 'sirihuodong_xianlingshilian', panel: fightPanel },
    { ...tab(Tab.DAILY), about: 'guiGu.dailyAbout', panel: dailyGiftPanel },
  ],
});

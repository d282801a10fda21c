import { wishSlip } from '#art/dress/activities';
import { Sprite } from '#engine';
import { EActivityType, EGuiGuFreelyGiftType, EWindowType, KnownItem } from '#enums';
import { Counter } from '#ui/items/counters';
import { ActivityWindow, activityWindow, tabWords } from '../frame';
import { Host } from '../host/HostPortrait';
import { bannerPlaces } from '../host/places';
import { loginPanel } from '../line';
import { giftPanel, soldOutLast } from '../lists';
import { art } from './art';
import { bossPanel } from './boss/WishListBossPanel';
import { recruitPanel } from './draw/WishListRecruitPanel';
import { roleGiftPanel } from './roleGifts/WishListRoleGiftPanelView';

export class WishListMainWindow extends ActivityWindow {}

const days = loginPanel({
  paid: {
    giftType: EGuiGuFreelyGiftType.WISH_LOGIN_PASS,
    claimWindow: EWindowType.WISH_RECRUIT_UNLOCK,
    passWindow: EWindowType.WISH_RECRUIT_BUY_GIFT,
    picture: art.pass,
    pitch: 'wish.daysPitch',
  },
  tooEarly: 'base.tomorrow.come',
  redPointKey: day => `wishList-sign-${day}`,
});

const gifts = giftPanel({ giftType: EGuiGuFreelyGiftType.WISH_GIFT, isById: true, order: soldOutLast });

const help = 'wish_list';
const words = (name: string) => ({ ...tabWords(`wish.${name}`), help });

export default activityWindow(WishListMainWindow, {
  type: EActivityType.WISH_LIST,
  title: 'WishList_tab2',
  background: art.sky,
  dress: wishSlip,
  nearView: { rise: 440, calmFrom: 760 },
  host: { right: 236 },
  banner: () => <Sprite picture={art.crown()} width={256} right={6} bottom={50} priority={-1} />,
  openTab: {
    key: '4',
    things: f => [
      <Sprite picture={art.tree()} width={222} right={-5} bottom={-19} />,
      <Host bind={f.hosts.each} places={bannerPlaces} height={200} right={126} bottom={-14} />,
    ],
  },
  purse: () => <Counter itemId={KnownItem.WISH_TICKET} />,
  firstTab: '2',
  tabs: [
    { key: '1', ...words('days'), panel: days, redPointKey: () => 'wishList-sign' },
    {
      key: '2',
      text: 'wish.draw',
      help,
      panel: recruitPanel,
      redPointKey: () => 'wishList-recruit',
      hasNoBanner: true,
    },
    { key: '3', ...words('roleGifts'), panel: roleGiftPanel },
    { key: '4', ...words('boss'), panel: bossPanel, redPointKey: () => 'wishList-boss' },
    { key: '6', ...words('gifts'), panel: gifts },
  ],
});

import { SystemFunctionIdDefine as System } from '#enums';

export enum EMenuFramePanelType {
  LEFT_TOP = 0,
  RIGHT_TOP = 1,
}

export interface FeatureConfig {
  readonly systemId: System;
  readonly parent: EMenuFramePanelType;
  /** Empty where the button has a picture of its own. */
  readonly icon: string;
  readonly name: string;
  readonly badgeCustomKey: readonly string[];
  /** Higher ones come first, and all of them before those without. */
  readonly sort?: number;
  readonly showTime?: boolean;
}

type Extras = Pick<FeatureConfig, 'sort' | 'showTime'>;

const column =
  (parent: EMenuFramePanelType) =>
  (systemId: System, icon: string, name: string, badgeCustomKey: string[] = [], extras?: Extras): FeatureConfig => ({
    systemId,
    parent,
    icon,
    name,
    badgeCustomKey,
    ...extras,
  });

/** Activities and offers. */
const left = column(EMenuFramePanelType.LEFT_TOP);
/** What is needed every day. */
const right = column(EMenuFramePanelType.RIGHT_TOP);

export const FeatureConfigList: readonly FeatureConfig[] = [
  left(System.VOUCHER, '', '代金券', [], { sort: 999 }),
  left(System.GM_VIP, 'btn_gmsc', 'gmVip.title', ['gmVip'], { sort: 997 }),
  right(System.MISSION, 'btn_task', 'menu.task.entry', ['mission']),
  right(System.MAIL, 'btn_x_mail', 'mail_title', ['mail']),
  right(System.BAG, 'btn_bag', 'menu.bag.entry', ['redPointBag']),
  right(System.FRIEND, 'btn_x_friend', 'friend_game_28', ['friend']),
  right(System.SIGNIN, 'btn_qd', 'menu.sign.entry', ['normalSign', 'welfareFund-month']),
  right(System.ANSWER, 'btn_survey', 'wenjuan.title.cha', ['answer']),
  right(System.GM, 'btn_build', '编辑器'),
  right(System.PERSON_RELATION_GAME, 'btn_game', 'Demo'),
  left(System.PRAY_HOUSE, 'btn_hd_qyw', 'prayHouseName', ['prayHouse']),
  left(System.HUA_DENG_STREET, 'btn_hd_hdj', 'hua.deng.street.btn', ['huaDengStreet']),
  left(System.ARMOR_BOOK, 'btn_hd_zjbd', 'armor.book.title'),
  left(System.WISH_LIST, 'btn_hd_xyzh', 'WishList_tab2', ['wishList']),
  left(System.SMELT_MEDAL, 'btn_hd_bl', 'smeltMedalName', ['smeltMedal']),
  left(System.GUI_GU_GREELY, 'btn_hd_ggzh', 'gui.gu.tab.1'),
  left(System.LIMIT_GIFT, 'btn_hd_czlb', 'feishenglu_game_20', [], { showTime: true }),
  left(System.SHANGHANG, 'btn_xjsh', 'common_game_48', ['privilege']),
  left(System.VOUCHER_PRIVILEGE, 'btn_hd_djqtq', 'menutab.voucher.privilege.title'),
  left(System.WELFARE, 'btn_flhd', 'menutab.fuli.title', ['welfareGatePass', 'welfareFund']),
  left(System.FIRST_RECHARGE, 'btn_hd_sclc', 'menu.first.title', ['totalRecharge']),
  left(System.NOVICE_SIGN, 'btn_hd_qtdl', 'NoviceSignName', ['noviceSign']),
  left(System.SEVEN_DAY, 'btn_hd_qttz', 'sevenDayChallengeName', ['sevenDayChallenge']),
  left(System.YC_GIFTS, 'btn_ychl_8', 'YCGiftsName', ['nurturanceGift'], { showTime: true }),
  left(System.OPEN_SERVER_CELEBRATION, 'btn_ceremony', 'open.menupanel.btn', ['openServerCelebration'], { sort: 900 }),
  left(System.DAILY_DEAL, 'btn_hd_mrth', 'daily.deal.title', ['dailyDeal'], { sort: 998 }),
  left(System.ENDLESS_TOWER_GIFT, 'btn_hd_tower', 'endlessTower.gift.title'),
  right(System.GM_CHAT, 'btn_debug', '聊天'),
];

/** From the top of the columns down. */
export const sortedFeatures = FeatureConfigList.toSorted((a, b) => (b.sort ?? 0) - (a.sort ?? 0));

import { reportEvent } from '#app/http/reportEvent';
import { dal } from '#core/dal';
import {
  EActivityType,
  ERankType,
  ESevenDayType,
  SystemFunctionIdDefine as System,
  EWindowType as Window,
} from '#enums';
import { openActivity, openAfter } from '#ui/kit/nav';
import { openDoor } from '#ui/kit/nav/openDoor';
import type { FeatureConfig } from './FeatureConfigList';

const actions: { readonly [Id in System]?: () => unknown } = {
  [System.ANSWER]: () => openDoor(Window.ANSWER_POP_WINDOW),
  [System.MISSION]: () => openDoor(Window.MISSION_NEW),
  [System.BAG]: () => openDoor(Window.BAG),
  [System.SIGNIN]: () => openDoor(Window.NORMAL_SIGN_VIEW),
  [System.MAIL]: () => openDoor(Window.MAIL),
  [System.FRIEND]: () => openDoor(Window.FRIEND),
  [System.WELFARE]: () => openDoor(Window.WELFARE),
  [System.NOVICE_SIGN]: () => openDoor(Window.NOVICE_SIGN),
  [System.YC_GIFTS]: () => openDoor(Window.YCGIFTS),
  [System.HUA_DENG_STREET]: () => openDoor(Window.HUA_DENG_STREET_MAIN),
  [System.VOUCHER_PRIVILEGE]: () => openDoor(Window.VOUCHER_PRIVILEGE_VIEW),
  [System.OPEN_SERVER_CELEBRATION]: () => openDoor(Window.OPEN_SERVER_CELEBRATION),
  [System.GM_VIP]: () => openDoor(Window.GM_VIP),
  [System.DAILY_DEAL]: () => openDoor(Window.DAILY_DEAL),
  [System.ENDLESS_TOWER_GIFT]: () => openDoor(Window.ENDLESS_TOWER_GIFT),
  [System.GM]: () => openDoor(Window.SLG_REGISTERATION),
  [System.GM1]: () => openDoor(Window.PERSON_RELATION_GAME),
  [System.GM_CHAT]: () => openDoor(Window.CHAT_TEST_GM),
  [System.LIMIT_GIFT]: openLimitGift,
  [System.SEVEN_DAY]: openSevenDays,
  [System.SHANGHANG]: () => {
    reportEvent('Click_Gift');
    openDoor(Window.SHANGHANG);
  },
  [System.FIRST_RECHARGE]: () => {
    reportEvent('Click_first_charge');
    openDoor(Window.FIRST_RECHARGE_AI);
  },
  [System.GUI_GU_GREELY]: () =>
    openActivity(EActivityType.GUI_GU_FREELY, (data, info) => openDoor(Window.GUI_GU_GREELY, { data, info })),
  [System.ARMOR_BOOK]: () =>
    openActivity(EActivityType.ARMOR_BOOK, (data, info) => openDoor(Window.ARMOR_BOOK_MAIN, { data, info })),
  [System.SMELT_MEDAL]: () => openActivity(EActivityType.SMELT_MEDAL, data => openDoor(Window.SMELT_MEDAL, { data })),
  [System.PRAY_HOUSE]: () => openActivity(EActivityType.PRAY_HOUSE, data => openDoor(Window.PRAY_HOUSE_MAIN, { data })),
  [System.WISH_LIST]: () => {
    dal.rank.openRankInfoV2(ERankType.TYPE_242);
    openActivity(EActivityType.WISH_LIST, data => openDoor(Window.WISH_LIST, { data }));
  },
};

/** Where a tap on a side button leads. */
export function onFeatureClick({ systemId }: FeatureConfig): void {
  actions[systemId]?.();
}

function openLimitGift(): void {
  const { privilege } = dal;
  const open = () => openDoor(Window.LIMIT_GIFT);
  if (privilege.limitGiftInfo.size > 0) {
    open();
    return;
  }
  openAfter(
    () => privilege.getTimeLimitGiftRequest(),
    privilege.getLimitInfoUpdate,
    () => true,
    open,
  );
}

/** There is nothing to choose from during the first challenge. */
function openSevenDays(): void {
  const sevenDayType = dal.sevenDayChallenge.changeType;
  if (sevenDayType === ESevenDayType.PEOPLE) openDoor(Window.SEVEN_DAY_MAIN, { sevenDayType });
  else openDoor(Window.SEVEN_DAY_TAB);
}

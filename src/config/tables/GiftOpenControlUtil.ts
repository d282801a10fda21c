import { dal } from '#core/dal';
import { EGiftOpenControlSystemType as Gift, SystemFunctionIdDefine as System } from '#enums';

/** The gifts behind entries of the main screen. */
const giftOfSystem: { readonly [S in System]?: Gift } = {
  [System.WELFARE]: Gift.WELFARE,
  [System.FIRST_RECHARGE]: Gift.FIRST_RECHARGE,
  [System.SHANGHANG]: Gift.STORE,
  [System.YC_GIFTS]: Gift.YC_GIFTS,
  [System.FATE_TRAVEL]: Gift.FATE_TRAVEL,
  [System.ENDLESS_TOWER_GIFT]: Gift.ENDLESS_TOWER_GIFT,
};

/** Whether this build offers a gift. */
export function CheckGiftOpenControlForId(id: Gift): boolean {
  const { giftOpenState } = dal.tploader;
  return giftOpenState.getOpenStatus(giftOpenState.getGiftOpenTpl(id).switch());
}

/** Whether this build offers the gift behind an entry of the main screen; entries without a gift are open. */
export function GiftOpenControlCheckForSystemId(systemId: System): boolean {
  const gift = giftOfSystem[systemId];
  return gift === undefined || CheckGiftOpenControlForId(gift);
}

import { dal } from '#core/dal';
import { EGiftOpenControlSystemType as Gift, SystemFunctionIdDefine as System } from '#enums';

/** The gifts behind entries of the main screen. */
const giftOfSystem: { readonly [S in System]?: Gift } = {
  [System.WELFARE]: Gift.TYPE12,
  [System.FIRST_RECHARGE]: Gift.TYPE1,
  [System.SHANGHANG]: Gift.TYPE6,
  [System.YC_GIFTS]: Gift.TYPE22,
  [System.TYPE_613]: Gift.TYPE27,
  [System.ENDLESS_TOWER_GIFT]: Gift.TYPE26,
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

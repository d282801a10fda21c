import { EGiftOpenControlSystemType } from '#enums';
import { models } from '../models';

/** The gifts behind entries of the main screen, by the entries' ids. */
const giftOfSystem: Readonly<Record<number, EGiftOpenControlSystemType>> = {
  /** First recharge. */
  151: EGiftOpenControlSystemType.TYPE1,
  /** Gift store. */
  157: EGiftOpenControlSystemType.TYPE6,
  /** Fate travel. */
  613: EGiftOpenControlSystemType.TYPE27,
  /** Welfare. */
  1018: EGiftOpenControlSystemType.TYPE12,
  /** Nurturance gifts. */
  1019: EGiftOpenControlSystemType.TYPE22,
  /** Gifts of the endless tower. */
  999993: EGiftOpenControlSystemType.TYPE26,
};

/** Whether this build offers a gift. */
export function CheckGiftOpenControlForId(id: EGiftOpenControlSystemType): boolean {
  const { giftOpenState } = models.tploader;
  return giftOpenState.getOpenStatus(giftOpenState.getGiftOpenTpl(id).switch());
}

/** Whether this build offers the gift behind an entry of the main screen; entries without a gift are open. */
export function GiftOpenControlCheckForSystemId(systemId: number): boolean {
  const gift = giftOfSystem[systemId];
  return gift === undefined || CheckGiftOpenControlForId(gift);
}

import { CheckGiftOpenControlForId } from '#config/tables/GiftOpenControlUtil';
import { dal } from '#core/dal';
import { EGiftOpenControlSystemType as Control, EWeekMonthGiftType as Kind } from '#enums';
import { isFunctionOpen } from '#ui/kit/nav';
import { functionOfGifts } from '../../privilege/storeRules';
import { availableGifts } from './gifts';

const ROOKIE_DAYS = 14;

/** The kinds that have a tab, in their order, each with what switches it in a build. */
const giftOpenId: ReadonlyMap<Kind, Control> = new Map([
  [Kind.Rookie, Control.STORE_ROOKIE],
  [Kind.Once, Control.STORE_WEEK],
  [Kind.Day, Control.STORE_DAY],
  [Kind.Week, Control.STORE_WEEK],
  [Kind.Month, Control.STORE_MONTH],
  [Kind.VIP, Control.STORE_VIP],
]);

const rangeGift = [Kind.Week, Kind.Month, Kind.Day, Kind.Once];

function isOpen(kind: Kind): boolean {
  const control = giftOpenId.get(kind);
  if (control === undefined) return false;
  if (kind === Kind.Rookie && (dal.session.playerInfo?.registDay ?? 0) > ROOKIE_DAYS) return false;
  return isFunctionOpen(functionOfGifts(kind)) && CheckGiftOpenControlForId(control);
}

export const isTabVisible = (kind: Kind): boolean =>
  isOpen(kind) && (!rangeGift.includes(kind) || availableGifts(kind).length > 0);

/** The packs stand in for whatever cannot be shown, and always come first in a store without the gifts sold once. */
export const firstTab = (wanted: Kind = Kind.Day): Kind =>
  isTabVisible(Kind.Once) && isOpen(wanted) ? wanted : Kind.VIP;

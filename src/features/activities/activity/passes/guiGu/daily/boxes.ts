import type { tpl } from '#config/schema';
import { LocaleFormat } from '#core/text/Locale';
import { EGuiGuFreelyGiftType } from '#enums';
import type { GuiGuActivityInfo } from '../../../records';
import type { BoxState } from './GiftBox';

type Gift = tpl.GuiGuFreelyGift;

export const isFinal = (gift: Gift): boolean => gift.giftType() === EGuiGuFreelyGiftType.ALL_DAYS_GIFT;

export function stateOf(record: GuiGuActivityInfo, gift: Gift): BoxState {
  if (isFinal(gift)) return record.superAward !== 0 ? 'RECEIVED' : record.hasSuperAward ? 'OPEN' : 'LOCK';
  if (record.timesBought(gift.giftId()) > 0) return 'RECEIVED';
  return record.checkOpenDaily(gift.giftId()) ? 'OPEN' : 'LOCK';
}

/** The day of a box or, for the final one, how many days are taken. */
export function captionOf(record: GuiGuActivityInfo, gift: Gift): string {
  if (!isFinal(gift)) return LocaleFormat('common_index_day', gift.openDay());
  const days = record.dayGifts;
  const taken = days.filter(day => stateOf(record, day) === 'RECEIVED');
  return LocaleFormat('guigu_freely_daily_text_1', taken.length, days.length);
}

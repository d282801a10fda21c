import { elements } from '#config/elements';
import type { tpl } from '#config/schema';

export const NOT_CHOSEN = -1;

const SLOTS = ['index1', 'index2', 'index3', 'index4', 'index5'] as const;

/** What each of a limited gift's five slots offers; some offer nothing. */
export const choicesOf = (gift: tpl.LimitGiftShopTpl): tpl.RewardInfo[][] => SLOTS.map(slot => elements(gift, slot));

/** An entry for every slot. Where there is only one thing to choose, it is chosen. */
export const completeSlots = (gift: tpl.LimitGiftShopTpl, chosen: readonly number[]): number[] =>
  choicesOf(gift).map((choices, slot) => chosen[slot] ?? (choices.length === 1 ? 0 : NOT_CHOSEN));

/** A gift that allows 0 purchases allows any number. */
export const isBoughtUp = (gift: tpl.LimitGiftShopTpl, buyTimes: number): boolean =>
  gift.purchasableTimes() > 0 && buyTimes >= gift.purchasableTimes();

import type { EHeadResType } from '#enums';

export interface RewardItem {
  readonly type: EHeadResType;
  readonly itemId: number;
  readonly number: number;
}

/** Reads "kind_id_amount". */
export function parseRewardItem(text: string): RewardItem {
  const [type, itemId = 0, number = 0] = text.split('_').map(Number);
  return { type, itemId, number };
}

/** Reads rewards joined by "|"; a server's list comes back as it is. */
export function parseRewardItemList(rewards: string | readonly RewardItem[]): RewardItem[] {
  if (typeof rewards === 'string') return rewards.split('|').filter(Boolean).map(parseRewardItem);
  return rewards.map(({ type, itemId, number }) => ({ type, itemId, number }));
}

export { parseRewardItemList as parseRewardItemList1 };

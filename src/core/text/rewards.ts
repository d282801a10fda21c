import { EHeadResType } from '#enums';

export interface RewardItem {
  readonly type: EHeadResType;
  readonly itemId: number;
  readonly number: number;
}

export const goods = (itemId: number, number = 1): RewardItem => ({ type: EHeadResType.GOODS, itemId, number });
export const roles = (itemId: number, number = 1): RewardItem => ({ type: EHeadResType.ROLE, itemId, number });
export const resource = (type: EHeadResType, number: number): RewardItem => ({ type, itemId: 0, number });

/** Reads "kind_id_amount". */
export function parseRewardItem(text: string): RewardItem {
  const [type, itemId = 0, number = 0] = text.split('_').map(Number);
  return { type, itemId, number };
}

/** Writes "kind_id_amount". */
export const rewardText = ({ type, itemId, number }: RewardItem): string => `${type}_${itemId}_${number}`;

/** Reads rewards joined by "|"; a server's list comes back as it is. */
export function parseRewardItemList(rewards: string | readonly RewardItem[]): RewardItem[] {
  if (typeof rewards === 'string') return rewards.split('|').filter(Boolean).map(parseRewardItem);
  return rewards.map(({ type, itemId, number }) => ({ type, itemId, number }));
}

type Counted = RewardItem & { readonly quality?: number };

/** Whether things of this kind have an id. For all others the kind says everything, and the id is ignored. */
export const hasId = (type: EHeadResType): boolean => type === EHeadResType.GOODS || type === EHeadResType.ROLE;

/** Rewards with the same key are added up. Roles of different qualities stay apart. */
const sumKey = ({ type, itemId, quality = 0 }: Counted): string =>
  hasId(type) ? `${type}_${itemId}_${quality}` : String(type);

/** Adds up rewards: lists each thing once, with its total, in the order of first mention. */
export function sumRewards<Thing extends Counted>(things: readonly Thing[]): Thing[] {
  const sums = new Map<string, Thing>();
  for (const thing of things) {
    const key = sumKey(thing);
    const known = sums.get(key);
    sums.set(key, known ? { ...known, number: known.number + thing.number } : thing);
  }
  return [...sums.values()];
}

/** A thing as tables list it. */
export interface ListedThing {
  type(): EHeadResType;
  id(): number;
  num(): number;
}

export const thingOf = (listed: ListedThing): RewardItem => ({
  type: listed.type(),
  itemId: hasId(listed.type()) ? listed.id() : 0,
  number: listed.num(),
});

/** The same as `sumRewards` for what tables list. */
export const sumOfRows = (listed: readonly ListedThing[]): RewardItem[] => sumRewards(listed.map(thingOf));

export { parseRewardItemList as parseRewardItemList1 };

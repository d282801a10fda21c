import type { RewardItem } from '#core/text/rewards';
import { EHeadResType } from '#enums';

/** A thing, under a name that nothing else has, and how many there are of it. */
export type Lot = readonly [thing: string, number: number];

/** One way of turning things into others. Where chance decides, it gives the average. */
export interface Trade {
  readonly name: string;
  readonly takes: readonly Lot[];
  readonly gives: readonly Lot[];
}

/** A piece or grid is another thing at each level. */
export const atLevel = (itemId: number, level: number): string => `GOODS ${itemId}${level > 0 ? ` +${level}` : ''}`;

function nameOf({ type, itemId }: RewardItem): string {
  if (type === EHeadResType.GOODS) return atLevel(itemId, 0);
  return type === EHeadResType.ROLE ? `ROLE ${itemId}` : `RESOURCE ${type}`;
}

export const lotsOf = (things: readonly RewardItem[]): Lot[] =>
  things.filter(({ number }) => number > 0).map(thing => [nameOf(thing), thing.number]);

export const trade = (name: string, takes: readonly RewardItem[], gives: readonly RewardItem[]): Trade => ({
  name,
  takes: lotsOf(takes),
  gives: lotsOf(gives),
});

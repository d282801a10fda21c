import { elements } from '#config/elements';
import { numbersOf } from '#config/numbers';
import type { tpl } from '#config/schema';
import { parseRewardItem, type RewardItem } from '#core/text/rewards';
import { WHOLE } from './sums';

// Awakening equipment. Its rows carry the level that is reached, so the attempt from a level reads the one above.

type Row = tpl.RoleEquipTpl | null;

/** The totals of so many additions to the chance. */
export interface Boost {
  readonly rateCount: number;
  readonly costInfo: RewardItem;
  readonly addRate: number;
}

/** What the base attributes gain at a level, in 1/10000; 0 beyond the top. */
export const awakenShare = (row: Row, level: number): number =>
  elements(row, 'awakenAddition')
    .find(one => one.level() === level)
    ?.value() ?? 0;

export const awakenGain = (value: number, share: number): number => Math.floor((value * share) / WHOLE);

export function awakenCost(row: Row, from: number): tpl.ConsumeInfo[] {
  const step = elements(row, 'awakenCost').find(one => one.level() === from + 1);
  return step ? elements(step, 'cost') : [];
}

function parseBoost(text: string | null): Boost {
  const [count = '0', cost = '0_0_0', rate = '0'] = text?.split(',') ?? [];
  return { rateCount: Number(count), costInfo: parseRewardItem(cost), addRate: Number(rate) };
}

export const boostOf = (row: Row, count: number): Boost | undefined =>
  elements(row, 'weightUp')
    .map(parseBoost)
    .find(({ rateCount }) => rateCount === count);

/** The chance of an attempt with so many boosts, in 1/10000. */
export function awakenRate(row: Row, from: number, boosts: number): number {
  const weights = elements(row, 'awakenWeight').map(text => numbersOf(text, '_'));
  const base = weights.find(([level]) => level === from + 1)?.[1] ?? 0;
  return Math.min(base + (boostOf(row, boosts)?.addRate ?? 0), WHOLE);
}

/** Whether a piece may be spent where an awakening takes that item. */
export const isSpareOf = (
  itemId: number,
  piece: { readonly id: number; readonly roleId: number; readonly awakenLevel: number; readonly lock: boolean },
): boolean => piece.id === itemId && piece.roleId === 0 && piece.awakenLevel === 0 && !piece.lock;

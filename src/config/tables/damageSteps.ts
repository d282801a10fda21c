import type { tpl } from '../schema';

/** The first step that the damage does not go beyond; they rise. */
export const nextStep = <T extends tpl.DamageRewardInfo | tpl.DamageIcon>(steps: readonly T[], damage: number) =>
  steps.find(step => step.damage() >= damage) ?? null;

/** The lowest tier that a score has not reached, in whatever order they stand. */
export const tierAbove = (tiers: readonly tpl.DamageRewardInfo[], score: number): tpl.DamageRewardInfo | undefined =>
  tiers.toSorted((a, b) => a.damage() - b.damage()).find(tier => tier.damage() > score);

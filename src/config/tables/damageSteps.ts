import type { tpl } from '../schema';

/** The first step that the damage does not go beyond; they rise. */
export const nextStep = <T extends tpl.DamageRewardInfo | tpl.DamageIcon>(steps: readonly T[], damage: number) =>
  steps.find(step => step.damage() >= damage) ?? null;

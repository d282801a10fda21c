export const FIRST_TIER = 1001;
export const LAST_TIER = 1006;

/** The ids of the GM-VIP tiers. Tabs and texts count them from 0. */
export const TIERS: readonly number[] = Array.from({ length: LAST_TIER - FIRST_TIER + 1 }, (_, i) => FIRST_TIER + i);

export const tierNumber = (tier: number): number => tier - FIRST_TIER;

/** The tier that somebody can buy who holds this one, or with 0 none. */
export const tierAfter = (level: number): number => Math.max(level + 1, FIRST_TIER);

import type { tpl } from '#config/schema';
import { type EQualityType, EHomeSecretPointType as Kind } from '#enums';
import { WHOLE } from '#roles/rules/sums';

/** Later maps are only announced. */
export const LAST_OPEN_MAP = 3;

/** What each grade above or below a map's recommended quality adds or takes, in 1/10000. */
const ADDITION_STEP = 500;

export const SPECIAL_EXPLORE_KINDS: readonly Kind[] = [
  Kind.WZ_EXPLORE,
  Kind.CHAN_EXPLORE,
  Kind.DT_EXPLORE,
  Kind.RU_EXPLORE,
  Kind.XIAN_HUANG_EXPLORE,
];

export const EXPLORE_KINDS: readonly Kind[] = [Kind.GENERAL_EXPLORE, ...SPECIAL_EXPLORE_KINDS];

export const isExplorePoint = (point: tpl.HomeSecretPlacePointTpl | null): boolean =>
  point !== null && EXPLORE_KINDS.includes(point.pointType());

export const highestAddition = (map: tpl.HomeSecretPlaceMapTpl): number => Number(map.rate()?.split('_')[1] ?? 0);

export const additionOf = (map: tpl.HomeSecretPlaceMapTpl, quality: EQualityType): number =>
  Math.min((quality - map.recommendQuality()) * ADDITION_STEP, highestAddition(map));

export const withAddition = (amount: number, addition: number): number =>
  Math.floor(amount + (amount * addition) / WHOLE);

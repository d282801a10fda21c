import { EQualityType as Quality } from '#enums';

/** One star to five. */
export const tiers = [Quality.ZHUHUN, Quality.DONGFU, Quality.GUANHAI, Quality.LONGMEN, Quality.JINDAN] as const;

export const HighestLevel = 20;

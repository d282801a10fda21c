import type { ExerciseLandTierInfo } from '#protocol/exerciseLand';

/** Of each tier. */
export const WAVES = 9;
export const WAVES_A_PRIZE = 3;
export const SWEEPS_A_DAY = 2;

/** The progress that earns a tier's first-finish prize of this index. */
export const markOfPrize = (index: number): number => WAVES_A_PRIZE * (index + 1);

/** The mark of the last prize that a progress has earned. */
export const earnedMark = (process: number): number => WAVES_A_PRIZE * Math.floor(process / WAVES_A_PRIZE);

export const hasPrizeWaiting = ({ process, hasReceive }: ExerciseLandTierInfo): boolean =>
  earnedMark(process) > hasReceive;

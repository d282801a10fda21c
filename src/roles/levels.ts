import { type ItemIconOptions, ItemIconParamsInfo } from '#config/values';
import { dal } from '#core/dal';
import { EFunctionOpenId, type EQualityType } from '#enums';
import { isFunctionOpen } from '#ui/kit/nav/functions';
import { highestQuality, levelCosts, maxLevelAt } from './rules/levels';

export const getRoleMaxLevel = (quality: EQualityType): number => maxLevelAt(dal.tploader, quality);

/** How far a role whose row names this highest quality can rise now. */
export const getQualityMax = (ofRow: EQualityType): EQualityType =>
  highestQuality(ofRow, () => isFunctionOpen(EFunctionOpenId.BEYOND_GUIYI));

/** Whether raising stops at this level. */
export const checkLevelLimit = (level: number): boolean =>
  dal.tploader.roleLevelLimitTpl.getRoleLevelLimitList().some(row => row.level() === level);

function costsOf(from: number, to: number, options?: ItemIconOptions): ItemIconParamsInfo[] {
  const costs = levelCosts(dal.tploader, from, to) ?? [];
  return costs.map(({ type, itemId, number }) => new ItemIconParamsInfo(type, itemId, number, { ...options }));
}

/** What the way from one level to another costs; nothing when a limit or the end of the table lies between. */
export function getExpInfoCostList(from: number, to: number): ItemIconParamsInfo[] {
  for (let level = from; level < to; level++) {
    if (checkLevelLimit(level)) return [];
  }
  return costsOf(from, to);
}

/** All that a role of this level has cost. */
export const getAllLevelExpConfigItemInfo = (level: number): ItemIconParamsInfo[] =>
  costsOf(0, level, { canTouch: true, scale: 0.65 });

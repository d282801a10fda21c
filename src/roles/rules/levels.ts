import { elements } from '#config/elements';
import type { TableSet } from '#config/TableSet';
import { type RewardItem, sumRewards, thingOf } from '#core/text/rewards';
import { EHeadResType, EQualityType } from '#enums';

/** The highest level at a quality; beyond the listed qualities, that of the last one. */
export function maxLevelAt({ constantTpl }: TableSet, quality: EQualityType): number {
  const levels = constantTpl.getConstantValueList('role.quality.level');
  return levels[Math.min(quality, levels.length) - 1] ?? 0;
}

/** Only the preaching platform leads beyond it, after its breach. */
export const CAP_BEFORE_BREACH = 340;

/** How far a role can be raised by paying for its levels. */
export const ownMaxLevelAt = (tables: TableSet, quality: EQualityType): number =>
  Math.min(maxLevelAt(tables, quality), CAP_BEFORE_BREACH);

/** The qualities above `GUIYI` belong to a function of their own. */
export const highestQuality = (ofRow: EQualityType, isBeyondOpen: () => boolean): EQualityType =>
  ofRow > EQualityType.GUIYI && !isBeyondOpen() ? EQualityType.GUIYI : ofRow;

/** What the levels after `from` cost up to `to`, each thing once; nothing when the table ends before. */
export function levelCosts({ unitExpTpl }: TableSet, from: number, to: number): RewardItem[] | undefined {
  const costs: RewardItem[] = [];
  for (let level = from + 1; level <= to; level++) {
    const row = unitExpTpl.getExpInfo(level);
    if (!row) return undefined;
    costs.push(...elements(row, 'consume').map(thingOf));
  }
  return sumRewards(costs.filter(({ type }) => type !== EHeadResType.NONE));
}

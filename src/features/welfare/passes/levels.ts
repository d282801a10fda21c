import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { LineStatus, type Pass, PassLine } from './rules';

/** A level of a pass, as the player stands now. */
export interface PassLevel {
  readonly row: tpl.GatePassTpl;
  readonly isReached: boolean;
  /** By the line. */
  readonly isClaimed: readonly boolean[];
}

/** By rising points; none for a pass that is not offered. */
export function levelsOf(type: Pass): PassLevel[] {
  const pass = dal.privilege.passes.getGatePassInfoForType(type);
  if (!pass) return [];
  const levels = pass.missionInfos.flatMap(({ id, infos }) => {
    const row = dal.tploader.gatePassTpl.getTplForID(id);
    const isClaimed = infos.map(({ status }) => status === LineStatus.CLAIMED);
    return row ? [{ row, isReached: row.progress() <= pass.value, isClaimed }] : [];
  });
  return levels.sort((a, b) => a.row.progress() - b.row.progress());
}

export const isLineActive = (type: Pass, line: PassLine): boolean =>
  dal.privilege.passes.getGatePassInfoForType(type)?.activeInfos.at(line)?.active ?? false;

/** Whether or not the line is bought. */
export const hasEarned = (type: Pass, line: PassLine): boolean =>
  levelsOf(type).some(({ isReached, isClaimed }) => isReached && !isClaimed[line]);

export const canClaim = (type: Pass): boolean =>
  [PassLine.FREE, PassLine.ADVANCED].some(line => isLineActive(type, line) && hasEarned(type, line));

/**
 * How much of a level's rail is filled. Its mark stands in the middle, so the rail runs from halfway to the level before
 * to halfway to the next; the last one is full at its mark.
 */
export function railShare(points: number, before: number, at: number, next: number | undefined): number {
  if (points < at) return Math.max((points - before) / (at - before) - 0.5, 0);
  return next === undefined ? 1 : Math.min(0.5 + (points - at) / (next - at), 1);
}

import type { TableSet } from '#config/TableSet';
import { powerOf } from '#roles/rules/power';
import { type Amount, type Sums, sumOf } from '#roles/rules/sums';
import { SLOTS } from './enemies';

/** The part of the tower's attributes that is shared equally among all slots, filled or not. */
const BY_SLOT = 0.6;
/** The part of the tower's attributes that is shared among the roles by their levels. */
const BY_LEVEL = 0.4;

/** One role's part of the attributes that the tower gives its team. */
export const towerShare = (extra: Sums, level: number, teamLevels: number): Amount[] =>
  Array.from(extra, ([id, value]) => [
    id,
    Math.round((BY_SLOT * value) / SLOTS + (BY_LEVEL * value * level) / teamLevels),
  ]);

export interface Estimated {
  readonly roles: readonly { readonly level: number; readonly attributes: Sums }[];
  /** What the joint spell gives each role. */
  readonly jointSpell?: readonly Sums[];
  /** What the tower gives the team as a whole. */
  readonly extra?: Sums;
  /** Divides the sum. */
  readonly powerRate?: number;
}

/** The power of a line-up before the fight. The camp bonus does not count. */
export function estimatePower(tables: TableSet, lineUp: Estimated): number {
  const { roles, jointSpell = [], extra = new Map(), powerRate = 1 } = lineUp;
  const levels = roles.reduce((sum, { level }) => sum + level, 0);
  const total = (all: readonly Sums[]) => all.reduce((sum, one) => sum + powerOf(tables, one), 0);
  const ofRoles = total(
    roles.map(role => sumOf(role.attributes, ...jointSpell, towerShare(extra, role.level, levels))),
  );
  return Math.round((ofRoles || total(jointSpell)) / powerRate);
}

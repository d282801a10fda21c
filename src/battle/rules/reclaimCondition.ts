import { numberGroups, numbersOf } from '#config/numbers';
import type { tpl } from '#config/schema';
import type { TableSet } from '#config/TableSet';
import { SLOTS } from './enemies';

/** The star of a reclaim stage that goes to the right line-up. */
export const LINE_UP_STAR = 2;

/** Missions below it are about the fight, not the line-up. */
const FIRST_LINE_UP_MISSION = 9;

enum Kind {
  CAMP = 1,
  OUTLINE = 2,
  LEAST_GENIUS = 3,
}

/** Asks for this number of roles of a kind, at least or at most. */
export interface Condition {
  readonly kind: Kind;
  readonly value: number;
  readonly isLeast: boolean;
  readonly count: number;
}

export interface Candidate {
  /** Of the role's row. */
  readonly id: number;
  readonly camp: number;
  readonly outline: number;
  readonly genius: number;
}

/** From a text like "1_3_1_2|2_1_0_1": kind, value, sign and count. */
export const parseConditions = (text: string | null): Condition[] =>
  numberGroups(text).map(([kind, value, sign, count]) => ({ kind, value, isLeast: sign > 0, count }));

/** One for each star. */
export const missionIdsOf = (stage: Pick<tpl.ReclaimStageDataTpl, 'mission'>): number[] =>
  numbersOf(stage.mission(), '|');

/** None where the stage asks nothing of the line-up. */
export function lineUpConditions({ stageMissionTpl }: TableSet, stage: tpl.ReclaimStageDataTpl): Condition[] {
  const id = missionIdsOf(stage).find(id => id >= FIRST_LINE_UP_MISSION);
  return id ? parseConditions(stageMissionTpl.getStageMissionTpl(id).condition()) : [];
}

function matches({ kind, value }: Condition, role: Candidate): boolean {
  if (kind === Kind.CAMP) return role.camp === value;
  if (kind === Kind.OUTLINE) return role.outline === value;
  return kind === Kind.LEAST_GENIUS && role.genius >= value;
}

function holds(condition: Condition, team: readonly Candidate[]): boolean {
  const found = team.filter(role => matches(condition, role)).length;
  return condition.isLeast ? found >= condition.count : found <= condition.count;
}

export const meetsConditions = (conditions: readonly Condition[], team: readonly Candidate[]): boolean =>
  conditions.length > 0 && conditions.every(condition => holds(condition, team));

/** A team of the first candidates that the conditions name, topped up with the first others that break none. */
export function teamFor<Role extends Candidate>(conditions: readonly Condition[], candidates: readonly Role[]): Role[] {
  const limits = conditions.filter(({ isLeast }) => !isLeast);
  const fits = (role: Role, team: readonly Role[]) =>
    team.every(({ id }) => id !== role.id) && limits.every(limit => holds(limit, [...team, role]));

  const groups = conditions.map(condition => ({ condition, roles: [] as Role[] }));
  const named = () => groups.flatMap(({ roles }) => roles);
  for (const role of candidates) {
    const group = groups.find(({ condition, roles }) => matches(condition, role) && roles.length < condition.count);
    if (group && fits(role, named())) group.roles.push(role);
  }

  const team = named().slice(0, SLOTS);
  for (const role of candidates) if (team.length < SLOTS && fits(role, team)) team.push(role);
  return team;
}

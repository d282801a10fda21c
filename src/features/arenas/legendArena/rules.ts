import { LEGEND_TEAMS } from '#battle/rules/teams';
import type { tpl } from '#config/schema';
import { type EFormationType, ELegendArenaGradeType } from '#enums';

// The legend arena's rules, read alike by client and server.

/** The id of its row in the recoverable resources: free challenges, and the price of tickets. */
export const LEGEND_TICKETS = 21;
/** It asks for no stage, and can be joined while the season runs. */
export const TRIAL_GRADE = ELegendArenaGradeType.BRONZE;

export enum ELegendStage {
  SIGN_UP = 0,
  RACE = 1,
  SETTLEMENT = 2,
}

export enum EOpponentStatus {
  UNFOUGHT = 0,
  BEATEN = 1,
  LOST_TO = 2,
}

export enum ERevengeStatus {
  NONE = 0,
  OPEN = 1,
  SPENT = 2,
}

/** The line-ups that fight in a grade, one for each of its teams. */
export const teamTypesOf = (row: tpl.LegendArenaGradeTpl, side: 'defence' | 'attack'): EFormationType[] =>
  LEGEND_TEAMS[row.id()]?.[side].slice(0, row.team()) ?? [];

/** `sizes` counts the roles of each team: none may be empty, and together they must be enough. */
export const areTeamsManned = (row: tpl.LegendArenaGradeTpl, sizes: readonly number[]): boolean =>
  sizes.every(size => size > 0) && sizes.reduce((sum, size) => sum + size, 0) >= row.roleQualityNum();

import { CROSS_TOURNAMENT_TEAMS, TOURNAMENT_TEAMS } from '#battle/rules/teams';
import type { EFormationType } from '#enums';

// What client and server both know of the tournament.

/** The stages, and the honor hall, which only the main window knows. */
export enum GroupType {
  TEAMMATCH = 1,
  ELIMINATEMATCH = 2,
  CHAMPIONMATCH = 3,
  HORONROOM = 4,
}

export const STAGES = [GroupType.TEAMMATCH, GroupType.ELIMINATEMATCH, GroupType.CHAMPIONMATCH];

/** A season's progress counts its rounds from 0; this one comes after the last. */
export const SEASON_OVER = 7;

const ROUNDS = [[0], [1, 2, 3], [4, 5, 6]];

export const roundsOf = (stage: GroupType): readonly number[] => ROUNDS[stage - 1];

/** A season that is over stays at the champions. */
export const stageAt = (progress: number): GroupType =>
  STAGES.find(stage => roundsOf(stage).includes(progress)) ?? GroupType.CHAMPIONMATCH;

/** The main window's tabs count against the stages, so this turns either into the other. */
export const flipTabKey = (value: number): number => (value === GroupType.HORONROOM ? value : 4 - value);

export const teamTypes = (isCross: boolean): readonly EFormationType[] =>
  isCross ? CROSS_TOURNAMENT_TEAMS : TOURNAMENT_TEAMS;

/** All seasons from the second on have the same prizes. */
export const prizeSeason = (season: number): number => Math.min(season, 2);

// In a bracket, match m is between slots 2m and 2m + 1, and its winner moves on to slot 8 + m.

export const BRACKET_SIZE = 8;
export const BRACKET_MATCHES = BRACKET_SIZE - 1;

export const slotsOfMatch = (index: number): number[] => [2 * index, 2 * index + 1];

export const matchOfSlot = (slot: number): number => Math.floor(slot / 2);

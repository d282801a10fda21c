import type { TableSet } from '#config/TableSet';

/** The number of a day's fights, the best ones, that add to the score. */
export const FIGHTS_THAT_COUNT = 2;

export const FIGHTS_ROW = 26;

export const fightsADay = (tables: TableSet): number => tables.recoverResourceTpl.getTplById(FIGHTS_ROW)?.init() ?? 0;

import type { TableSet } from '#config/TableSet';

/** So many of a day's fights, the best, add to the score. */
export const FIGHTS_THAT_COUNT = 2;

const FIGHTS_ROW = 26;

export const fightsADay = (tables: TableSet): number => tables.recoverResourceTpl.getTplById(FIGHTS_ROW)?.init() ?? 0;

import type { TableSet } from '#config/TableSet';

/** The days of the month: four weekly matches, then the monthly one. */
export const MATCH_DAYS = [6, 13, 20, 27, 28] as const;
/** The place of the monthly match among them. */
export const MONTHLY = MATCH_DAYS.length - 1;
export const GUILDS_A_MATCH = 5;

/** What a guild needs to register. */
export function registerConditions({ constantTpl }: Pick<TableSet, 'constantTpl'>) {
  const [members = 0, boom = 0] = constantTpl.getConstantValueList('zongmen.condition.num', '_');
  return { members, boom };
}

/** The first and the last place of a reward's row, which may name one place, or two in either order. */
export const placesOf = (range: readonly number[]) => ({ first: Math.min(...range), last: Math.max(...range) });

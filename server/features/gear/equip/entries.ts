import type { Player } from '#server/frame/Player';
import { pickWeighted } from '#server/rules/luck';

/** How likely each grade of an entry is, from the first on. */
const GRADE_WEIGHTS = [36, 28, 19, 10, 5, 2];

/** Draws an entry of an attribute that none of the others has. */
export function rollEntry({ server }: Player, others: readonly number[], lowestGrade = 1): number {
  const rows = server.content.roleEquipAttributeTpl.getAllEntries();
  const taken = rows.filter(row => others.includes(row.id())).map(row => row.attribute()?.id());
  const open = rows.filter(row => row.quality() >= lowestGrade && !taken.includes(row.attribute()?.id()));
  return pickWeighted(server.random, open, row => GRADE_WEIGHTS[row.quality() - 1] ?? 0).id();
}

import { entryWeights } from '#content/gear/equip/bonuses';
import type { Player } from '#server/frame/Player';
import { pickWeighted } from '#server/rules/luck';

/** Draws an entry of an attribute that none of the others has. */
export function rollEntry({ server }: Player, others: readonly number[], lowestGrade = 1): number {
  const rows = server.content.roleEquipAttributeTpl.getAllEntries();
  const taken = rows.filter(row => others.includes(row.id())).map(row => row.attribute()?.id());
  const open = rows.filter(row => row.quality() >= lowestGrade && !taken.includes(row.attribute()?.id()));
  return pickWeighted(server.random, open, row => entryWeights[row.quality() - 1] ?? 0).id();
}

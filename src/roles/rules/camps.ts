import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import type { TableSet } from '#config/TableSet';
import { ECampAttributeType, ECampType } from '#enums';
import { amountsOf, type Sums, sumOf } from './sums';

const GROUPS: { readonly [Group in ECampType]?: readonly ECampType[] } = {
  [ECampType.FOUR_SERIES]: [ECampType.WARRIOR, ECampType.ZEN, ECampType.TAOISM, ECampType.CONFUCIANIST],
  [ECampType.FAIRY_EMPEROR]: [ECampType.FAIRY, ECampType.EMPEROR],
};

const holds = (group: ECampType, camp: ECampType) => group === ECampType.NONE || GROUPS[group]?.includes(camp) === true;

/** A group matches its camps, and `NONE` all of them. */
export const isEquallyCamp = (a: ECampType, b: ECampType): boolean => a === b || holds(a, b) || holds(b, a);

export interface CampAddition {
  /** The row of the ordinary bonus; 0 for none. */
  readonly normal: number;
  /** How many roles of the emperor camp there are. */
  readonly emperor: number;
}

function countCamps({ roleTpl }: TableSet, roleIds: readonly number[]): Map<ECampType, number> {
  const counts = new Map<ECampType, number>();
  for (const id of roleIds) {
    const camp = roleTpl.getRoleTpl(id)?.camp();
    if (camp !== undefined) counts.set(camp, (counts.get(camp) ?? 0) + 1);
  }
  return counts;
}

/** Which bonuses a line-up of these role rows has. Fairies join the largest camp or a second one, as serves best. */
export function campAddition(tables: TableSet, roleIds: readonly number[]): CampAddition {
  const counts = countCamps(tables, roleIds);
  const fairies = counts.get(ECampType.FAIRY) ?? 0;
  const emperor = counts.get(ECampType.EMPEROR) ?? 0;
  counts.delete(ECampType.FAIRY);
  counts.delete(ECampType.EMPEROR);
  const [main = 0, ...others] = [...counts.values()].sort((a, b) => b - a);
  const helped = main > 0 ? main + fairies : 0;

  const isActive = (row: tpl.CampAttributeTpl) => {
    const [same, other] = [row.samecamp(), row.othercamp()];
    if (helped >= same && other === 0) return true;
    return others.some(count => (main >= same && count + fairies >= other) || (helped >= same && count >= other));
  };
  const rows = tables.campAttributeTpl.getListByType(ECampAttributeType.NORMAL) ?? [];
  return { normal: Math.max(0, ...rows.filter(isActive).map(row => row.id())), emperor };
}

/** What the camps of a line-up give each of its roles in a fight. */
export function campBonus(tables: TableSet, roleIds: readonly number[]): Sums {
  const { normal, emperor } = campAddition(tables, roleIds);
  const imperial = tables.campAttributeTpl.getListByType(ECampAttributeType.EMPEROR) ?? [];
  const rows = [tables.campAttributeTpl.getTpl(normal), imperial.findLast(row => row.samecamp() <= emperor)];
  return sumOf(...rows.map(row => amountsOf(elements(row, 'attribute'))));
}

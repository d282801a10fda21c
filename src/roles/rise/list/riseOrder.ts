import { dal } from '#core/dal';
import { ECampType } from '#enums';
import type { PoJingMap } from '../../model/RoleRises';
import type { RoleInfo } from '../../records';
import type { RiseChoice } from '../RiseChoice';

/** What the order goes by, worked out once for each entry and not at each comparison. */
interface Ranked {
  readonly entry: RoleInfo;
  readonly isMain: boolean;
  readonly canServe: boolean;
  readonly canRise: boolean;
  readonly isAtTop: boolean;
}

const first = (a: boolean, b: boolean): number => Number(b) - Number(a);

const amongSpirits = (a: RoleInfo, b: RoleInfo): number =>
  b.quality - a.quality || first(a.camp !== ECampType.NONE, b.camp !== ECampType.NONE) || a.camp - b.camp;

const cheapestFirst = (a: RoleInfo, b: RoleInfo): number =>
  a.genius - b.genius || a.quality - b.quality || a.level - b.level || dal.role.getRoleListSort(b, a);

const finestFirst = (a: RoleInfo, b: RoleInfo): number =>
  b.genius - a.genius || b.quality - a.quality || b.level - a.level || dal.role.getRoleListSort(a, b);

function compare(a: Ranked, b: Ranked): number {
  const byKind =
    first(a.isMain, b.isMain) || first(a.canServe, b.canServe) || first(!a.entry.isSpiritBody, !b.entry.isSpiritBody);
  if (byKind !== 0) return byKind;
  if (a.entry.isSpiritBody) return amongSpirits(a.entry, b.entry);
  if (a.canServe) return cheapestFirst(a.entry, b.entry);
  return first(a.canRise, b.canRise) || first(!a.isAtTop, !b.isAtTop) || finestFirst(a.entry, b.entry);
}

/** Who can rise comes first; once a role is chosen, that one and then what can pay for it. */
export function inRiseOrder(entries: readonly RoleInfo[], choice: RiseChoice, materials: PoJingMap): RoleInfo[] {
  const rank = (entry: RoleInfo): Ranked => ({
    entry,
    isMain: choice.isMain(entry),
    canServe: choice.canServe(entry),
    canRise: !choice.main && dal.role.canRolePoJing(entry, materials),
    isAtTop: entry.isQualityMax,
  });
  return entries
    .map(rank)
    .sort(compare)
    .map(({ entry }) => entry);
}

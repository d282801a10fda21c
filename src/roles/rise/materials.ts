import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import { ECampType, type EQualityType } from '#enums';
import type { RoleInfo } from '../records';
import { ERiseMaterial, fits } from '../rules/rise';

/** Instance ids of materials by keys such as "0-1003-4": the kind of key, a role or a camp, and a quality. */
export type PoJingMap = ReadonlyMap<string, readonly number[]>;

type Cost = tpl.TalentConsumeInfo;

const roleKey = (id: number, quality: EQualityType) => `0-${id}-${quality}`;
const campKey = (camp: ECampType, quality: EQualityType) => `1-${camp}-${quality}`;
const spiritKey = (camp: ECampType, quality: EQualityType) => `2-${camp}-${quality}`;

export function indexOf(entries: readonly RoleInfo[]): PoJingMap {
  const map = new Map<string, number[]>();
  for (const { id, camp, quality, instanceId, isSpiritBody } of entries) {
    const keys = [roleKey(id, quality), campKey(camp, quality)];
    if (isSpiritBody) keys.push(spiritKey(camp, quality));
    for (const key of keys) {
      const ids = map.get(key) ?? [];
      ids.push(instanceId);
      map.set(key, ids);
    }
  }
  return map;
}

/** What the role's next quality takes; nothing when it cannot rise. */
export const getTalentCost = (role: RoleInfo): Cost[] =>
  role.isQualityMax ? [] : getTalentCostByConfig(role.talentTpl);

export const getTalentCostByConfig = (row: tpl.RoleTalentTpl | null): Cost[] => elements(row, 'cardNum');

export function getCanRolePoJingCostKey(cost: Cost, { id, camp }: RoleInfo): string {
  if (cost.subType() === ERiseMaterial.SAME_ROLE) return roleKey(id, cost.quality());
  return (cost.subType() === ERiseMaterial.SPIRIT_BODY ? spiritKey : campKey)(camp, cost.quality());
}

/** The keys of the spirit bodies that fill an entry: those of the role's camp go first. */
function getCanRolePoJingCostSpiritBodyKeyList(cost: Cost, role: RoleInfo): string[] {
  if (cost.subType() !== ERiseMaterial.SPIRIT_BODY) return [];
  return [role.camp, ECampType.NONE].map(camp => spiritKey(camp, cost.quality()));
}

/** For the key of each entry of the role's next rise, what fills it; never the role itself. */
export const getCanRolePoJingCostList = (role: RoleInfo, map: PoJingMap): PoJingMap =>
  new Map(
    getTalentCost(role).map(cost => {
      const key = getCanRolePoJingCostKey(cost, role);
      // The index lists spirit bodies with the roles of their camp, too.
      const takesSpirits = cost.subType() === ERiseMaterial.SPIRIT_BODY;
      const spirits = new Set(takesSpirits ? [] : map.get(spiritKey(role.camp, cost.quality())));
      return [key, (map.get(key) ?? []).filter(id => id !== role.instanceId && !spirits.has(id))];
    }),
  );

/** Marks this many further ids of the lists as used, and returns whether there were enough. */
function use(count: number, lists: readonly (readonly number[] | undefined)[], used: Set<number>): boolean {
  const goal = used.size + count;
  for (const list of lists) {
    for (const id of list ?? []) {
      if (used.size === goal) return true;
      used.add(id);
    }
  }
  return used.size === goal;
}

/** Whether the materials cover every entry of the role's next rise, each unit counted once. */
export function canRolePoJing(role: RoleInfo, map: PoJingMap): boolean {
  const costs = getTalentCost(role);
  if (costs.length === 0) return false;
  const candidates = getCanRolePoJingCostList(role, map);
  const used = new Set<number>();
  return costs.every(cost => {
    const own = candidates.get(getCanRolePoJingCostKey(cost, role));
    const spirits = getCanRolePoJingCostSpiritBodyKeyList(cost, role).map(key => map.get(key));
    return use(cost.num(), [own, ...spirits], used);
  });
}

export const canPoJingCostOne = (cost: Cost, main: RoleInfo, candidate: RoleInfo): boolean =>
  candidate.instanceId !== main.instanceId && fits(cost, main, candidate);

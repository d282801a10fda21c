import { EQualityType } from '#enums';
import type { RoleInfo } from '../../records';
import { getCanRolePoJingCostKey, getCanRolePoJingCostList, getTalentCost, type PoJingMap } from '../materials';

/** The two ways to raise several roles at once. */
export enum EQuickRise {
  ONE_KEY = 0,
  SMART = 1,
}

/** One planned rise. */
export interface OneKeyRoleData {
  readonly roleId: number;
  /** By entry of the price. */
  readonly targetRoleIds: readonly (readonly number[])[];
}

const QUALITIES: Readonly<Record<EQuickRise, readonly EQualityType[]>> = {
  [EQuickRise.ONE_KEY]: [EQualityType.LIANTI, EQualityType.ZHUHUN],
  [EQuickRise.SMART]: [EQualityType.NINGQI],
};

/** Whether it stands where this way leads on from. */
export const isServedBy = (type: EQuickRise, role: RoleInfo): boolean => QUALITIES[type].includes(role.quality);

/** Nothing unless every entry can be filled. The candidates that are listed last go first. */
function materialsFor(role: RoleInfo, materials: PoJingMap, used: ReadonlySet<number>): number[][] | undefined {
  const candidates = getCanRolePoJingCostList(role, materials);
  const lists: number[][] = [];
  for (const cost of getTalentCost(role)) {
    const taken = lists.flat();
    const fitting = candidates.get(getCanRolePoJingCostKey(cost, role)) ?? [];
    const free = fitting.filter(id => !used.has(id) && !taken.includes(id));
    if (free.length < cost.num()) return undefined;
    lists.push(free.reverse().slice(0, cost.num()));
  }
  return lists.length > 0 ? lists : undefined;
}

/** Serves the roles in their order. Nobody is planned twice, be it to rise or to be spent. */
export function planRises(type: EQuickRise, entries: readonly RoleInfo[], materials: PoJingMap): OneKeyRoleData[] {
  const plans: OneKeyRoleData[] = [];
  const used = new Set<number>();
  for (const role of entries) {
    if (role.isSpiritBody || !isServedBy(type, role) || used.has(role.instanceId)) continue;
    const targetRoleIds = materialsFor(role, materials, used);
    if (!targetRoleIds) continue;
    for (const id of [...targetRoleIds.flat(), role.instanceId]) used.add(id);
    plans.push({ roleId: role.instanceId, targetRoleIds });
  }
  return plans;
}

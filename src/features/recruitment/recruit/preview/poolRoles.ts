import { dal } from '#core/dal';
import { EHeadResType } from '#enums';

/** A role and its chance in hundredths of a percent; a locked one may have none yet. */
export interface PoolRole {
  readonly roleId: number;
  readonly rate?: number;
  readonly isLocked?: boolean;
}

/** The roles of pools ("3_0") or parts of pools ("3_2"). One who is listed twice keeps the first chance. */
export function poolRoles(keys: readonly string[]): PoolRole[] {
  const { recruitPoolTpl, roleTpl } = dal.tploader;
  const roles = new Map<number, PoolRole>();
  for (const row of keys.flatMap(key => recruitPoolTpl.getRecruitPoolList([key]))) {
    const roleId = row.itemId();
    const isRole = row.itemType() === EHeadResType.ROLE && roleTpl.getRoleTpl(roleId) !== null;
    if (isRole && !roles.has(roleId)) roles.set(roleId, { roleId, rate: row.itemRate() });
  }
  const qualityOf = ({ roleId }: PoolRole) => roleTpl.getRoleTpl(roleId)!.quality();
  const list = [...roles.values()];
  return keys.length === 1 ? list.sort((a, b) => qualityOf(a) - qualityOf(b)) : list;
}

/** Those whom a later pool of the tower adds, with the chance that they will have there. */
export function lockedRoles(roleIds: readonly number[]): PoolRole[] {
  const { recruitPoolTpl, roleTpl } = dal.tploader;
  return roleIds.flatMap(roleId => {
    if (roleTpl.getRoleTpl(roleId)) {
      return { roleId, rate: recruitPoolTpl.getConfigsByItemId1(roleId)?.itemRate(), isLocked: true };
    }
    console.log('找不到仙灵模板', roleId);
    return [];
  });
}

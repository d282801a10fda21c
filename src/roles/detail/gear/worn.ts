import { dal } from '#core/dal';
import { DestinyGridInfo, GodWareInfo, RoleEquipInfo, type RoleInfo, RoleWeaponInfo } from '../../records';

// What a role carries: another player's brings it along, an own one has it in the models.

export const equipmentOf = ({ roleData, instanceId }: RoleInfo): RoleEquipInfo[] =>
  roleData ? roleData.equips.map(record => new RoleEquipInfo(record)) : dal.roleEquip.getRoleAllEquip(instanceId);

export function skyBookOf({ roleData, instanceId }: RoleInfo): GodWareInfo | undefined {
  if (!roleData) return dal.skyBook.getGodWareInfoByRoleId(instanceId);
  return roleData.godWareInfo?.godwareId ? new GodWareInfo(roleData.godWareInfo) : undefined;
}

export function weaponOf({ roleData, instanceId }: RoleInfo): RoleWeaponInfo | undefined {
  if (!roleData) return dal.roleWeapon.getRoleWeaponInfo(instanceId);
  const { godwareId: weaponId, godwareLevel: lv } = roleData;
  return weaponId ? new RoleWeaponInfo({ roleId: instanceId, weaponId, lv }) : undefined;
}

/** By place on the circle. */
export function gridsOf({ roleData, instanceId }: RoleInfo): ReadonlyMap<number, DestinyGridInfo> {
  if (!roleData) return dal.destinyGrid.getRoleDestinyGridInfosByRoleId(instanceId);
  const grids = roleData.gridInfos.map(record => new DestinyGridInfo(record));
  return new Map(grids.map(grid => [grid.getGridPos(), grid]));
}

/** By slot. */
export const talentsOf = (role: RoleInfo): readonly number[] => role.roleData?.talents ?? role.talentIds;

import { RoleEquipService } from '#protocol/roleEquip';
import { RoleWeaponService } from '#protocol/roleWeapon';
import { empty, unbuilt } from '#server/frame/unbuilt';

export const equip = unbuilt(
  empty(RoleEquipService, 'GetRoleEquipMsg'),
  empty(RoleWeaponService, 'RoleWeaponInfoList'),
);

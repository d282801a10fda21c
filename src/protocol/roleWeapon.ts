/*
 * Carries the weapon levels of roles: 25089 brings a list, and 25090 asks for a level-up by role
 * and returns that role's record.
 */
import { int32, list, message, service } from './wire';

export class RoleWeaponLevelInfo extends message({ roleId: int32, weaponId: int32, lv: int32 }) {}

export class RoleWeaponService extends service('RoleWeaponService', {
  send: {
    RoleWeaponLevelUp: [25090, { roleId: int32 }],
  },
  on: {
    RoleWeaponInfoList: [25089, { infos: list(RoleWeaponLevelInfo) }],
    RoleWeaponLevelUpResult: [25090, { update: RoleWeaponLevelInfo }],
  },
}) {}

import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { EQualityType } from '#enums';
import type { RoleWeaponLevelInfo } from '#protocol/roleWeapon';

/** The last level at which a weapon shows each quality. */
const GRADES = [
  [10, EQualityType.ZHUHUN],
  [20, EQualityType.GUANHAI],
  [30, EQualityType.JINDAN],
] as const;

/** The weapon that belongs to one role. */
export class RoleWeaponInfo {
  /** The owned role; 0 for another player's. */
  roleId = 0;
  weaponId = 0;
  /** 0 before it is raised. */
  lv = -1;

  constructor(record?: Readonly<RoleWeaponLevelInfo>) {
    if (record) this.readFormS2C(record);
  }

  get qualityType(): EQualityType {
    return GRADES.find(([last]) => this.lv >= 0 && this.lv <= last)?.[1] ?? EQualityType.YUHUA;
  }

  tpl(): tpl.RoleWeaponTpl | null {
    return dal.tploader.roleWeaponTpl.getWeaponTpl(this.weaponId);
  }

  levelTpl(): tpl.RoleWeaponLevelTpl | null {
    return dal.tploader.roleWeaponTpl.getWeaponLevelTpl(this.weaponId, this.lv);
  }

  /** Nothing at the highest level. */
  nextLevelTpl(): tpl.RoleWeaponLevelTpl | null {
    return dal.tploader.roleWeaponTpl.getWeaponLevelTpl(this.weaponId, this.lv + 1);
  }

  levelListTpl(): readonly tpl.RoleWeaponLevelTpl[] {
    return dal.tploader.roleWeaponTpl.getWeaponLevelList(this.weaponId);
  }

  /** The skill of its first real level. */
  mainSpell(): number {
    return this.levelListTpl().at(1)?.skillID() ?? 0;
  }

  readFormS2C({ roleId, weaponId, lv }: Readonly<RoleWeaponLevelInfo>): void {
    this.roleId = roleId;
    this.weaponId = weaponId;
    this.lv = lv;
  }

  updateRoleAttr(): void {
    if (this.roleId !== 0) dal.role.updateRoleData(this.roleId);
  }
}

import type { EQualityType, ERoleEquipType } from '#enums';
import { RedPointCompBase } from '#ui/redpoint/RedPointCompBase';

/** Keys that begin with "role". */
export class RedPointRole extends RedPointCompBase {
  /** A free piece is better than what the role wears at that place. */
  isCheckRoleEquipRed(_roleId: number, _pos: ERoleEquipType): boolean {
    return false;
  }
}

/** Keys that begin with "roleEquip". */
export class RedPointRoleEquip extends RedPointCompBase {
  /** No piece is ever marked for awakening. */
  checkEquipCanAwaken(_id: number, _flag = true): boolean {
    return false;
  }
}

/** Keys that begin with "roleTalent". */
export class RedPointRoleTalent extends RedPointCompBase {
  /** The role has reached the quality, and its talent place for it is empty. */
  checkRedByQuality(_roleId: number, _quality: EQualityType): boolean {
    return false;
  }
}

/** Keys that begin with "roleUpQuality". */
export class RedPointRoleUpQuality extends RedPointCompBase {}

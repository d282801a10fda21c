import { RoleSkillInfo } from '#config/values';
import { dal } from '#core/dal';
import { ERoleOpenType } from '#enums';
import type { RoleInfo } from '../records';
import { openSlots } from '../rules/talents';

export interface TalentOwner {
  readonly roleInfo: RoleInfo;
  readonly openType: ERoleOpenType;
}

/** A talent has the name, the description and the icon of its skill. */
export const skillOfTalent = (talentId: number): RoleSkillInfo =>
  new RoleSkillInfo({ skillId: dal.tploader.talent.getTpl(talentId).skillId(), level: 1 });

/** The talents of the role that a window shows: the player's own, or what is known of another player's. Slots count from 1. */
export class ShownTalents {
  constructor(private readonly _owner: TalentOwner) {}

  get isOwn(): boolean {
    return this._owner.openType !== ERoleOpenType.OTHER;
  }

  /** A reconnect replaces the model's records. */
  get role(): RoleInfo {
    const { roleInfo } = this._owner;
    return (this.isOwn && dal.role.getRoleInfo(roleInfo.instanceId)) || roleInfo;
  }

  /** By slot index; 0 for an empty slot. */
  get ids(): readonly number[] {
    return (this.isOwn ? dal.role.talents.talentInfo.get(this.role.instanceId) : this.role.roleData?.talents) ?? [];
  }

  /** 0 for none. */
  idAt(pos: number): number {
    return this.ids[pos - 1] ?? 0;
  }

  checkIsLock(pos: number): boolean {
    return !openSlots(dal.tploader, this.role.genius, this.role.quality).includes(pos);
  }

  checkTalentIsActive(id: number): boolean {
    return this.ids.includes(id);
  }
}

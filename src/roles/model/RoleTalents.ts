import { Event } from '#core/Event';
import type { Server } from '#core/net/Server';
import { LocaleFormat } from '#core/text/Locale';
import { EQualityType } from '#enums';
import type { IRoleInfo, RoleTalentAttrInfo, RoleTalentAttrSelectResp } from '#protocol/role';
import { hasTalents, openSlots, talentQualities } from '../rules/talents';
import { RoleRises } from './RoleRises';

const NOT_FOUND = '找不到仙灵数据';

/** Talents and their attributes. Slots count from 1. */
export abstract class RoleTalents extends RoleRises {
  readonly evtRoleTalentUpdate = new Event(this);
  readonly evtRoleTalentAttrSelectUpdate = new Event(this);
  readonly evtRoleTalentAttrLevelUpUpdate = new Event(this);
  readonly evtRoleTalentAttrResetUpdate = new Event(this);

  readonly getTalentIsShow = hasTalents;

  /** The talents of an owned role by slot index; 0 for an empty slot. */
  readonly talentInfo = {
    get: (instanceId: number): readonly number[] | undefined => this.getRoleInfo(instanceId)?.talentIds,
  };

  override onServerConnect(server: Server): void {
    super.onServerConnect(server);
    this.roleService
      .on('RoleTalentActiveResp', ({ roleId, talentIds }) => this.take(roleId, { talentIds }, this.evtRoleTalentUpdate))
      .on('RoleTalentAttrSelectResp', answer => this.onAttrSelect(answer))
      .on('RoleTalentLevelUpResp', ({ roleId, pos, level }) => this.onAttrLevelUp(roleId, pos, level))
      .on('RoleTalentAttrResetResp', ({ roleId, talentIds, talentAttrs }) =>
        this.take(roleId, { talentIds, talentAttrs }, this.evtRoleTalentAttrResetUpdate),
      );
  }

  /** The quality that opens each slot. */
  get roleTalentLimit(): ReadonlyMap<number, EQualityType> {
    return new Map(this.getTalentQualityList().map((quality, i) => [i + 1, quality]));
  }

  getTalentQualityList(): EQualityType[] {
    return talentQualities(this.dal.tploader);
  }

  /** The slot that this very quality opens; 0 for none. */
  getAciveTalentId(quality: EQualityType): number {
    return this.getTalentQualityList().indexOf(quality) + 1;
  }

  getTalentActiveQuality(pos: number): EQualityType {
    return this.getTalentQualityList()[pos - 1] ?? EQualityType.NONE;
  }

  /** The word for that quality in the paths of pictures: "dongfu". */
  getTalentActiveQualityKey(pos: number): string {
    return EQualityType[this.getTalentActiveQuality(pos)].toLowerCase();
  }

  getRoleTalentActivePos(instanceId: number): number[] {
    const role = this.getRoleInfo(instanceId);
    return role ? openSlots(this.dal.tploader, role.genius, role.quality) : [];
  }

  /** Tells at which quality the next slot opens; empty when all are open. */
  getNextTalentStr(quality: EQualityType): string {
    const next = this.getTalentQualityList().find(opening => opening > quality);
    return next ? LocaleFormat('role.talent.next', this.getRoleQualityName(next)) : '';
  }

  RoleTalentActiveRequest(roleId: number, talentId: number): void {
    this.roleService.RoleTalentActiveRequest({ roleId, talentId });
  }

  /** `number` holds places, from 1, among the attributes that the slot offers. */
  RoleTalentAttrSelectReq(roleId: number, pos: number, number: readonly number[]): void {
    this.roleService.RoleTalentAttrSelectReq({ roleId, pos, number });
  }

  RoleTalentAttrLevelUpReq(roleId: number, pos: number): void {
    this.roleService.RoleTalentAttrLevelUpReq({ roleId, pos });
  }

  RoleTalentAttrResetReq(roleId: number, pos: number, talentId: number): void {
    this.roleService.RoleTalentAttrResetReq({ roleId, pos, talentId });
  }

  private take(roleId: number, fields: Partial<IRoleInfo>, event: Event): void {
    const role = this.answered(roleId, NOT_FOUND);
    if (!role) return;
    this.change(role, fields);
    this.tellChanged([roleId]);
    event.trigger();
  }

  private takeSlot(roleId: number, slot: RoleTalentAttrInfo, event: Event): void {
    const others = this.getRoleInfo(roleId)?.talentAttrs.filter(({ pos }) => pos !== slot.pos) ?? [];
    this.take(roleId, { talentAttrs: [...others, slot] }, event);
  }

  private onAttrSelect({ roleId, pos, number }: RoleTalentAttrSelectResp): void {
    this.takeSlot(roleId, { pos, level: 0, number }, this.evtRoleTalentAttrSelectUpdate);
  }

  private onAttrLevelUp(roleId: number, pos: number, level: number): void {
    const role = this.answered(roleId, NOT_FOUND);
    if (!role) return;
    const slot = role.getTalentAttrByPos(pos);
    if (slot) this.takeSlot(roleId, { ...slot, level }, this.evtRoleTalentAttrLevelUpUpdate);
    else console.warn('找不到天赋属性等级数据', roleId, role.talentAttrs);
  }
}

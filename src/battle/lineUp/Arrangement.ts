import { dal } from '#core/dal';
import { Locale, LocaleErrorCode } from '#core/text/Locale';
import { ECampType, EFormationType, ErrorCode } from '#enums';
import type { RoleInfo } from '#roles/records';
import { SLOTS } from '../rules/enemies';
import type { BattleCreateInfo, Team } from '../setup/BattleCreateInfo';

/** The middle of the front column first, then its ends, then the back column likewise. */
const FILL_ORDER = [1, 0, 2, 4, 3, 5];

export const hasFallen = (role: RoleInfo): boolean => (role.param?.roleBloodState?.hp.current ?? 1) <= 0;

/** One team of a battle while the player arranges it. It begins as it was saved, if it was, and saves nothing by itself. */
export class Arrangement {
  readonly type: EFormationType;
  /** The He Dao skill; 0 for none. */
  jointSpell: number;
  /** The joint spells of the battle's other teams, by the number of the team, from 1. */
  readonly otherJointSpells = new Map<number, number[]>();
  private readonly _roles = new Map<number, RoleInfo>();
  private readonly _otherRoleIds = new Set<number>();
  private readonly _specialRoles: ReadonlyMap<number, RoleInfo> | undefined;

  constructor(
    readonly setUp: BattleCreateInfo,
    /** The team's index in the battle, from 0. */
    readonly index: number,
  ) {
    this.type = setUp.formationTypeList[index];
    if (setUp.isSpecialRoleList())
      this._specialRoles = new Map(setUp.getRoleList().map(role => [role.instanceId, role]));
    this.jointSpell = this.savedSpell(this.type);
    if (this.isFirstFight) this.bringCampaignTeam();
    else this.loadRoles();
    for (const [slot, role] of this.fixedRoles) this.put(slot, role);
    this.loadOtherTeams();
  }

  /** By slot. */
  get team(): Team {
    return this._roles;
  }

  get roles(): RoleInfo[] {
    return [...this._roles.values()];
  }

  get enemies(): Team {
    return this.setUp.enemyRoleInfoAllMap.get(this.type) ?? new Map();
  }

  /** By slot, 0 for an empty one. */
  get roleUids(): number[] {
    return Array.from({ length: SLOTS }, (_, slot) => this._roles.get(slot)?.instanceId ?? 0);
  }

  get jointSpellUids(): number[] {
    return this.jointSpell ? [this.jointSpell] : [];
  }

  get takesJointSpell(): boolean {
    return this.type !== EFormationType.FairyLand && !this.setUp.stopJoinSpell;
  }

  /** Whether the server has exactly this team. */
  get isSaved(): boolean {
    const saved = dal.role.lineUps.getFormationRoleUidList(this.type);
    return (
      this.savedSpell(this.type) === this.jointSpell && this.roleUids.every((uid, slot) => uid === (saved[slot] ?? 0))
    );
  }

  /** In the order in which they are filled. */
  get freeSlots(): number[] {
    return FILL_ORDER.filter(slot => !this._roles.has(slot) && !this.setUp.stopIndexList.includes(slot));
  }

  /** The roles that may join, the best first: offered by the mode, alive, neither banned nor in another team. */
  get candidates(): RoleInfo[] {
    const offered = this.setUp.getRoleList(undefined, undefined, true, true);
    return offered.filter(role => !this.isOtherRoleLock(role) && !hasFallen(role));
  }

  /** This very role stands in the team. */
  isRoleSelect({ instanceId }: RoleInfo): boolean {
    return this.roles.some(role => role.instanceId === instanceId);
  }

  /** Whether this role, or another copy of it, is in the team. */
  isRoleLock({ id }: RoleInfo): boolean {
    return this.roles.some(role => role.id === id);
  }

  isOtherRoleLock(role: RoleInfo): boolean {
    return this.isBanned(role) || this._otherRoleIds.has(role.id);
  }

  isFixed({ instanceId }: RoleInfo): boolean {
    return [...this.fixedRoles.values()].some(role => role.instanceId === instanceId);
  }

  /** Why the role cannot join, in the player's words. */
  refusalOf(role: RoleInfo): string | undefined {
    if (this.isBanned(role)) return Locale('formation.tips.ban');
    if (this.isRoleLock(role)) return Locale('army_error_tips.0');
    if (this._otherRoleIds.has(role.id)) return LocaleErrorCode(ErrorCode.ROLE_IN_OTHER_TEAM);
    if (this._roles.size >= this.setUp.maxFightRoleNum) return Locale('army_UI_tips2');
    return undefined;
  }

  /** Why the team cannot be saved or fight as it is. */
  get flaw(): string | undefined {
    if (this._roles.size === 0) return Locale('army_UI_tips1');
    if (this.type === EFormationType.SLG && this._roles.size < SLOTS) return Locale('formation.tips.less');
    return undefined;
  }

  place(role: RoleInfo): void {
    const slot = this.freeSlots.at(0);
    if (slot === undefined) console.warn('无空位');
    else this._roles.set(slot, role);
  }

  remove({ instanceId }: RoleInfo): void {
    this._roles.delete(this.roleUids.indexOf(instanceId));
  }

  swap(one: number, other: number): void {
    const [first, second] = [this._roles.get(one), this._roles.get(other)];
    this.put(one, second);
    this.put(other, first);
  }

  /** Replaces all but the fixed roles by one role of each of these rows. False, and no change, when none can join. */
  fillWith(roleIds: readonly number[]): boolean {
    const { candidates } = this;
    const chosen = roleIds.flatMap(id => candidates.find(role => role.id === id) ?? []);
    if (chosen.length === 0) return false;
    for (const role of this.roles) if (!this.isFixed(role)) this.remove(role);
    for (const role of chosen) if (this.freeSlots.length > 0 && !this.isRoleLock(role)) this.place(role);
    return true;
  }

  /** The first role takes slot 0, and so on. */
  replaceBy(roles: readonly RoleInfo[]): void {
    for (let slot = 0; slot < SLOTS; slot++) this.put(slot, roles[slot]);
  }

  private get fixedRoles(): Team {
    return this.setUp.fixRoleInfoAllMap.get(this.type) ?? new Map();
  }

  private isBanned({ instanceId }: RoleInfo): boolean {
    return this.setUp.banRoleUidList.includes(instanceId);
  }

  private put(slot: number, role: RoleInfo | undefined): void {
    if (role) this._roles.set(slot, role);
    else this._roles.delete(slot);
  }

  private getRoleInfo(uid: number): RoleInfo | undefined {
    return this._specialRoles ? this._specialRoles.get(uid) : dal.role.getRoleInfo(uid);
  }

  /**
   * Whether the team begins as a copy of the campaign's: in modes with one full team, as long as none was saved for
   * them. A line-up that is only saved, not fought, always shows what the server has.
   */
  private get isFirstFight(): boolean {
    const { formationTypeList, maxFightRoleNum, onlySaveFormation } = this.setUp;
    const isFree = this.type !== EFormationType.NotSave && maxFightRoleNum === SLOTS && !onlySaveFormation;
    return isFree && formationTypeList.length === 1 && !dal.role.lineUps.isSaved(this.type);
  }

  private savedSpell(type: EFormationType): number {
    return dal.role.lineUps.getFormationJointSpellRoleUIdList(type).at(0) ?? 0;
  }

  /**
   * Takes over the campaign's joint spell, and those of its roles that the mode offers. If the mode takes a single camp
   * and none of them is of it, the best roles of that camp join instead.
   */
  private bringCampaignTeam(): void {
    if (this.takesJointSpell) this.jointSpell = this.savedSpell(EFormationType.MAIN);
    const camp = this.setUp.formationCampType;
    const offered = this.setUp
      .getRoleList(camp, undefined, true)
      .filter(role => !hasFallen(role) && !this.isBanned(role));
    for (const [slot, uid] of dal.role.lineUps.getFormationRoleUidList(EFormationType.MAIN).entries())
      this.put(
        slot,
        offered.find(role => role.instanceId === uid),
      );
    if (camp === ECampType.NONE || this._roles.size > 0) return;
    for (const role of offered) if (this.freeSlots.length > 0 && !this.isRoleLock(role)) this.place(role);
  }

  private loadRoles(): void {
    for (const [slot, uid] of dal.role.lineUps.getFormationRoleUidList(this.type).entries()) {
      if (uid === 0) continue;
      const role = this.getRoleInfo(uid);
      if (role && (hasFallen(role) || this.isBanned(role))) continue;
      this.put(slot, role);
      if (!this._roles.has(slot)) console.warn('找不到仙灵数据，自动下阵', uid);
    }
  }

  private loadOtherTeams(): void {
    for (const [index, type] of this.setUp.formationTypeList.entries()) {
      if (type === this.type) continue;
      const roles = dal.role.lineUps.getFormationRoleUidList(type).flatMap(uid => this.getRoleInfo(uid) ?? []);
      for (const { id } of roles) this._otherRoleIds.add(id);
      const spells = dal.role.lineUps.getFormationJointSpellRoleUIdList(type).filter(id => id !== 0);
      this.otherJointSpells.set(index + 1, spells);
    }
  }
}

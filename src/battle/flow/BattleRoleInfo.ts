/*
 * Holds one fighter's hit points, anger and shield for display, apart from the creature they came
 * from. The constructor reads the creature once; afterwards applyResult sorts a result by its type
 * and passes its amounts to the add and remove methods. Removing stops at 0 and adding stops at
 * the maximum, while the set methods take a value as it is. Camp, sex and pictures are looked up
 * by roleId on demand, so they follow a later change of it.
 */
import { RoleSkillInfo } from '#config/values/RoleSkillInfo';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { type EAttributeType, ECampType, ESex } from '#enums';
import { RoleTemplate } from '#roles/records/RoleTemplate';
import type { BattleSpellResult } from '../sim/BattleActionInfo';
import { BattleConfig } from '../sim/BattleConfig';
import type { BattleCreature } from '../sim/BattleCreature';
import { EBattleTeamType } from '../sim/BattleInterface';
import { CreatureProperty } from '../sim/CreatureProperty';
import { ESkillUseState } from '../sim/ESkillUseState';
import { ESpellResultType } from '../sim/wireEnums';

/** A fighter as the screen knows it: a copy that follows the results which the simulation hands out. */
export class BattleRoleInfo extends RoleTemplate {
  roleId = 0;
  npcId = 0;
  /** A figure that a skill has summoned. */
  isCreateRole = false;
  quality = 0;
  level = 0;
  grid = 0;
  teamType = EBattleTeamType.NONE;
  hp = 0;
  maxHp = 0;
  shieldNum = 0;
  anger = 0;
  maxAnger = 0;
  /** What the main skill costs. */
  costAnger = 0;
  /** The other fighter that hurt this one last, −1 for none. */
  attackGrid = -1;
  /** The basic attack, which has the role's id. */
  attackSkill = new RoleSkillInfo();
  angerSkill = new RoleSkillInfo();
  passiveSkills: readonly RoleSkillInfo[] = [];
  skillUseState = ESkillUseState.NOT_USE;
  private property: CreatureProperty | undefined;

  constructor(
    fighter?: BattleCreature,
    /** The battle is a record in which the player was attacked. */
    private readonly isSelfDefend = false,
  ) {
    super();
    // Without a fighter the defaults stay: no team, 0 hit points, and no property, so
    // addStartAttrs does nothing. setCreateRoleId can then supply the role and the team.
    if (!fighter) return;
    const { record, property } = fighter;
    this.roleId = fighter.roleId;
    this.npcId = fighter.npcId;
    this.quality = record.quality;
    this.level = record.level;
    this.grid = fighter.grid;
    this.teamType = fighter.teamType;
    this.hp = property.hp;
    this.maxHp = property.maxHp;
    this.anger = property.mp;
    this.maxAnger = property.maxMp;
    this.costAnger = fighter.costAnger;
    this.attackSkill = new RoleSkillInfo({ skillId: fighter.roleId, level: 1 }, -1, false, true);
    this.angerSkill = new RoleSkillInfo(record.spellId ?? undefined, 0, true);
    // The index counts from 1, so the first passive skill gets 1; −1 and 0 are taken by the basic
    // attack and the main skill above. The spread gives each skill its own copy of the entry.
    this.passiveSkills = record.passiveskill.map((entry, i) => new RoleSkillInfo({ ...entry }, i + 1));
    // A property of its own, so that addStartAttrs can update it without calling into the one the
    // simulation computes with.
    this.property = new CreatureProperty(record);
  }

  get index(): number {
    return BattleConfig.indexOf(this.grid);
  }

  get isSelf(): boolean {
    // In a normal battle the red team is the player's. With isSelfDefend the sides are exchanged:
    // red gives true !== true, so false, and blue gives false !== true, so true.
    return (this.teamType === EBattleTeamType.RED) !== this.isSelfDefend;
  }

  get isAlive(): boolean {
    return this.hp > 0;
  }

  get tpl() {
    return dal.tploader.roleTpl.getRoleTpl(this.roleId);
  }

  get roleName(): string {
    return this.name;
  }

  get camp(): ECampType {
    return this.tpl?.camp() ?? ECampType.NONE;
  }

  get sex(): ESex {
    return this.tpl?.sex() ?? ESex.NONE;
  }

  get roleIconPath(): string {
    return this.tpl ? PathConfig.Img_Head.setValues(this.tpl.image()) : '';
  }

  get roleBustImgPath(): string {
    return this.tpl ? PathConfig.Img_roleBust.setValues(this.tpl.image()) : '';
  }

  /** The main skill shows the role's painting. */
  get skillShow(): boolean {
    return this.tpl?.skillShow() ?? false;
  }

  setCreateRoleId(roleId: number, grid: number): void {
    this.roleId = roleId;
    // The grid serves here only to find the team; the grid field is not written.
    this.teamType = BattleConfig.isSelfGrid(grid) ? EBattleTeamType.RED : EBattleTeamType.BLUE;
    this.isCreateRole = true;
  }

  /** Attributes gained at the start of a battle may raise the maximum hit points. */
  addStartAttrs(attrs: Iterable<readonly [EAttributeType, number]>): void {
    if (!this.property) return;
    this.property.updateAttrs(attrs);
    // Only the maximum follows the new attributes. The current hp stays, and later healing is
    // capped by the new maximum.
    this.maxHp = this.property.maxHp;
  }

  setHp(value: number): void {
    this.hp = value;
  }

  removeHp(value: number, casterGrid: number): void {
    // A hit larger than what is left ends at 0: 30 hit points less 50 give 0, and isAlive turns
    // false.
    this.hp = Math.max(0, this.hp - value);
    // Damage that a fighter does to itself leaves attackGrid on the last other fighter that hurt
    // it.
    if (casterGrid !== this.grid) this.attackGrid = casterGrid;
  }

  addHp(value: number): void {
    // Healing past the maximum is lost: 90 plus 20 with a maximum of 100 gives 100.
    this.hp = Math.min(this.hp + value, this.maxHp);
  }

  setAnger(value: number): void {
    this.anger = value;
  }

  removeAnger(value: number): void {
    this.anger = Math.max(0, this.anger - value);
  }

  addAnger(value: number): void {
    this.anger = Math.min(this.anger + value, this.maxAnger);
  }

  useAnger(): void {
    // If the cost exceeds the anger at hand, the anger ends at 0 and does not go negative.
    this.removeAnger(this.costAnger);
  }

  removeShieldNum(value: number): void {
    this.shieldNum = Math.max(0, this.shieldNum - value);
  }

  syncBuffShieldNum(value: number): void {
    this.shieldNum = value;
  }

  /** Takes over the numbers of a result about this fighter. */
  applyResult({ type, casterPosIndex, removeHP, addHP, removeMP, addMP }: BattleSpellResult): void {
    // Types without a case here change no number. A missing part counts as 0, though a REMOVE_HP
    // result still notes its caster.
    switch (type) {
      case ESpellResultType.REMOVE_HP:
        this.removeHp(removeHP?.hp ?? 0, casterPosIndex);
        // Lost hit points and lost shield are separate amounts of the same result, so neither is
        // worked out from the other.
        this.removeShieldNum(removeHP?.shieldValue ?? 0);
        break;
      case ESpellResultType.ADD_HP:
        this.addHp(addHP?.hp ?? 0);
        break;
      case ESpellResultType.REMOVE_MP:
        this.removeAnger(removeMP?.mp ?? 0);
        break;
      case ESpellResultType.ADD_MP:
        this.addAnger(addMP?.mp ?? 0);
        break;
    }
  }
}

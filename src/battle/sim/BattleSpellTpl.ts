import { EHiddenSpellType, ESpellTargetType, ESpellType } from '#enums';
import { BattleBuffTpl } from './BattleBuffTpl';
import type { BattleCreature } from './BattleCreature';
import { BattleEffectTpl } from './BattleEffectTpl';
import type { SkillEntry } from './BeginRecord';
import { LimitedUse } from './LimitedUse';
import { type SkillFacts, skillFacts } from './skillFacts';
import { selectTargets } from './targets/selectTargets';

/** The basic attack that every fighter has. No table has a row for it. */
const basicAttack = skillFacts({ targetType: ESpellTargetType.ENEMY_SIMGLE, isHurtSpell: true, triggerRate: 10000 });
/** A basic attack on whoever it is given. */
const aimedAttack: SkillFacts = { ...basicAttack, targetType: ESpellTargetType.NONE };

/** A skill as one fighter has it. */
export class BattleSpellTpl extends LimitedUse {
  readonly effects: readonly BattleEffectTpl[];
  readonly buffs: readonly BattleBuffTpl[];
  readonly isNormalAttack: boolean;

  private constructor(
    owner: BattleCreature,
    readonly spellTpl: SkillFacts,
    readonly spellId: number,
    readonly level: number,
    readonly isMainSpell: boolean,
  ) {
    super(owner, spellTpl);
    this.effects = spellTpl.effects.map(effect => new BattleEffectTpl(owner, effect));
    this.buffs = spellTpl.buffs.map(buff => new BattleBuffTpl(owner, buff));
    this.isNormalAttack = spellTpl.id === 0 || this.isAttackSkill;
  }

  static normal(owner: BattleCreature): BattleSpellTpl {
    return new BattleSpellTpl(owner, basicAttack, owner.roleId, 0, false);
  }

  static aimed(owner: BattleCreature): BattleSpellTpl {
    return new BattleSpellTpl(owner, aimedAttack, owner.roleId, 0, false);
  }

  /** Nothing when the skill has no row. */
  static of(owner: BattleCreature, { skillId, level }: SkillEntry, isPower = false): BattleSpellTpl | undefined {
    const facts = owner.logic.tables.skill(skillId);
    return facts && new BattleSpellTpl(owner, facts, skillId, level, isPower);
  }

  get skillId(): number {
    return this.spellTpl.id;
  }

  get spellType(): ESpellType {
    return this.spellTpl.spellType;
  }

  get hiddenType(): EHiddenSpellType {
    return this.spellTpl.hiddenType;
  }

  get triggerParamList(): readonly number[] {
    return this.spellTpl.triggerParams;
  }

  get isUseAngerSpell(): boolean {
    return this.isMainSpell;
  }

  get isDamageSpell(): boolean {
    return this.spellTpl.isHurtSpell;
  }

  /** A damage skill that `SKILL_ON_TWO_OR_THREE` may answer. */
  get isWideHit(): boolean {
    return this.skillId > 0 && this.isDamageSpell && this.hiddenType !== EHiddenSpellType.SKILL_ON_TWO_OR_THREE;
  }

  /** Takes the place of the basic attack. */
  get isAttackSkill(): boolean {
    return this.spellType === ESpellType.BASIC_ATTACK && this.hiddenType === EHiddenSpellType.BASIC_ATTACK;
  }

  /** What a fighter does when its turn comes. */
  get isActionSkill(): boolean {
    return this.isNormalAttack || this.isMainSpell;
  }

  /** A fresh choice each time. */
  chooseTargets(): BattleCreature[] {
    return selectTargets(this.owner, this.spellTpl);
  }
}

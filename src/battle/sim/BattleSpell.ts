import { EBuffType, ESpellType, EHiddenSpellType as Hidden } from '#enums';
import { addHp } from './addHp';
import { addMp } from './anger';
import type { BattleActionInfo, BattleSpellResult } from './BattleActionInfo';
import { BattleConfig } from './BattleConfig';
import type { BattleCreature } from './BattleCreature';
import type { BattleSpellTpl } from './BattleSpellTpl';
import { type BattleTriggerInfo, EBattleSpellTriggerType as Trigger } from './BattleTriggerInfo';
import {
  BattleAttackAnger,
  BattleAttackDieAnger,
  BattleHitAnger,
  BattleLossBloodAnger,
  BattleLossBloodAngerRate,
} from './battleRules';
import { calculateAttackDamage } from './calculateAttackDamage';
import { calculateAttackRate } from './calculateAttackRate';
import type { BattleRateInfo, Hit, ResultReceiver } from './Hit';
import { removeHp } from './removeHp';
import { ESpellResultAddHpType, ESpellResultRemoveHpType } from './wireEnums';

/** A cast that waits for its turn within an action. */
export interface BattleQueuedAction {
  readonly spellTpl: BattleSpellTpl;
  readonly spellCaster: BattleCreature;
  /** Used when the skill itself chooses nobody. */
  readonly targets?: readonly BattleCreature[];
  readonly triggerSpell?: BattleSpell;
  /** The damage that triggered this cast. */
  readonly realDamage?: number;
  /** The healing that triggered this cast. */
  readonly realAddHp?: number;
  /**
   * A follow-up blow. It brings no anger, and triggers the passives that wait for a hit, but not those that wait for an
   * attack.
   */
  readonly isPursuit?: boolean;
  readonly damageRatio?: number;
  /** Share of the defence that it ignores, in 1/10000. */
  readonly changeInside?: number;
}

const forNormalAttacks: ReadonlySet<Hidden> = new Set([
  Hidden.BASIC_ATTACK,
  Hidden.FIRST_BASIC_ATTACK,
  Hidden.BASIC_ATTACK_OR_AIMED_AT,
]);

/** One use of one skill by one fighter. */
export class BattleSpell implements ResultReceiver {
  readonly results: BattleSpellResult[] = [];
  targets: BattleCreature[] = [];
  /** As `targets`, with the fallen ones that a trigger handed over. */
  allTargets: readonly BattleCreature[] = [];
  private readonly missed = new Set<BattleCreature>();
  killRoleCount = 0;
  /** The latest hit was a critical one. */
  isCrit = false;
  /**
   * The base of `HURT_BY_DAMAGE` and `HEAL_BY_DAMAGE`: what this cast has dealt or, if nothing, the damage that
   * triggered it.
   */
  damageBehind = 0;
  /** Hit points that it has taken from its targets. */
  private dealtDamage = 0;
  private isSkillHit = false;

  constructor(
    readonly caster: BattleCreature,
    readonly spellTpl: BattleSpellTpl,
    readonly lastActionInfo?: BattleQueuedAction,
  ) {}

  get asSpell(): BattleSpell {
    return this;
  }

  get isNormalAttack(): boolean {
    return this.spellTpl.isNormalAttack;
  }

  get isPursuit(): boolean {
    return this.lastActionInfo?.isPursuit ?? false;
  }

  get healType(): ESpellResultAddHpType {
    return this.lastActionInfo ? ESpellResultAddHpType.TRIGGER : ESpellResultAddHpType.NONE;
  }

  /** False when the skill did not fire, was used up or found nobody. */
  invoke(): boolean {
    const { caster, spellTpl } = this;
    if (!this.fires()) {
      if (spellTpl.isAttackSkill) caster.pushAction({ spellTpl: caster.normalSpell, spellCaster: caster });
      return false;
    }
    if (!spellTpl.checkInvokeCount()) return false;
    this.chooseTargets();
    if (this.targets.length === 0) {
      this.endWithoutTargets();
      return false;
    }
    if (spellTpl.isDamageSpell) this.strike();
    if (this.killRoleCount > 0) caster.addTriggerSpell(Hidden.KILLED_SOMEBODY, this.triggered());
    if (spellTpl.spellType !== ESpellType.ADDITION) this.invokeEffects();
    for (const buff of spellTpl.buffs) buff.invoke(this);
    this.announce();
    spellTpl.updateInvokeCount(this.targets);
    return true;
  }

  /** A passive that changes damage before its owner takes it. */
  invokeBefore(damage: number): number {
    const { spellTpl } = this;
    if (!this.fires() || !spellTpl.checkInvokeCount()) return damage;
    let rest = damage;
    for (const effect of spellTpl.effects) rest = effect.invokeEffectBefore(rest);
    for (const buff of spellTpl.buffs) buff.invoke(this, [this.caster]);
    spellTpl.updateInvokeCount([this.caster]);
    return rest;
  }

  triggerActionBeforeSpell(): void {
    if (this.spellTpl.isActionSkill)
      this.caster.logic.hub.triggerSpellEvent.trigger(Trigger.ACTION_BEFORE, this.triggered());
  }

  dumpActionInfo(isAngerSpellCost: boolean): BattleActionInfo {
    return {
      spellId: this.spellTpl.spellId,
      casterPosIndex: this.caster.grid,
      targetsPosIndex: this.targets.map(target => target.grid),
      results: this.results,
      isUseAngerSpell: this.spellTpl.isUseAngerSpell,
      isAngerSpellCost,
    };
  }

  appendResult(result: BattleSpellResult): void {
    this.results.push(result);
  }

  /** Whom its effects and buffs find: the living or the fallen among its targets, but nobody who has dodged. */
  reached(isFallen = false): BattleCreature[] {
    return this.allTargets.filter(target => target.alive !== isFallen && !this.missed.has(target));
  }

  /** One more cast, after those that already wait. */
  appendActionInfo(action: BattleQueuedAction): void {
    this.caster.pushAction(action);
  }

  /** Damages a target apart from the hits, for an effect. */
  dealDamage(target: BattleCreature, damage: number): void {
    this.dealtDamage += removeHp(target, this, this.caster, damage);
  }

  private fires(): boolean {
    const { triggerNeedBuffs, triggerRate } = this.spellTpl.spellTpl;
    if (triggerNeedBuffs.length > 0 && !this.caster.hasBuffList(triggerNeedBuffs)) return false;
    return this.caster.logic.random.getRandom() <= triggerRate;
  }

  private chooseTargets(): void {
    const { spellTpl } = this;
    const chosen = spellTpl.chooseTargets();
    const targets = chosen.length > 0 ? chosen : this.givenTargets();
    this.allTargets = targets.filter(target => spellTpl.checkInvokeCount(target.grid));
    this.targets = this.allTargets.filter(target => target.alive);
  }

  /**
   * The targets that the trigger has named. A damage skill spares those of its own side, whose healing may have been
   * the trigger.
   */
  private givenTargets(): readonly BattleCreature[] {
    const targets = this.lastActionInfo?.targets ?? [];
    return this.spellTpl.isDamageSpell ? targets.filter(({ teamType }) => teamType !== this.caster.teamType) : targets;
  }

  private endWithoutTargets(): void {
    const { spellTpl, lastActionInfo } = this;
    if (lastActionInfo?.targets)
      for (const buff of spellTpl.buffs)
        if (buff.buffType === EBuffType.REVIVE) buff.invokeOn(this, lastActionInfo.targets);
    if (spellTpl.hiddenType === Hidden.ACTION_ON_CARRIER) this.invokeEffects();
  }

  private invokeEffects(): void {
    for (const effect of this.spellTpl.effects) {
      this.damageBehind = this.dealtDamage || (this.lastActionInfo?.realDamage ?? 0);
      effect.invokeEffect(this);
    }
  }

  /** All hits are rolled before the first one lands. */
  private strike(): void {
    const { caster, targets } = this;
    // Whoever cannot move cannot dodge.
    const rates = targets.map(target => calculateAttackRate(caster, target, { hit: target.isStunned }));
    targets.forEach((target, i) => {
      this.hit(target, rates[i]);
    });
    for (const buff of caster.buffs) buff.onAction(this);
    if (!this.isSkillHit || this.isPursuit) return;
    const anger = (this.isNormalAttack ? BattleAttackAnger : 0) + this.killRoleCount * BattleAttackDieAnger;
    if (BattleConfig.isRoleGrid(caster.grid)) addMp(caster, this, caster, anger);
    // A joint spell has no fighter on the screen that could show the gain: its icon is notified instead.
    else if (anger > 0) caster.logic.chargeJointSpell(caster.grid, anger);
  }

  private hit(target: BattleCreature, rate: BattleRateInfo): void {
    const { caster, spellTpl, lastActionInfo } = this;
    const damageInfo = calculateAttackDamage(caster, target, spellTpl, rate, { inside: lastActionInfo?.changeInside });
    this.isCrit = damageInfo.isHit && damageInfo.isCrit;
    if (!damageInfo.isHit) {
      this.missed.add(target);
      target.miss(this, caster);
      return;
    }
    this.isSkillHit = true;
    const hit: Hit = { caster, target, cast: this, damageInfo };
    const damage = Math.max(1, this.withAdditions(hit) * (lastActionInfo?.damageRatio ?? 1));
    const real = removeHp(target, this, caster, damage, {
      type: this.damageType(),
      isCrit: damageInfo.isCrit,
      isRestrain: damageInfo.isRestrain,
      skillId: spellTpl.spellId,
    });
    this.dealtDamage += real;
    if (target.alive) {
      const lost = ((real / target.property.maxHp) * 100) / BattleLossBloodAngerRate;
      addMp(target, this, caster, lost * BattleLossBloodAnger + (this.isNormalAttack ? BattleHitAnger : 0));
    } else this.killRoleCount++;
    if (damageInfo.leech > 0 && caster.alive)
      addHp(caster, this, caster, damageInfo.leech, ESpellResultAddHpType.LEECH);
    for (const buff of target.buffs) buff.invokeBuffAttackEnd(hit);
  }

  /** Everything is added to the same base, so that no order matters. */
  private withAdditions(hit: Hit): number {
    let damage = hit.damageInfo.damage;
    for (const passive of hit.caster.additionSpells)
      if (this.counts(passive)) for (const effect of passive.effects) damage += effect.invokeEffectUp(hit);
    for (const effect of this.spellTpl.effects) damage += effect.invokeEffectUp(hit);
    for (const buff of hit.target.buffs) damage += buff.invokeBuffUp(hit);
    for (const buff of hit.caster.buffs) damage += buff.invokeAttackBuffUp(hit);
    return damage;
  }

  /** Whether an addition of the caster is meant for this cast. */
  private counts({ hiddenType, triggerParamList }: BattleSpellTpl): boolean {
    const { isNormalAttack, isMainSpell, spellId } = this.spellTpl;
    if (forNormalAttacks.has(hiddenType)) return isNormalAttack;
    if (hiddenType === Hidden.MAIN_SKILL) return isMainSpell;
    if (hiddenType === Hidden.ACTION) return isNormalAttack || isMainSpell;
    if (hiddenType !== Hidden.CAST || triggerParamList.length === 0) return true;
    return triggerParamList.includes(0) || triggerParamList.includes(spellId);
  }

  private damageType(): ESpellResultRemoveHpType {
    if (this.isNormalAttack) return ESpellResultRemoveHpType.NORMAL;
    return this.spellTpl.isMainSpell ? ESpellResultRemoveHpType.SKILL : ESpellResultRemoveHpType.NONE;
  }

  private announce(): void {
    const { triggerSpellEvent } = this.caster.logic.hub;
    const info = this.triggered();
    if (this.isNormalAttack) triggerSpellEvent.trigger(Trigger.NORMAL_ATTACK, info);
    else if (this.spellTpl.isMainSpell) triggerSpellEvent.trigger(Trigger.USE_ANGER_SPELL, info);
    triggerSpellEvent.trigger(Trigger.USE_SPELL, info);
  }

  private triggered(): BattleTriggerInfo {
    return {
      triggerCaster: this.caster,
      triggerSpell: this,
      spellId: this.spellTpl.spellId,
      targets: this.targets.filter(target => target.alive),
      allTargets: this.allTargets,
      isPursuit: this.isPursuit,
    };
  }
}

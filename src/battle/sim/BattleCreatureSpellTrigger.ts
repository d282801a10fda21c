import { EHiddenSpellType as Hidden } from '#enums';
import { BattleConfig } from './BattleConfig';
import type { BattleCreature } from './BattleCreature';
import { type BattleQueuedAction, BattleSpell } from './BattleSpell';
import type { BattleSpellTpl } from './BattleSpellTpl';
import {
  type BattleBuffHitInfo,
  type BattleTriggerInfo,
  EBattleSpellTriggerType as Trigger,
} from './BattleTriggerInfo';
import type { ResultReceiver } from './Hit';
import { passivesTriggeredBy } from './passiveKinds';
import { getRemainLiveList } from './targets/BattleAttackTargetUtils';

/** Damage that is about to be taken. */
export interface BattleBeforeDamageInfo {
  damage: number;
  /** The skill that changed it, 0 for none. */
  resistanceSpellId: number;
  readonly results: ResultReceiver;
}

const noSpells: readonly BattleSpellTpl[] = [];

/** Follows what happens in the battle, and queues the passives of one fighter that are triggered by it. */
export class BattleCreatureSpellTrigger {
  private readonly byHiddenType: (BattleSpellTpl[] | undefined)[] = [];
  private readonly reactsTo: boolean[] = [];

  constructor(private readonly owner: BattleCreature) {}

  /** Begins to listen to the events that can trigger the fighter's passives. Called once, when the fighter is made. */
  listen(): void {
    const { passiveSpells, logic } = this.owner;
    for (const spell of passiveSpells) {
      this.byHiddenType[spell.hiddenType] ??= [];
      this.byHiddenType[spell.hiddenType]!.push(spell);
    }
    for (const [type, hiddenTypes] of Object.entries(passivesTriggeredBy))
      this.reactsTo[Number(type)] = hiddenTypes.some(hiddenType => this.passives(hiddenType).length > 0);
    if (this.reactsTo.includes(true)) logic.hub.triggerSpellEvent.attach(this.handleSpellTrigger, this);
    if (this.passives(Hidden.BUFF_LANDED).length > 0) logic.hub.buffHitEvent.attach(this.handleAddBuffLogic, this);
  }

  passives(hiddenType: Hidden): readonly BattleSpellTpl[] {
    return this.byHiddenType[hiddenType] ?? noSpells;
  }

  /** Lets a passive wait for its turn in the action that is under way. */
  queue(
    spellTpl: BattleSpellTpl,
    action: Omit<BattleQueuedAction, 'spellTpl' | 'spellCaster'>,
    spellCaster = this.owner,
  ): void {
    const actor = this.owner.logic.currentRunActionCreature;
    if (!actor || isSetOffBy(spellTpl, action.triggerSpell)) return;
    const queued = { ...action, spellTpl, spellCaster };
    if (spellTpl.hiddenType === Hidden.ACTION_ENDED_CRITICAL) actor.unshiftAction(queued);
    else actor.pushAction(queued);
  }

  handleSpellTrigger(type: Trigger, info: BattleTriggerInfo): void {
    if (!this.reactsTo[type]) return;
    const { owner } = this;
    const { logic } = owner;
    const { triggerCaster, isPursuit } = info;
    const victim = info.targets[0];
    if (!owner.alive) {
      if (type === Trigger.REMOVE_HP_LATER && victim === owner) owner.addTriggerSpell(Hidden.FALL, info);
      return;
    }
    if (!logic.currentRunActionCreature || logic.isBattleSettle() || owner.isControlled) return;

    if (triggerCaster === owner) this.selfDid(type, info);
    else if (!isPursuit && triggerCaster.teamType === owner.teamType) this.comradeDid(type, info);
    else if (!isPursuit) this.enemyDid(type, info);

    if (victim === owner) this.happenedToSelf(type, info);
    else if (victim?.teamType === owner.teamType) this.happenedToComrade(type, info, victim);
    else if (victim) this.happenedToEnemy(type, info, victim);
  }

  /** A buff has landed. This triggers only passives of the fighter that put it on. */
  handleAddBuffLogic({ caster, target, buffId, triggerSpell }: BattleBuffHitInfo): void {
    if (caster !== this.owner) return;
    if (!caster.logic.currentRunActionCreature) {
      caster.logic.log.warn('BUFF命中时，当前没有触发者:', caster.grid, buffId);
      return;
    }
    for (const spell of this.passives(Hidden.BUFF_LANDED))
      if (spell.triggerParamList.length === 0 || spell.triggerParamList.includes(buffId))
        this.queue(spell, { targets: [target], triggerSpell });
  }

  /** Lets the passives that wait for damage change it before it lands. */
  invokeEffectBeforeDamage(info: BattleBeforeDamageInfo): void {
    const spells = this.passives(Hidden.BEFORE_DAMAGE);
    if (spells.length === 0) return;
    const { owner } = this;
    const { hp, maxHp } = owner.property;
    const left = Math.max(hp - info.damage, 0);
    const isBelow = (share: number) => (share === 0 && left === 0) || left / maxHp < share / 10000;
    for (const spell of spells) {
      if (!spell.triggerParamList.some(isBelow)) continue;
      const cast = new BattleSpell(owner, spell);
      const damage = cast.invokeBefore(info.damage);
      for (const result of cast.results) info.results.appendResult(result);
      if (damage === info.damage) continue;
      info.damage = damage;
      info.resistanceSpellId = spell.spellId;
    }
  }

  private selfDid(type: Trigger, info: BattleTriggerInfo): void {
    const { owner } = this;
    const isNormal = type === Trigger.NORMAL_ATTACK;
    if ((isNormal || type === Trigger.USE_ANGER_SPELL) && info.triggerSpell?.isCrit)
      owner.addTriggerSpell(Hidden.ACTION_ENDED_CRITICAL, info);
    if (info.isPursuit) return;
    switch (type) {
      case Trigger.ACTION_BEFORE:
        owner.addTriggerSpell(Hidden.BEFORE_ACTION, info);
        break;
      case Trigger.NORMAL_ATTACK:
        if (!owner.hasAttacked) {
          owner.hasAttacked = true;
          owner.addTriggerSpell(Hidden.FIRST_BASIC_ATTACK, info);
        }
        owner.addTriggerSpell(Hidden.BASIC_ATTACK, info);
        owner.addTriggerSpell(Hidden.ACTION, info);
        owner.addTriggerSpell(Hidden.BASIC_ATTACK_OR_AIMED_AT, info);
        this.answerMarkedTargets(info);
        break;
      case Trigger.USE_ANGER_SPELL:
        owner.addTriggerSpell(Hidden.MAIN_SKILL, info);
        owner.addTriggerSpell(Hidden.ACTION, info);
        this.answerMarkedTargets(info);
        break;
      case Trigger.USE_SPELL:
        this.answerListedSkills(info);
        this.answerWideHit(info);
        break;
    }
  }

  private comradeDid(type: Trigger, info: BattleTriggerInfo): void {
    if (type === Trigger.USE_ANGER_SPELL) this.owner.addTriggerSpell(Hidden.COMRADE_MAIN_SKILL, info);
    if (type === Trigger.NORMAL_ATTACK || type === Trigger.USE_ANGER_SPELL)
      this.owner.addTriggerSpell(Hidden.COMRADE_ACTION, info);
  }

  private enemyDid(type: Trigger, info: BattleTriggerInfo): void {
    if (type !== Trigger.NORMAL_ATTACK && type !== Trigger.USE_ANGER_SPELL) return;
    const { owner } = this;
    owner.addTriggerSpell(Hidden.ENEMY_ACTION, info);
    if (type === Trigger.USE_ANGER_SPELL) owner.addTriggerSpell(Hidden.ENEMY_MAIN_SKILL, info);
    if (!info.targets.includes(owner)) return;
    this.counter(info);
    owner.addTriggerSpell(Hidden.BASIC_ATTACK_OR_AIMED_AT, info);
  }

  private happenedToSelf(type: Trigger, info: BattleTriggerInfo): void {
    const { owner } = this;
    switch (type) {
      case Trigger.REMOVE_HP_LATER:
        if (this.isOneVictim(info)) this.answerLowHp(Hidden.LOW_HP, owner, info);
        break;
      case Trigger.MP_CHANGE:
        this.answerAnger(info);
        break;
      case Trigger.ADD_HP:
        owner.addTriggerSpell(Hidden.HEALED, info);
        break;
    }
  }

  private happenedToComrade(type: Trigger, info: BattleTriggerInfo, comrade: BattleCreature): void {
    if (type !== Trigger.REMOVE_HP_LATER || !this.isOneVictim(info)) return;
    if (comrade.alive) {
      this.answerLowHp(Hidden.COMRADE_LOW_HP, comrade, info);
      if (this.passives(Hidden.STRONGEST_COMRADE_LOW_HP).length > 0 && this.isStrongest(comrade))
        this.answerLowHp(Hidden.STRONGEST_COMRADE_LOW_HP, comrade, info);
      return;
    }
    this.owner.addTriggerSpell(Hidden.COMRADE_FALL, info);
    this.owner.addTriggerSpell(Hidden.OTHER_FALL, info);
  }

  private happenedToEnemy(type: Trigger, info: BattleTriggerInfo, enemy: BattleCreature): void {
    const { owner } = this;
    if (type === Trigger.ADD_HP) owner.addTriggerSpell(Hidden.ENEMY_HEALED, info);
    if (type !== Trigger.REMOVE_HP_LATER || !this.isOneVictim(info)) return;
    owner.addTriggerSpell(Hidden.ENEMY_HURT, info);
    if (enemy.alive) {
      // If a comrade dealt the damage, that comrade casts the skill.
      const isComrade = info.triggerCaster.teamType === owner.teamType;
      this.answerLowHp(Hidden.ENEMY_LOW_HP, enemy, info, isComrade ? info.triggerCaster : owner);
      return;
    }
    owner.addTriggerSpell(Hidden.OTHER_FALL, info);
    owner.addTriggerSpell(Hidden.ENEMY_FALL, info);
    owner.addTriggerSpell(Hidden.AFTER_ENEMY_FALL, info);
  }

  private isOneVictim({ targets }: BattleTriggerInfo): boolean {
    if (targets.length === 1) return true;
    this.owner.logic.log.warn('扣血触发技能有问题！', targets.length);
    return false;
  }

  /** One cast on the fighter for each share that it stands below. */
  private answerLowHp(
    hiddenType: Hidden,
    fighter: BattleCreature,
    { triggerSpell }: BattleTriggerInfo,
    spellCaster = this.owner,
  ): void {
    for (const spell of this.passives(hiddenType))
      for (const share of spell.triggerParamList)
        if (fighter.hpPercent < share / 10000) this.queue(spell, { targets: [fighter], triggerSpell }, spellCaster);
  }

  private answerAnger({ triggerSpell }: BattleTriggerInfo): void {
    const { owner } = this;
    const { property } = owner;
    for (const spell of this.passives(Hidden.ANGER_AT_LEAST))
      if (property.mp >= (spell.triggerParamList[0] ?? 0)) this.queue(spell, { triggerSpell });
    for (const spell of this.passives(Hidden.ANGER_GAINED)) {
      const [amount = 0] = spell.triggerParamList;
      if (property.totalAddMp - property.getCheckSkillTotalMp(spell.spellId) < amount) continue;
      property.addCheckSkillTotalMp(spell.spellId, amount);
      this.queue(spell, { triggerSpell });
    }
  }

  private answerMarkedTargets({ allTargets = [], triggerSpell }: BattleTriggerInfo): void {
    for (const spell of this.passives(Hidden.ACTION_ON_CARRIER))
      for (const target of allTargets)
        if (target.hasBuffList(spell.triggerParamList)) this.queue(spell, { targets: [target], triggerSpell });
  }

  private answerListedSkills({ spellId = 0, targets, triggerSpell }: BattleTriggerInfo): void {
    for (const spell of this.passives(Hidden.CAST)) {
      const { triggerParamList } = spell;
      if (triggerParamList.length === 0 || triggerParamList.includes(0) || triggerParamList.includes(spellId))
        this.queue(spell, { targets, triggerSpell });
    }
  }

  private answerWideHit(info: BattleTriggerInfo): void {
    const { targets, triggerSpell } = info;
    const isWide = targets.length === 2 || targets.length === 3;
    if (isWide && triggerSpell?.spellTpl.isWideHit) this.owner.addTriggerSpell(Hidden.SKILL_ON_TWO_OR_THREE, info);
  }

  private counter({ triggerCaster, triggerSpell }: BattleTriggerInfo): void {
    // Nobody can reach whoever stands beside the field.
    if (!BattleConfig.isRoleGrid(triggerCaster.grid)) return;
    for (const spell of this.passives(Hidden.AIMED_AT)) {
      const [share = 0] = spell.triggerParamList;
      if (share > 0 && this.owner.hpPercent * 10000 >= share) continue;
      this.queue(spell, { targets: [triggerCaster], triggerSpell });
    }
  }

  private isStrongest(comrade: BattleCreature): boolean {
    const { creatures } = this.owner.logic;
    const [first, ...others] = getRemainLiveList(creatures, comrade.teamType);
    const strongest = others.reduce(
      (best, other) => (other.property.force > best.property.force ? other : best),
      first,
    );
    return strongest === comrade;
  }
}

/**
 * Whether a cast was set off by this passive, directly or through other casts. Then the passive does not fire again.
 */
function isSetOffBy(spellTpl: BattleSpellTpl, cast: BattleSpell | undefined): boolean {
  for (let cause = cast; cause; cause = cause.lastActionInfo?.triggerSpell)
    if (cause.spellTpl === spellTpl) return true;
  return false;
}

import { EAttributeType, EBuffType, ESpellTargetType } from '#enums';
import type { BattleCreature } from './BattleCreature';
import type { BattleSpell } from './BattleSpell';
import type { BuffFacts } from './buffFacts';
import { LimitedUse } from './LimitedUse';
import type { BuffEntryFacts } from './skillFacts';
import { takeBuff } from './takeBuff';
import { checkCampOutlineSexTarget } from './targets/checkCampOutlineSexTarget';
import { selectTargets } from './targets/selectTargets';

/** A buff that a skill puts on, as one fighter has it. */
export class BattleBuffTpl extends LimitedUse {
  private readonly buff: BuffFacts | undefined;

  constructor(
    owner: BattleCreature,
    private readonly facts: BuffEntryFacts,
  ) {
    super(owner, facts);
    this.buff = owner.logic.tables.buff(facts.buffId);
  }

  get buffType(): EBuffType {
    return this.buff?.buffType ?? EBuffType.NONE;
  }

  /** Puts the buff on its own targets, on those given, or on those of the cast. */
  invoke(cast: BattleSpell, given?: readonly BattleCreature[]): void {
    const { buff } = this;
    if (!buff || !this.checkInvokeCount()) return;
    const targets = this.chosen(cast, given).filter(target => this.checkInvokeCount(target.grid));
    const reached = targets.filter(target => this.lands(buff, target) && this.putOn(buff, target, cast));
    if (reached.length > 0) this.updateInvokeCount(reached);
  }

  private chosen(cast: BattleSpell, given?: readonly BattleCreature[]): readonly BattleCreature[] {
    const { facts, owner } = this;
    if (facts.targetType !== ESpellTargetType.NONE) return selectTargets(owner, facts);
    const targets = given ?? cast.targets.filter(target => target.alive && !cast.missed.has(target));
    const looked = facts.targetNum > 0 ? targets.slice(0, facts.targetNum) : targets;
    return looked.filter(target => checkCampOutlineSexTarget(owner, target, facts));
  }

  /** One draw for each target, whatever the chance. */
  private lands(buff: BuffFacts, target: BattleCreature): boolean {
    const { logic } = this.owner;
    let chance = this.facts.rate;
    if (!buff.goodBuff && target.teamType !== this.owner.teamType) {
      chance += this.owner.getRealAttrValue(EAttributeType.TYPE_4001);
      chance -= target.getRealAttrValue(EAttributeType.TYPE_4002);
      if (buff.protection !== EAttributeType.NONE) chance -= target.getRealAttrValue(buff.protection);
    }
    return logic.random.getRandom() <= chance;
  }

  private putOn(buff: BuffFacts, target: BattleCreature, cast: BattleSpell): boolean {
    const { params, upperInit } = this.facts;
    return takeBuff(target, buff, this.owner, { stacks: params || 1, limit: upperInit || buff.upperLimit, cast });
  }
}

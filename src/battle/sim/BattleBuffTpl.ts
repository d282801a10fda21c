import { EAttributeType, EBuffType, ESpellTargetType } from '#enums';
import type { BattleCreature } from './BattleCreature';
import type { BattleSpell } from './BattleSpell';
import type { BuffFacts } from './buffFacts';
import { LimitedUse } from './LimitedUse';
import type { BuffEntryFacts, TargetFacts } from './skillFacts';
import { takeBuff } from './takeBuff';
import { selectAmong } from './targets/selectTargets';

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

  /** Puts the buff on its own targets or on those given. */
  invoke(cast: BattleSpell, given: readonly BattleCreature[] = cast.reached()): void {
    this.apply(cast, given, this.facts);
  }

  /** Puts the buff on the given fighters, whatever its own target type is: that one never finds a fallen fighter. */
  invokeOn(cast: BattleSpell, given: readonly BattleCreature[]): void {
    this.apply(cast, given, { ...this.facts, targetType: ESpellTargetType.NONE });
  }

  private apply(cast: BattleSpell, given: readonly BattleCreature[], choice: TargetFacts): void {
    const { buff } = this;
    if (!buff || !this.checkInvokeCount()) return;
    const targets = selectAmong(given, this.owner, choice).filter(target => this.checkInvokeCount(target.grid));
    const reached = targets.filter(target => this.lands(buff, target) && this.putOn(buff, target, cast));
    if (reached.length > 0) this.updateInvokeCount(reached);
  }

  /** Whether the buff lands on a target. Draws one random number for each target, even if the chance is 0 or 1. */
  private lands(buff: BuffFacts, target: BattleCreature): boolean {
    const { logic } = this.owner;
    let chance = this.facts.rate;
    if (!buff.goodBuff && target.teamType !== this.owner.teamType) {
      chance += this.owner.getRealAttrValue(EAttributeType.HARMFUL_BUFF_HIT_PC);
      chance -= target.getRealAttrValue(EAttributeType.RESIST_HARMFUL_BUFF_PC);
      if (buff.protection !== EAttributeType.NONE) chance -= target.getRealAttrValue(buff.protection);
    }
    return logic.random.getRandom() <= chance;
  }

  private putOn(buff: BuffFacts, target: BattleCreature, cast: BattleSpell): boolean {
    const { params, upperInit } = this.facts;
    return takeBuff(target, buff, this.owner, { stacks: params || 1, limit: upperInit || buff.upperLimit, cast });
  }
}

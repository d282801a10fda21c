import { EBuffLastType } from '#enums';
import type { BattleSpellResult } from './BattleActionInfo';
import type { BattleCreature } from './BattleCreature';
import type { BattleSpell } from './BattleSpell';
import type { BuffFacts } from './buffFacts';
import type { Hit, ResultReceiver } from './Hit';
import { shareOf } from './shareOf';

/** A buff on a fighter. */
export class BattleBuffInfo implements ResultReceiver {
  /** Stacks. */
  mergeNumber = 0;
  shieldValue = 0;
  killValue = 0;
  results: BattleSpellResult[] = [];
  private stepsLeft = 0;
  private actsLeft = 0;
  private isFresh = false;
  /** The caster's force when the buff landed, so that it does not matter what becomes of the caster. */
  force = 0;

  constructor(
    readonly facts: BuffFacts,
    public caster: BattleCreature,
    readonly carrier: BattleCreature,
  ) {}

  get buffId() {
    return this.facts.buffId;
  }

  get buffType() {
    return this.facts.buffType;
  }

  get alive(): boolean {
    return this.stepsLeft > 0 && this.actsLeft > 0;
  }

  /** Whether it replaces other buffs with the same `gainType`. */
  get isConflict(): boolean {
    return this.facts.gainType > 0 && !this.facts.isNotConflict;
  }

  /** The number on its icon. */
  get buffValue(): number {
    return this.facts.rule?.shield ? this.shieldValue : this.killValue;
  }

  /** A share of the caster's force for every stack. */
  get forceShare(): number {
    return shareOf(this.force * this.mergeNumber, this.facts.valueInt);
  }

  /** How often it would still act, at the latest until the battle is over. */
  get timesLeft(): number {
    const { maxRound, turnNum } = this.carrier.logic;
    return Math.min(this.stepsLeft, this.actsLeft, maxRound - turnNum + 1);
  }

  /** The buff lands, for the first time or again. */
  start(caster: BattleCreature, stacks: number, limit: number, cast: BattleSpell): void {
    const { facts, carrier } = this;
    const sum = facts.isRepeat ? this.mergeNumber + stacks : stacks;
    const carried = facts.isRepeat ? this.shieldValue : 0;
    this.caster = caster;
    this.mergeNumber = limit > 0 ? Math.min(sum, limit) : sum;
    this.stepsLeft = facts.round || Number.POSITIVE_INFINITY;
    this.actsLeft = facts.lastNum || Number.POSITIVE_INFINITY;
    this.force = caster.force;
    // What a fighter puts on itself while it acts would lose a step as soon as the action is over.
    this.isFresh = facts.lastType === EBuffLastType.ACTION && carrier.isActing;
    this.onShieldBuff(cast, carried);
  }

  lengthen(steps: number): void {
    this.stepsLeft += steps;
  }

  /** Makes the buff one step older, and returns whether it acts now. */
  updateLifeCycle(lastType: EBuffLastType): boolean {
    if (lastType !== this.facts.lastType) return false;
    if (this.isFresh) {
      this.isFresh = false;
      return false;
    }
    this.stepsLeft--;
    return true;
  }

  invokeBuff(): void {
    const { rule } = this.facts;
    const act = this.carrier.alive ? rule?.act : rule?.rise;
    if (!act) return;
    this.actsLeft--;
    act(this, this.carrier);
  }

  /** Ends the buff, whatever time it had left. */
  exhaust(): void {
    this.actsLeft = 0;
  }

  /** The buff has left its carrier. */
  onRemoveInvoke(): void {
    if (this.stepsLeft <= 0) this.facts.rule?.runOut?.(this, this.carrier);
  }

  onShieldBuff(cast: BattleSpell, carried = 0): void {
    const shield = this.facts.rule?.shield;
    if (!shield) return;
    this.shieldValue = shield(this, cast, carried);
  }

  updateShieldValue(value: number): void {
    this.shieldValue = value;
    this.carrier.isBuffsChanged = true;
  }

  /** A stack is used up; without any the buff ends. */
  useStack(): void {
    this.mergeNumber--;
    this.carrier.isBuffsChanged = true;
    if (this.mergeNumber <= 0) this.carrier.removeBuff(this.buffId);
  }

  onKillIdeaBuff(): void {
    const most = this.facts.paramsList[0] || 10;
    this.updateKillValue(Math.min(this.killValue + 1, most));
  }

  updateKillValue(value: number): void {
    this.killValue = value;
    this.carrier.isBuffsChanged = true;
  }

  invokeBuffUp(hit: Hit): number {
    return this.facts.rule?.up?.(this, hit) ?? 0;
  }

  invokeAttackBuffUp(hit: Hit): number {
    return this.facts.rule?.attackUp?.(this, hit) ?? 0;
  }

  invokeBuffAttackEnd(hit: Hit): void {
    this.facts.rule?.attackEnd?.(this, hit);
  }

  onAction(cast: BattleSpell): void {
    this.facts.rule?.castEnd?.(this, cast);
  }

  appendResult(result: BattleSpellResult): void {
    this.results.push(result);
  }
}

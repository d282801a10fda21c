import { type EAttributeType, EBuffType } from '#enums';
import { AttributeSums } from './AttributeSums';
import type { BattleBuffState } from './BattleActionInfo';
import type { BattleBuffInfo } from './BattleBuffInfo';
import type { BattleCreature } from './BattleCreature';
import { isBuffEffective } from './buffFacts';
import type { ResultReceiver } from './Hit';
import { ESpellResultType } from './wireEnums';

export interface RemoveBuffOptions {
  /** A cleansing: buffs that cannot be cleansed stay. */
  readonly isClean?: boolean;
  readonly isNotRemoveInvoke?: boolean;
  /** Keeps buffs that replace others with the same `gainType`. */
  readonly isNotConflict?: boolean;
  readonly resultInfo?: { readonly results: ResultReceiver; readonly caster: BattleCreature };
}

/** The buffs of a fighter, in the order in which they were put on. */
export abstract class BuffCarrier {
  abstract readonly grid: number;
  abstract readonly hpPercent: number;

  buffs: readonly BattleBuffInfo[] = [];
  /** Whether the buffs have changed in a way that no result has reported to the screen. */
  isBuffsChanged = false;
  private readonly attributes = new AttributeSums();
  private isSummed = true;

  getBuff(buffId: number): BattleBuffInfo | undefined {
    return this.buffs.find(buff => buff.buffId === buffId);
  }

  /** The oldest one. */
  getBuffByType(type: EBuffType): BattleBuffInfo | undefined {
    for (const buff of this.buffs) if (buff.buffType === type) return buff;
    return undefined;
  }

  hasBuff(buffId: number): boolean {
    return this.getBuff(buffId) !== undefined;
  }

  hasBuffType(type: EBuffType): boolean {
    return this.getBuffByType(type) !== undefined;
  }

  hasBuffList(buffIds: readonly number[]): boolean {
    return this.buffs.some(buff => buffIds.includes(buff.buffId));
  }

  get isFrozen(): boolean {
    return this.hasBuffType(EBuffType.FREEZE);
  }

  /** Can do nothing at all. */
  get isStunned(): boolean {
    for (const { buffType } of this.buffs)
      if (buffType === EBuffType.STUN || buffType === EBuffType.FREEZE || buffType === EBuffType.SLEEP) return true;
    return false;
  }

  get isSilenced(): boolean {
    return this.hasBuffType(EBuffType.SILENCE);
  }

  buffStates(): BattleBuffState[] {
    return this.buffs.map(buff => ({ buffId: buff.buffId, num: buff.mergeNumber, value: buff.buffValue }));
  }

  /** What all buffs together add to an attribute. */
  buffAttribute(type: EAttributeType): number {
    if (!this.isSummed) this.sumAttributes();
    return this.attributes.get(type);
  }

  removeBuff(buffId: number, options: RemoveBuffOptions = {}): void {
    if (this.drop(buffId, options)) this.report([buffId], options);
  }

  removeBuffList(buffIds: readonly number[], options: RemoveBuffOptions = {}): void {
    for (const buffId of buffIds) this.drop(buffId, options);
    this.report(buffIds, options);
  }

  removeBuffType(type: EBuffType, options: RemoveBuffOptions = {}): void {
    const buffs = this.buffs.filter(
      buff => buff.buffType === type && !(options.isNotConflict === true && buff.isConflict),
    );
    if (buffs.length > 0)
      this.removeBuffList(
        buffs.map(buff => buff.buffId),
        options,
      );
  }

  addBuff(buff: BattleBuffInfo): BattleBuffInfo {
    this.buffs = [...this.buffs, buff];
    return buff;
  }

  attributesHaveChanged(): void {
    this.isSummed = false;
  }

  /** Some attributes only hold below a share of hit points, so the sums may be wrong now. */
  protected hpHasChanged(): void {
    if (this.hasBuffType(EBuffType.PROPERTY_CHANGE_IF_LOW_HP)) this.isSummed = false;
  }

  /** Removes one buff. Replaces the list instead of changing it, since a loop may be going through it. */
  private drop(buffId: number, { isClean = false, isNotRemoveInvoke = false, resultInfo }: RemoveBuffOptions): boolean {
    const buff = this.getBuff(buffId);
    if (!buff || (isClean && buff.facts.isNotClean)) return false;
    this.buffs = this.buffs.filter(other => other !== buff);
    this.attributesHaveChanged();
    if (!resultInfo) this.isBuffsChanged = true;
    if (!isNotRemoveInvoke) buff.onRemoveInvoke();
    return true;
  }

  private report(buffIds: readonly number[], { resultInfo }: RemoveBuffOptions): void {
    if (!resultInfo) return;
    resultInfo.results.appendResult({
      type: ESpellResultType.REMOVE_BUFF,
      casterPosIndex: resultInfo.caster.grid,
      targetPosIndex: this.grid,
      removeBuffIdList: buffIds,
    });
  }

  private sumAttributes(): void {
    this.attributes.clear();
    for (const { facts, mergeNumber } of this.buffs) {
      if (!isBuffEffective(facts, this.hpPercent)) continue;
      for (const [type, value] of facts.attributes) this.attributes.add(type, value * mergeNumber);
    }
    this.isSummed = true;
  }
}

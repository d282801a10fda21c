/*
 * Keeps one fighter's hit points, anger and attribute sums. Raw values pile up in `attributes`,
 * and `updateBase` derives `maxHp`, `force`, `defence` and `agility` from them, once at
 * construction and again at the end of `updateAttrs`. A lone call of `updateAttribute` therefore
 * leaves those four as they were until the next `updateBase`. `hp` and `mp` are plain fields, so
 * whoever writes them has to keep them in range.
 */
import { EAttributeType } from '#enums';
import { AttributeSums } from './AttributeSums';
import type { FighterRecord } from './BeginRecord';
import { indexToAttrType } from './battleAttributes';
import { BattleMaxAnger } from './battleRules';

/** All attributes with a higher number are rates. */
export const LastBasicAttribute = EAttributeType.AGILITY_PERCE_PERCENT;

/** A fighter's numbers without its buffs. */
export class CreatureProperty {
  hp: number;
  mp: number;
  maxHp = 0;
  force = 0;
  defence = 0;
  agility = 0;
  readonly maxMp = BattleMaxAnger;
  readonly power: number;
  /** All anger gained in the battle. */
  totalAddMp = 0;
  private readonly attributes = new AttributeSums();
  /**
   * Keyed by skill id, so each skill uses up the same `totalAddMp` at its own pace.
   */
  private readonly countedMp = new Map<number, number>();

  constructor(record: FighterRecord) {
    this.hp = record.maxhp;
    this.mp = record.anger;
    this.power = record.power;
    this.initAttrs(record.attr);
  }

  get hpPercent(): number {
    // A maximum of 0 gives 0 here, where the division would give NaN or infinity.
    return this.maxHp > 0 ? this.hp / this.maxHp : 0;
  }

  get mpPercent(): number {
    return this.mp / this.maxMp;
  }

  updateAttrs(gains: Iterable<readonly [EAttributeType, number]>): void {
    for (const [type, value] of gains) this.updateAttribute(type, value);
    this.updateBase();
  }

  updateAttribute(type: EAttributeType, value: number): void {
    this.attributes.add(type, value);
  }

  getAttributeValue(type: EAttributeType): number {
    return this.attributes.get(type);
  }

  /** Rates come as fractions; for `BLOOD` it is what the fighter has left. */
  getRealAttrValue(type: EAttributeType): number {
    // Depends on the numbering of the enum. A rate stored as 2500 comes out as 0.25, while the
    // types below keep their whole numbers.
    if (type > LastBasicAttribute) return this.getAttributeValue(type) / 10000;
    switch (type) {
      case EAttributeType.BLOOD:
      case EAttributeType.BLOOD_PERCE_PERCENT:
        return this.hp;
      case EAttributeType.FORCE:
      case EAttributeType.FORCE_PERCE_PERCENT:
        return this.force;
      case EAttributeType.DEFENCE:
      case EAttributeType.DEFENCE_PERCE_PERCENT:
        return this.defence;
      default:
        return this.agility;
    }
  }

  addTotalAddMp(value: number): void {
    // Losses are left out, so the total never falls when anger is spent.
    if (value > 0) this.totalAddMp += value;
  }

  /** The anger that has already counted towards earlier casts of this `ANGER_GAINED` skill. */
  getCheckSkillTotalMp(skillId: number): number {
    return this.countedMp.get(skillId) ?? 0;
  }

  addCheckSkillTotalMp(skillId: number, value: number): void {
    this.countedMp.set(skillId, this.getCheckSkillTotalMp(skillId) + value);
  }

  private initAttrs(values: readonly number[]): void {
    values.forEach((value, index) => {
      const type = indexToAttrType(index);
      // The position in the list decides the attribute; positions that `indexToAttrType` does not
      // map are skipped.
      if (type !== undefined && value !== 0) this.updateAttribute(type, value);
    });
    this.updateBase();
  }

  private updateBase(): void {
    // `hp` stays as it is when the maximum changes, so `hpPercent` may shift.
    this.maxHp = this.withPercent(EAttributeType.BLOOD, EAttributeType.BLOOD_PERCE_PERCENT);
    this.force = this.withPercent(EAttributeType.FORCE, EAttributeType.FORCE_PERCE_PERCENT);
    this.defence = this.withPercent(EAttributeType.DEFENCE, EAttributeType.DEFENCE_PERCE_PERCENT);
    this.agility = this.withPercent(EAttributeType.AGILITY, EAttributeType.AGILITY_PERCE_PERCENT);
  }

  private withPercent(type: EAttributeType, percentType: EAttributeType): number {
    const value = this.getAttributeValue(type);
    // The percentage is in 1/10000 and applies to the summed flat value. With 999 and 1000 this is
    // 999 + 99.9, rounded down to 1098.
    return Math.floor(value + (value * this.getAttributeValue(percentType)) / 10000);
  }
}

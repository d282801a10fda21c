import { dal } from '#core/dal';
import { LocaleDesc } from '#core/text/Locale';
import type { EAttributeType } from '#enums';
import type { tpl } from '../schema';

/** An attribute with an amount, in the unit of the attribute. */
export class AttrInfo {
  constructor(
    readonly id: EAttributeType,
    public value: number,
    /** Place in a list that needs one. */
    public index = -1,
  ) {}

  get tpl(): tpl.AttributeTpl {
    return dal.tploader.attributeTpl.getAttributeTpl(this.id);
  }

  get name(): string {
    return LocaleDesc(this.tpl.name());
  }

  get isPercent(): boolean {
    return this.tpl.percent();
  }

  get realValue(): number {
    return this.isPercent ? this.value / 10000 : this.value;
  }

  /** As the player reads it: 15%. */
  get valueStr(): string {
    return this.isPercent ? `${this.value / 100}%` : String(this.value);
  }

  /** What one unit adds to the battle power. */
  get coefficient(): number {
    return this.tpl.power() / 10000;
  }
}

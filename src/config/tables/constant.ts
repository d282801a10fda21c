import type { Seconds } from '#core/time/units';
import { KeyedTable } from '../KeyedTable';
import { numberGroups, numbersOf } from '../numbers';
import { tpl } from '../schema';

export class ConstantTpl extends KeyedTable(tpl.ConstantDict, 'constant') {
  getConstantTpl(name: string) {
    return this.plain(name);
  }

  getConstantValue(name: string) {
    return this.plain(name).value();
  }

  getConstantValueStr(name: string) {
    return this.plain(name).values() ?? '';
  }

  /** The numbers of a text like "1|2|3". */
  getConstantValueList(name: string, split = '|') {
    return numbersOf(this.getConstantValueStr(name), split);
  }

  /** The same numbers for a text that lists lengths of time. */
  getConstantTimes(name: string) {
    return this.getConstantValueList(name) as unknown as Seconds[];
  }

  /** The numbers of a text like "1_20|2_50", pair by pair. */
  getConstantPairs(name: string) {
    return numberGroups(this.getConstantValueStr(name));
  }
}

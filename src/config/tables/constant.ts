import { KeyedTable } from '../KeyedTable';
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
    const text = this.getConstantValueStr(name);
    return text === '' ? [] : text.split(split).map(Number);
  }
}

import { ELangType } from '#enums';
import { Configure } from '../settings/Configure';
import { shortened } from './shortened';

/** A large number as players read it, in their script. */
export function FormatCommonNum(value: number): string {
  const text = shortened(value);
  return Configure.i18n === ELangType.CN ? text : text.replace('万', '萬').replace('亿', '億');
}

export { FormatCommonNum as FormatPower, FormatCommonNum as FormatResourceAmount, FormatCommonNum as FormatResValue };

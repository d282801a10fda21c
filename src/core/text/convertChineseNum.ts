import { ELangType } from '#enums';
import { Configure } from '../settings/Configure';

const PLAIN = { digits: '零一二三四五六七八九', units: ' 十百千万十百千亿十百千万' };
const CAPITAL = { digits: '零壹贰叁肆伍陆柒捌玖', units: ' 拾佰仟萬拾佰仟億拾佰仟萬' };

/** Chinese numerals in simplified script, digits in any other; `capital` writes them as on a cheque. */
export function convertChineseNum(value: number, capital = false): string {
  const text = String(value);
  if (Configure.i18n !== ELangType.CN || !/^\d{1,13}$/.test(text)) return text;
  if (value === 0) return '零';
  const { digits, units } = capital ? CAPITAL : PLAIN;
  const spell = (digit: string, i: number) => {
    const place = text.length - 1 - i;
    if (digit === '0') return place > 0 && place % 4 === 0 ? units[place] : '零';
    return digits[Number(digit)] + units[place];
  };
  return [...text]
    .map(spell)
    .join('')
    .trim()
    .replace(/零+/g, '零')
    .replace(/零(?=[万亿萬億])/g, '')
    .replace(/([亿億])[万萬]/, '$1零')
    .replace(/零+/g, '零')
    .replace(/零$/, '')
    .replace(/^[一壹](?=[十拾])/, '');
}

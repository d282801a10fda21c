import { StringUtil } from './StringUtil';

/** A large number as players read it, in the simplified script: 12.35万, 100万. */
export const shortened = (value: number): string => StringUtil.numberToTenThousand(value).replace(/\.00(?=[万亿])/, '');

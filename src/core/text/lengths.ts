import { StringUtil } from './StringUtil';

/** A Chinese character counts as two bytes. */
export const getStrByte = (text: string): number => StringUtil.stringLen(text);

export const truncateString = (text: string, length: number): string => [...text].slice(0, length).join('');

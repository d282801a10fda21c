import { ErrorCode } from '#enums';
import { allow } from './Refusal';

/** Anything but spaces and signs that show nothing, of which some count as letters. */
const VISIBLE = /[^\s\p{Cc}\p{Cf}\p{Default_Ignorable_Code_Point}\u2800]/u;

export const allowVisible = (text: string): void => allow(VISIBLE.test(text), ErrorCode.CONTEXT_NOT_EMPTY);

/** Line breaks would push what stands below it off the screen. */
export const inOneLine = (text: string): string => text.replace(/[\s\p{Cc}]+/gu, ' ').trim();

/** Letters and digits alone, and all to be seen. */
export const allowLetters = (name: string): void =>
  allow(/^[\p{L}\p{N}]+$/u.test(name) && [...name].every(sign => VISIBLE.test(sign)), ErrorCode.SPECIAL_CHARACTER);

import type { TextId } from '#config/schema';
import { dal } from '../dal';
import { I18nKit } from './I18nKit';
import '../extensions';

/** The text that the tables have for a key. Null before they are loaded: then there are only the built-in texts. */
function tableText(key: string | number): string | null {
  if (!dal.tplLoadReady) return null;
  const { desTpl, uiLang } = dal.tploader;
  const id = Number(key);
  const description = id ? desTpl.getDesc(id) : null;
  return description ?? (typeof key === 'string' ? uiLang.getLang(key) : null);
}

/** A number is a description's id; null is what a row gives for a text field that was left out. */
type TextKey = string | number | null;

/** The text of a key in the current language. A key without a text shows itself, and no key shows nothing. */
export function Locale(key: TextKey): string {
  if (key === null) return '';
  const text = tableText(key) ?? I18nKit.text(String(key));
  return text === undefined ? String(key) : text.replaceAll('\\n', '\n');
}

export const LocaleFormat = (key: TextKey, ...values: unknown[]): string => Locale(key).setValues(...values);

/** The text that a row has in a column; one that was left out shows nothing. */
export const LocaleDesc = (id?: TextId | null): string => (id ? Locale(id as unknown as number) : '');

/** What the player is told about a server's status code. */
export const LocaleErrorCode = (code: number): string => Locale(`ErrorCode.${code}`);

/** "#key" is a key, anything else a text. */
export const Translate = (text: string): string => (text.startsWith('#') ? Locale(text.slice(1)) : text);

import { Converter } from 'opencc-js';

/** Stands in no text. */
const BREAK = '\u0000';

/** Texts in traditional script. */
export function traditional(texts: readonly string[]): string[] {
  if (texts.length === 0) return [];
  const convert = Converter({ from: 'cn', to: 'tw' });
  return convert(texts.join(BREAK)).split(BREAK);
}

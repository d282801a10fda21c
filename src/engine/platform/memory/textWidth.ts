import type { Font } from '../Platform';

/** Widths in hundredths of the font's size, each with the characters that have it. */
const NARROW: readonly [number, string][] = [
  [24, "ijl|'"],
  [30, ' .,:;!()[]ftI`'],
  [36, 'r/\\-"'],
  [50, 'csz*J_^'],
  [56, '0123456789aeghknopquvxy$?+<=>~#bd'],
  [64, 'FLTZ{}'],
  [68, 'ABEKPSVXY&'],
  [74, 'CDHNRUGOQ'],
  [84, 'mwM'],
  [92, 'W%@'],
];

const widths = new Map(NARROW.flatMap(([width, characters]) => [...characters].map(one => [one, width / 100])));

const isMark = (code: number) =>
  (code >= 0x300 && code < 0x370) || (code >= 0x200b && code < 0x2010) || code === 0xfe0f;
/** Chinese characters and their punctuation, full-width forms, dashes, quotes and pictographs. */
const isWide = (code: number) =>
  code >= 0x2e80 || (code >= 0x2014 && code < 0x2027) || (code >= 0x2190 && code < 0x2800);

function ems(character: string): number {
  const narrow = widths.get(character);
  if (narrow !== undefined) return narrow;
  const code = character.codePointAt(0)!;
  if (isMark(code)) return 0;
  return isWide(code) ? 1 : 0.56;
}

/** The width of a text where there is no browser to ask: a Chinese character counts one em. */
export function textWidth(text: string, font: Pick<Font, 'size' | 'bold'>): number {
  let sum = 0;
  for (const character of text) {
    const width = ems(character);
    sum += font.bold && width < 1 ? width * 1.06 : width;
  }
  return sum * font.size;
}

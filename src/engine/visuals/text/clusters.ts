/** Finds a code unit that hints at characters of several code units: surrogates, combining marks, scripts that join. */
const COMPOUND =
  /\u200d|[\u0300-\u036f]|[\u0590-\u109f]|[\u20d0-\u20ff]|[\u3099\u309a]|[\ud800-\udfff]|[\ufe00-\ufe0f]/;

/** A flag, or a character with its marks and whatever is joined to it. `Intl.Segmenter` is missing in older browsers. */
const CLUSTER = /\p{RI}{2}|\P{M}(?:\u200d\p{ExtPict}?|[\p{M}\p{EMod}\u{e0020}-\u{e007f}])*|\p{M}+/gu;

/** A text cut into what a reader takes for single characters. */
export const clusters = (text: string): string[] =>
  COMPOUND.test(text) ? (text.match(CLUSTER) ?? []) : text.split('');

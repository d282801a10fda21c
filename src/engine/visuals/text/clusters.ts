const segmenter = new Intl.Segmenter();

/** Characters of several code units or code points: surrogate pairs, combining marks, joined pictographs. */
const COMPOUND =
  /\u200d|[\u0300-\u036f]|[\u0590-\u109f]|[\u20d0-\u20ff]|[\u3099\u309a]|[\ud800-\udfff]|[\ufe00-\ufe0f]/;

/** A text cut into what a reader takes for single characters. */
export const clusters = (text: string): string[] =>
  COMPOUND.test(text) ? Array.from(segmenter.segment(text), part => part.segment) : text.split('');

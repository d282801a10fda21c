import { expect, test } from 'vitest';
import { clusters } from './clusters';

const segmenter = new Intl.Segmenter();

test.each([
  '仙途 Ab',
  '𠮷野家',
  'e\u0301\u0323x',
  '\u0301a',
  'か\u3099き',
  '👨‍👩‍👧‍👦家👍🏽好❤️‍🔥',
  '🇨🇳🇫🇷1️⃣',
  '🏴󠁧󠁢󠁥󠁮󠁧󠁿',
  'a\u200db\u200d',
  'x\ud800y',
])('"%s" is cut as the language itself cuts it', text => {
  expect(clusters(text)).toEqual(Array.from(segmenter.segment(text), part => part.segment));
});

import { closeSync, openSync, readSync } from 'node:fs';

export const PAGE_BYTES = 4096;

/** A log is a header, and then pages with a header each. All counts in words of four bytes. */
const HEADER = { salt: 4, sum: 6, length: 8 } as const;
const PAGE = { end: 1, salt: 2, sum: 4, content: 6, length: 6 + PAGE_BYTES / 4 } as const;

/** Pages that are read at once. Memory for a whole log would take longer than all else here. */
const AT_ONCE = 16;

type Pair = readonly [number, number];

const isSame = (one: Pair, other: Pair) => one[0] === other[0] && one[1] === other[1];

/** The log's running checksum: adds these words to the sum of all that stands before them. */
function sumUp(words: Int32Array, from: number, to: number, [first, second]: Pair): Pair {
  for (let place = from; place < to; place += 2) {
    first = (first + words[place] + second) | 0;
    second = (second + words[place + 1] + first) | 0;
  }
  return [first, second];
}

/** Reads the log's pages into `words`, some at a time, and yields where each begins there. */
function* readPages(file: number, words: Int32Array): Generator<number> {
  for (let bytes = words.byteLength; bytes === words.byteLength; ) {
    bytes = readSync(file, words);
    for (let place = 0; 4 * (place + PAGE.length) <= bytes; place += PAGE.length) yield place;
  }
}

/**
 * Whether a log has complete writes behind a place that cannot be read. SQLite reads up to such a place without a word,
 * since a run that was cut off leaves one, too. But that one has no complete write behind it, since each write waits
 * for the disk. Pages that earlier runs have left in the same file have another salt.
 */
export function hidesWrites(log: string): boolean {
  const words = new Int32Array(AT_ONCE * PAGE.length);
  const view = new DataView(words.buffer);
  const pairAt = (place: number): Pair => [view.getInt32(4 * place), view.getInt32(4 * (place + 1))];
  const file = openSync(log, 'r');
  try {
    readSync(file, words, 0, 4 * HEADER.length, null);
    let before = pairAt(HEADER.sum);
    // Zeros would have the right sum.
    let isBroken = words[0] === 0 || !isSame(sumUp(words, 0, HEADER.sum, [0, 0]), before);
    const salt = isBroken ? undefined : pairAt(HEADER.salt);
    let isWhole = true;
    for (const page of readPages(file, words)) {
      const isOfRun = !salt || isSame(pairAt(page + PAGE.salt), salt);
      const sum = pairAt(page + PAGE.sum);
      const start = sumUp(words, page, page + PAGE.salt, before);
      const canBeRead = isOfRun && isSame(sumUp(words, page + PAGE.content, page + PAGE.length, start), sum);
      before = sum;
      isBroken ||= !canBeRead;
      isWhole &&= canBeRead;
      const endsWrite = isOfRun && words[page + PAGE.end] !== 0;
      if (endsWrite && isBroken && isWhole) return true;
      isWhole ||= endsWrite;
    }
    return false;
  } finally {
    closeSync(file);
  }
}

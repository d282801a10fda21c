import { Encoding } from 'flatbuffers';

/** Gives the position of a key, the later one if the key stands twice, and -1 for an unknown one. */
export type FindKey<K> = (key: K) => number;

/** The root record of a file; some have no keys. */
interface Root {
  keysLength?(): number;
  keysArray?(): ArrayLike<number> | null;
  keys?(position: number, encoding: Encoding.UTF8_BYTES): Uint8Array;
}

export function findKey(root: Root): FindKey<string> | FindKey<number> {
  if (root.keysArray || !root.keys) return findNumber(root.keysArray?.() ?? []);
  return findText(root.keysLength!(), position => root.keys!(position, Encoding.UTF8_BYTES));
}

/** Spreads neighbouring numbers over the whole table. */
const GOLDEN = 0x9e3779b1;

/** A hash table in one array of numbers: it is made many times faster than a `Map`. */
function findNumber(keys: ArrayLike<number>): FindKey<number> {
  const bits = 33 - Math.clz32(keys.length);
  /** Positions, counted from 1. */
  const slots = new Int32Array(2 ** bits);
  const slotOf = (key: number) => {
    let slot = Math.imul(key, GOLDEN) >>> (32 - bits);
    while (slots[slot] !== 0 && keys[slots[slot] - 1] !== key) slot = (slot + 1) % slots.length;
    return slot;
  };
  for (let i = 0; i < keys.length; i++) slots[slotOf(keys[i])] = i + 1;
  return key => slots[slotOf(key)] - 1;
}

/** Finds texts by their hashes, since decoding all of them takes long. `keyAt` gives a key as the file holds it. */
function findText(length: number, keyAt: (position: number) => Uint8Array): FindKey<string> {
  const hashes = Uint32Array.from({ length }, (_, i) => hashOf(keyAt(i)));
  const findHash = findNumber(hashes);
  const encoder = new TextEncoder();
  const found = new Map<string, number>();
  const search = (key: string) => {
    const bytes = encoder.encode(key);
    const hash = hashOf(bytes);
    let position = findHash(hash);
    // Two keys may have one hash.
    while (position >= 0 && !(hashes[position] === hash && isSame(keyAt(position), bytes))) position--;
    return position;
  };
  return key => {
    const position = found.get(key) ?? search(key);
    if (position >= 0) found.set(key, position);
    return position;
  };
}

function hashOf(bytes: Uint8Array): number {
  let hash = bytes.length;
  for (let i = 0; i < bytes.length; i++) hash = Math.imul(hash, 31) + bytes[i];
  return hash >>> 0;
}

function isSame(a: Uint8Array, b: Uint8Array): boolean {
  if (a.length !== b.length) return false;
  for (let i = 0; i < a.length; i++) if (a[i] !== b[i]) return false;
  return true;
}

import type { Member, RecordClass } from '../wire';

/** Returns a whole number from 0 to `limit` - 1. The same seed always gives the same numbers. */
export type Random = (limit: number) => number;

export function seeded(seed: number): Random {
  let state = seed;
  return limit => {
    state = (state * 48271) % 2147483647;
    return state % limit;
  };
}

const numbers = [0, 1, -1, 127, 128, 16_384, 2 ** 31 - 1, -(2 ** 31)];
const longs = [...numbers, 2 ** 32, 1_750_000_000_000, -1_750_000_000_000, 2 ** 53 - 1, -(2 ** 53 - 1)];
const texts = ['', 'a', '青云剑客', '\uFEFF道友 🗡️', 'x'.repeat(200)];
const pick = <T>(values: readonly T[], random: Random): T => values[random(values.length)];

function sampleOf({ kind, record }: Member, random: Random): unknown {
  switch (kind) {
    case 'int32':
      return pick(numbers, random);
    case 'int64':
      return pick(longs, random);
    case 'bool':
      return random(2) === 1;
    case 'text':
      return pick(texts, random);
    case 'record':
      return sample(record!, random);
  }
}

/** A record with values of every sort, each number, text and length at its limits now and then. */
export function sample(type: RecordClass, random: Random): Record<string, unknown> {
  const fieldOf = (member: Member) => {
    if (member.list) return Array.from({ length: random(3) }, () => sampleOf(member, random));
    return member.kind === 'record' && random(3) === 0 ? null : sampleOf(member, random);
  };
  return Object.fromEntries(type.members.map(member => [member.name, fieldOf(member)]));
}

import type { Member, RecordClass } from '#protocol/wire';

/** Numbers that the server itself has told under a field's name: they carry a request past its first checks. */
export type Known = (field: string) => readonly number[];

const UNKNOWN_ID = 987_654;
const NUMBERS = [0, 1, 2, -1, UNKNOWN_ID, 2 ** 31 - 1, -(2 ** 31)];
const TEXTS = ['道友', '', ' ', '__proto__', 'constructor', '../1', '<b>\n', '-1', '长'.repeat(5000)];
const LONG_LIST = 300;
/** Records can hold records of their own kind. */
const DEEPEST = 2;

/**
 * A fair request, then the same with each field in turn made hostile, then an empty one. Without a `given` one, the
 * fair request is a guess.
 */
export function hostileRecords(record: RecordClass, known: Known, given?: object, depth = 0): object[] {
  const givenFields = new Map(Object.entries(given ?? {}));
  const choices = record.members.map(member => ({
    name: member.name,
    values: valuesOf(member, known, givenFields.get(member.name), depth),
  }));
  const fair = given ?? Object.fromEntries(choices.map(({ name, values }) => [name, values[0]]));
  const hostile = choices.flatMap(({ name, values }) => values.map(value => ({ ...fair, [name]: value })));
  return distinct([fair, ...hostile, {}]);
}

/** The fairest comes first. Of a given list, the first entry is made hostile and the rest stays. */
function valuesOf(member: Member, known: Known, given: unknown, depth: number): unknown[] {
  if (!member.list) return singlesOf(member, known, given, depth);
  const [first, ...rest] = (given ?? []) as unknown[];
  const singles = singlesOf(member, known, first, depth);
  const [fair] = singles;
  const lists = singles.map(one => [one, ...rest]);
  const doubles = [[fair, fair, ...rest], [fair, ...rest.map(() => fair)], new Array(LONG_LIST).fill(fair)];
  return [...lists, [], ...doubles, singles];
}

function singlesOf({ kind, name, record }: Member, known: Known, given: unknown, depth: number): unknown[] {
  if (record) return depth < DEEPEST ? hostileRecords(record, known, given ?? undefined, depth + 1) : [given ?? {}];
  const fair = given === undefined ? [] : [given];
  if (kind === 'bool') return [...fair, false, true];
  if (kind === 'text') return [...fair, ...TEXTS];
  const huge = kind === 'int64' ? [Number.MAX_SAFE_INTEGER] : [];
  return [...fair, ...known(name), ...NUMBERS, ...huge];
}

const distinct = <T>(list: readonly T[]): T[] => [...new Map(list.map(one => [JSON.stringify(one), one])).values()];

/** The request with each entry of its lists once; nothing if it has no doubles. */
export function withoutDoubles(record: object): object | undefined {
  const doubled = Object.entries(record).filter(
    ([, list]) => Array.isArray(list) && distinct(list).length < list.length,
  );
  if (doubled.length === 0) return undefined;
  return { ...record, ...Object.fromEntries(doubled.map(([name, list]) => [name, distinct(list)])) };
}

/** Each number in a value, with the name of the field that holds it. */
export function* numbersIn(value: unknown, field = ''): Generator<[field: string, number: number]> {
  if (typeof value === 'number') yield [field, value];
  if (typeof value !== 'object' || value === null) return;
  for (const [key, inner] of Object.entries(value)) yield* numbersIn(inner, Array.isArray(value) ? field : key);
}

import type { Member, RecordClass } from '#protocol/wire';

/** Numbers that the server itself has told under a field's name: they carry a request past its first checks. */
export type Known = (field: string) => readonly number[];

const UNKNOWN_ID = 987_654;
const NUMBERS = [0, 1, 2, -1, UNKNOWN_ID, 2 ** 31 - 1, -(2 ** 31)];
const TEXTS = ['道友', '', ' ', '__proto__', 'constructor', '../1', '<b>\n', '-1', '长'.repeat(5000)];
const LONG_LIST = 300;
/** Records can hold records of their own kind. */
const DEEPEST = 2;

/** A request that is as fair as can be guessed, then the same with each field in turn made hostile, then an empty one. */
export function hostileRecords(record: RecordClass, known: Known, depth = 0): object[] {
  const choices = record.members.map(member => [member.name, valuesOf(member, known, depth)] as const);
  const fair = Object.fromEntries(choices.map(([name, values]) => [name, values[0]]));
  const hostile = choices.flatMap(([name, values]) => values.slice(1).map(value => ({ ...fair, [name]: value })));
  return [fair, ...hostile, {}];
}

/** The fairest comes first. */
function valuesOf(member: Member, known: Known, depth: number): unknown[] {
  const singles = singlesOf(member, known, depth);
  if (!member.list) return singles;
  const [fair] = singles;
  return [...singles.map(one => [one]), [], [fair, fair], singles, new Array(LONG_LIST).fill(fair)];
}

function singlesOf({ kind, name, record }: Member, known: Known, depth: number): unknown[] {
  if (record) return depth < DEEPEST ? hostileRecords(record, known, depth + 1) : [{}];
  if (kind === 'bool') return [false, true];
  if (kind === 'text') return TEXTS;
  const huge = kind === 'int64' ? [Number.MAX_SAFE_INTEGER] : [];
  return [...new Set([...known(name), ...NUMBERS, ...huge])];
}

/** Each number in a value, with the name of the field that holds it. */
export function* numbersIn(value: unknown, field = ''): Generator<[field: string, number: number]> {
  if (typeof value === 'number') yield [field, value];
  if (typeof value !== 'object' || value === null) return;
  for (const [key, inner] of Object.entries(value)) yield* numbersIn(inner, Array.isArray(value) ? field : key);
}

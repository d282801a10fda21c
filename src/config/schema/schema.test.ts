/*
 * Guards the declared tables: their names and references, the slots of their fields, and whether
 * each file opens when it has no rows.
 */
import { expect, test } from 'vitest';
import { brokenPins } from '#testing/pins';
import { configFiles } from '../configFiles';
import { build, open, type Table, tpl } from '.';
import type { Field } from './codec/fields';

const records: [string, Table][] = Object.entries(tpl);

test('every record bears the name that it is reached by, and leads to declared ones only', () => {
  for (const [name, record] of records) {
    expect(record.title).toBe(name);
    for (const field of Object.values(record.fields)) {
      // `toContain` compares by identity, so a record that is used in a field but not exported
      // through `tpl` fails here.
      if ('of' in field) expect(Object.values<Table>(tpl)).toContain(field.of());
    }
  }
});

/**
 * `of` goes first, so records show their title. Stored numbers show sign and bits: a negative
 * `min` with `size` 2 gives `int16`, and a plural kind adds `[]`.
 */
function kindOf(field: Field): string {
  const list = field.kind.endsWith('s') ? '[]' : '';
  if ('of' in field) return field.of().title + list;
  if ('stored' in field) return `${field.stored.min < 0 ? 'int' : 'uint'}${8 * field.stored.size}${list}`;
  return field.kind === 'texts' ? 'text[]' : field.kind;
}

test('every field has the slot that it is pinned to', () => {
  const slots = ({ fields }: Table) => Object.entries(fields).map(([name, field]) => `${name}:${kindOf(field)}`);
  const layouts = new Map(records.map(([name, record]) => [name, slots(record)]));
  expect(brokenPins(new URL('fixtures/slots.txt', import.meta.url), layouts)).toEqual([]);
});

test('every file can be opened without rows', () => {
  for (const root of Object.values<Table>(configFiles)) expect(open(root, build(root, {}))).toBeInstanceOf(root);
});

/*
 * Copies a reader into a plain object keyed by field name. `toRow` walks the declared fields, and
 * `read` picks by kind how each value is fetched through the record's accessors. Nested records go
 * back through `toRow`, so the result holds no readers of them.
 */
import type { Field } from './fields';
import type { Row, Table } from './table';

type Ask = (name: string, index?: number) => unknown;

/** A record copied out of its file, as the row that would write it. */
export function toRow<T extends Table>(of: T, record: InstanceType<T>): Row<T> {
  const accessors = record as Record<string, (index?: number) => unknown>;
  const ask: Ask = (name, index) => accessors[name]!(index);
  const values = Object.entries(of.fields).map(([name, field]) => [name, read(ask, name, field)] as const);
  // Only null is left out; a 0, a false or an empty list stays in the row.
  return Object.fromEntries(values.filter(([, value]) => value !== null)) as Row<T>;
}

function read(ask: Ask, name: string, field: Field): unknown {
  switch (field.kind) {
    case 'number':
    case 'bool':
    case 'text':
      return ask(name);
    case 'record':
      return nested(field.of(), ask(name));
    case 'numbers':
    case 'texts':
      return elements(ask, name);
    case 'records': {
      const of = field.of();
      return elements(ask, name).map(record => nested(of, record));
    }
  }
}

const elements = (ask: Ask, name: string): unknown[] =>
  Array.from({ length: ask(`${name}Length`) as number }, (_, i) => ask(name, i));

/**
 * A null record passes through unchanged: as a field it is then dropped, as a list element it
 * keeps its place.
 */
const nested = (of: Table, record: unknown) => record && toRow(of, record as object);

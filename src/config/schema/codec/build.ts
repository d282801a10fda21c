/*
 * Writes a plain row as a FlatBuffers file, guided by the table's description of its fields.
 * `writeRecord` and `writeValue` call each other down the row, so children are in the file before
 * whatever points to them, and their offsets travel back up. A value that does not fit its field
 * throws with the path that leads to it, such as `PillDict.items[1].drift`; nothing is rounded or
 * cut to size.
 */
import { Builder } from 'flatbuffers';
import type { Field, Stored } from './fields';
import type { Row, Table } from './table';

/** The bytes of a file with `row` as its root record. */
export function build<T extends Table>(root: T, row: Row<T>): Uint8Array<ArrayBuffer> {
  const builder = new Builder();
  builder.finish(writeRecord(builder, root, row, root.title));
  // The builder's array is a window on a larger working buffer; `slice` gives the caller a copy of
  // just the file.
  return builder.asUint8Array().slice();
}

/** Answers where the record lies. `path` leads to it, for whoever has to mend a value. */
function writeRecord(builder: Builder, table: Table, row: unknown, path: string): number {
  if (typeof row !== 'object' || row === null || Array.isArray(row)) refuse(row, `a ${table.title}`, path);
  const values = row as Record<string, unknown>;
  // A misspelt name would otherwise vanish without a trace, since the steps below go by the
  // table's fields only.
  const unknown = Object.keys(values).find(name => !Object.hasOwn(table.fields, name));
  if (unknown) throw new Error(`${path}: ${table.title} has no field ${unknown}, given ${show(values[unknown])}`);

  const fields = Object.entries(table.fields);
  // Nothing else may be written while a record is open: what it points to comes first.
  const written = fields.map(([name, field]) =>
    values[name] === undefined ? 0 : writeValue(builder, field, values[name], `${path}.${name}`),
  );
  // A field's slot is its place in `table.fields`, so putting a new one anywhere but at the end
  // shifts the slots of those after it.
  builder.startObject(fields.length);
  fields.forEach(([, field], slot) => {
    const value = written[slot]!;
    // A value equal to the default 0 is not stored, so a written 0 or false reads back just like a
    // field left out. The signed methods serve unsigned numbers too, as only the bits count: 50000
    // goes in as the bits of -15536, and `readUint16` gives 50000 again.
    if (field.kind === 'bool') builder.addFieldInt8(slot, value, 0);
    else if (field.kind !== 'number') builder.addFieldOffset(slot, value, 0);
    else if (field.stored.size === 1) builder.addFieldInt8(slot, value, 0);
    else if (field.stored.size === 2) builder.addFieldInt16(slot, value, 0);
    else builder.addFieldInt32(slot, value, 0);
  });
  return builder.endObject();
}

/** Answers what the record holds: the number itself, or where the value lies. */
function writeValue(builder: Builder, field: Field, value: unknown, path: string): number {
  switch (field.kind) {
    case 'number':
      return number(field.stored, value, path);
    case 'bool':
      return typeof value === 'boolean' ? Number(value) : refuse(value, 'true or false', path);
    case 'text':
      return writeText(builder, value, path);
    case 'record':
      return writeRecord(builder, field.of(), value, path);
    case 'numbers':
      return writeNumbers(builder, field.stored, list(value, path), path);
    case 'texts':
      return writeOffsets(
        builder,
        list(value, path).map((text, i) => writeText(builder, text, `${path}[${i}]`)),
      );
    case 'records': {
      const of = field.of();
      return writeOffsets(
        builder,
        list(value, path).map((row, i) => writeRecord(builder, of, row, `${path}[${i}]`)),
      );
    }
  }
}

/**
 * Equal texts in one file are stored once and share an offset, except for empty ones.
 */
function writeText(builder: Builder, value: unknown, path: string): number {
  if (typeof value !== 'string') return refuse(value, 'a text', path);
  // The library takes an empty text to share for a missing one.
  return value === '' ? builder.createString(value) : builder.createSharedString(value);
}

function writeNumbers(builder: Builder, stored: Stored, values: readonly unknown[], path: string): number {
  const numbers = values.map((value, i) => number(stored, value, `${path}[${i}]`));
  builder.startVector(stored.size, numbers.length, stored.size);
  // The builder fills its buffer from the back, so the last element goes in first.
  for (const value of numbers.reverse()) {
    if (stored.size === 1) builder.addInt8(value);
    else if (stored.size === 2) builder.addInt16(value);
    else builder.addInt32(value);
  }
  return builder.endVector();
}

function writeOffsets(builder: Builder, offsets: number[]): number {
  builder.startVector(4, offsets.length, 4);
  // This reverses the caller's array in place, so pass one that is not used afterwards.
  for (const offset of offsets.reverse()) builder.addOffset(offset);
  return builder.endVector();
}

function number({ min, max }: Stored, value: unknown, path: string): number {
  // The type is checked first, so "7" is refused rather than converted; NaN and 1.5 fail as not
  // whole.
  if (typeof value !== 'number' || !Number.isInteger(value) || value < min || value > max) {
    return refuse(value, `a whole number from ${min} to ${max}`, path);
  }
  return value;
}

const list = (value: unknown, path: string): readonly unknown[] =>
  Array.isArray(value) ? value : refuse(value, 'a list', path);

/**
 * `JSON.stringify` answers undefined for undefined itself and for functions; `String` then
 * supplies the wording.
 */
const show = (value: unknown): string => JSON.stringify(value) ?? String(value);

function refuse(value: unknown, wanted: string, path: string): never {
  throw new Error(`${path} must be ${wanted}, not ${show(value)}`);
}

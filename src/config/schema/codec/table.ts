import { ByteBuffer } from 'flatbuffers';
import { accessors } from './accessors';
import type { Field, ListField, View } from './fields';
import { InPlace } from './InPlace';
import { verify } from './verify';

/** Any kind of record. */
export interface Table {
  new (buffer: ByteBuffer, at: number): object;
  readonly title: string;
  readonly fields: Readonly<Record<string, Field>>;
}

/** A kind of record with its fields known, so that its readers answer them by name. */
export interface Declared<F> {
  new (buffer: ByteBuffer, at: number): Reader<F>;
  readonly title: string;
  readonly fields: F;
}

type Named<F, Kind> = { [K in keyof F]: F[K] extends Kind ? K : never }[keyof F] & string;

export type Reader<F> = { [K in keyof F]: F[K] extends Field ? NonNullable<F[K]['accessor']> : never } & {
  [K in Named<F, ListField> as `${K}Length`]: () => number;
} & { [K in Named<F, { kind: 'numbers' }> as `${K}Array`]: () => View | null };

/** A record as `content/` writes it: what is left out reads as its default. */
export type Row<T extends Table> = {
  [K in keyof T['fields']]?: NonNullable<T['fields'][K]['value']>;
};

/**
 * `class ItemTpl extends table('ItemTpl', { … }) {}` declares a record and the type of its readers in one:
 * `item.icon()`, `item.rewards(i)`, `item.rewardsLength()`, `item.idsArray()`.
 */
export function table<F extends Table['fields']>(title: string, fields: F): Declared<F> {
  class Reading extends InPlace {
    static readonly title = title;
    static readonly fields = fields;
  }
  Object.entries(fields).forEach(([name, field], slot) => {
    Object.assign(Reading.prototype, accessors(name, field, slot));
  });
  return Reading as unknown as Declared<F>;
}

/** The reader of a file's root record. The bytes are read where they lie, for as long as anybody holds a reader. */
export function open<T extends Table>(root: T, bytes: Uint8Array): InstanceType<T> {
  verify(root, bytes);
  // A view over a whole list needs its numbers aligned.
  const buffer = new ByteBuffer(bytes.byteOffset % 4 === 0 ? bytes : bytes.slice());
  return new root(buffer, buffer.readInt32(0)) as InstanceType<T>;
}

/** A vtable without entries, then a record that points to it. */
const nothing = new ByteBuffer(new Uint8Array([4, 0, 4, 0, 4, 0, 0, 0]));

/** A record that answers every field with its default. */
export const emptyRow = <T extends Table>(of: T) => new of(nothing, 4) as InstanceType<T>;

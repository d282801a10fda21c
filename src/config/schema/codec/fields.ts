import type { ByteBuffer, Encoding } from 'flatbuffers';
import type { Seconds } from '#core/time/units';
import type { TextId } from './TextId';
import type { Row, Table } from './table';

/** Types for the compiler only, no field has these properties: what a reader returns, and what a written row holds. */
interface Typed<Accessor, Value> {
  readonly accessor?: Accessor;
  readonly value?: Value;
}

export type View = ArrayLike<number> & Iterable<number>;

/** How a number lies in the file. */
export interface Stored {
  readonly size: number;
  readonly min: number;
  readonly max: number;
  readonly View: new (bytes: ArrayBufferLike, at: number, length: number) => View;
  read(buffer: ByteBuffer, at: number): number;
}

export interface NumberField<T = number, Value = T> extends Typed<() => T, Value> {
  readonly kind: 'number';
  readonly stored: Stored;
}
export interface TextIdField extends NumberField<TextId, number> {
  readonly isText: true;
}
export type SecondsField = NumberField<Seconds, number>;
export interface BoolField extends Typed<() => boolean, boolean> {
  readonly kind: 'bool';
}
export interface TextField extends Typed<TextAccessor, string> {
  readonly kind: 'text';
}
export interface RecordField<T extends Table = Table> extends Typed<RecordAccessor<InstanceType<T>>, Row<T>> {
  readonly kind: 'record';
  readonly of: () => T;
}
export interface NumbersField<T = number> extends Typed<(index: number) => T, readonly T[]> {
  readonly kind: 'numbers';
  readonly stored: Stored;
}
export interface TextsField extends Typed<TextsAccessor, readonly string[]> {
  readonly kind: 'texts';
}
export interface RecordsField<T extends Table = Table>
  extends Typed<RecordsAccessor<InstanceType<T>>, readonly Row<T>[]> {
  readonly kind: 'records';
  readonly of: () => T;
}
export type ListField = NumbersField | TextsField | RecordsField;
export type Field = NumberField | TextIdField | SecondsField | BoolField | TextField | RecordField | ListField;

/** A missing text is null. Asked for its bytes, the text comes as it lies in the file. */
interface TextAccessor {
  (): string | null;
  (encoding: Encoding.UTF8_BYTES): Uint8Array | null;
}
interface TextsAccessor {
  (index: number): string | null;
  (index: number, encoding: Encoding.UTF8_BYTES): Uint8Array | null;
}
/** Given a reader, binds that one to the record instead of making another. */
type RecordAccessor<R> = (into?: R) => R | null;
type RecordsAccessor<R> = (index: number, into?: R) => R | null;

const number = <T = number>(stored: Stored): NumberField<T> => ({ kind: 'number', stored });

const stored = (
  View: Stored['View'] & { readonly BYTES_PER_ELEMENT: number },
  min: number,
  read: Stored['read'],
): Stored => {
  const size = View.BYTES_PER_ELEMENT;
  return { size, min, max: min + 2 ** (8 * size) - 1, View, read };
};
const storedInt8 = stored(Int8Array, -(2 ** 7), (buffer, at) => buffer.readInt8(at));
const storedUint8 = stored(Uint8Array, 0, (buffer, at) => buffer.readUint8(at));
const storedInt16 = stored(Int16Array, -(2 ** 15), (buffer, at) => buffer.readInt16(at));
const storedUint16 = stored(Uint16Array, 0, (buffer, at) => buffer.readUint16(at));
const storedInt32 = stored(Int32Array, -(2 ** 31), (buffer, at) => buffer.readInt32(at));
const storedUint32 = stored(Uint32Array, 0, (buffer, at) => buffer.readUint32(at));

export const uint8 = number(storedUint8);
export const int16 = number(storedInt16);
export const uint16 = number(storedUint16);
export const int32 = number(storedInt32);
export const uint32 = number(storedUint32);
export const bool: BoolField = { kind: 'bool' };
export const text: TextField = { kind: 'text' };
/** A text that the files hold as a number: rows write it out, and `LocaleDesc` shows it. */
export const textId: TextIdField = { kind: 'number', stored: storedUint32, isText: true };
export const textId16: TextIdField = { kind: 'number', stored: storedUint16, isText: true };
/** A length of time; `inMilliseconds` makes it countable. */
export const seconds: SecondsField = { kind: 'number', stored: storedUint32 };

/** An enumeration keeps one width wherever it types a field; a number that no member names is read as it stands. */
export const enum8 = <E extends number>() => number<E>(storedInt8);
export const enum16 = <E extends number>() => number<E>(storedInt16);
export const enumU8 = <E extends number>() => number<E>(storedUint8);
export const enumU16 = <E extends number>() => number<E>(storedUint16);
export const enumU32 = <E extends number>() => number<E>(storedUint32);

export function list<T>(of: NumberField<T>): NumbersField<T>;
export function list(of: TextField): TextsField;
export function list(of: NumberField | TextField): NumbersField | TextsField;
export function list(of: NumberField | TextField): NumbersField | TextsField {
  return of.kind === 'text' ? { kind: 'texts' } : { kind: 'numbers', stored: of.stored };
}

/** Records are named by a function, so that they may stand in any order. */
export const rec = <T extends Table>(of: () => T): RecordField<T> => ({ kind: 'record', of });
export const listOf = <T extends Table>(of: () => T): RecordsField<T> => ({ kind: 'records', of });

/*
 * Turns the description of one field into the methods that read it straight from the file's bytes.
 * Each method looks its field up anew through the `_buffer` and `_at` of the reader it is called
 * on, so nothing is cached and a reader can be moved to another record. `find` and `findElement`
 * answer 0 for what is absent, and the methods turn that into a default: 0, false or null.
 */
import type { ByteBuffer, Encoding } from 'flatbuffers';
import type { Field, Stored } from './fields';
import type { InPlace } from './InPlace';
import type { Table } from './table';

type Accessors = Record<string, (this: InPlace, ...given: never[]) => unknown>;

/**
 * The methods with which a reader returns a field: `rewards`, and for lists also `rewardsLength` and `rewardsArray`.
 */
export function accessors(name: string, field: Field, slot: number): Accessors {
  // A record's table of field offsets begins with two 16-bit sizes, so slot 0 has its entry at
  // byte 4 and slot 3 at byte 10.
  const entry = 4 + 2 * slot;
  switch (field.kind) {
    case 'number':
      return { [name]: number(entry, field.stored) };
    case 'bool':
      return { [name]: bool(entry) };
    case 'text':
      return { [name]: text(entry) };
    case 'record':
      return { [name]: record(entry, field.of) };
    case 'numbers':
      // Only numbers get a method for the whole list: texts and records are stored as offsets,
      // which a typed array could not follow.
      return {
        [name]: numbers(entry, field.stored),
        ...length(name, entry),
        [`${name}Array`]: view(entry, field.stored),
      };
    case 'texts':
      return { [name]: texts(entry), ...length(name, entry) };
    case 'records':
      return { [name]: records(entry, field.of), ...length(name, entry) };
  }
}

/** Where the field lies, 0 when the record lacks it. */
function find({ _buffer, _at }: InPlace, entry: number): number {
  // The lookup also gives 0 when the record's table of offsets is too short for this entry, as in
  // a file written before the field was added.
  const offset = _buffer.__offset(_at, entry);
  return offset === 0 ? 0 : _at + offset;
}

/** Where element `index` of a list lies, 0 when the list has none. */
function findElement(row: InPlace, entry: number, index: number, size: number): number {
  const at = find(row, entry);
  // A list starts with its length, and `__vector` gives the place just after that. Without the
  // bounds check an index equal to the length would read whatever bytes come next.
  return at !== 0 && index >= 0 && index < row._buffer.__vector_len(at) ? row._buffer.__vector(at) + index * size : 0;
}

/**
 * Given `into`, it changes that reader in place, so whoever still holds it sees the new record.
 */
function bind(of: () => Table, buffer: ByteBuffer, at: number, into?: InPlace) {
  if (!into) return new (of())(buffer, at);
  into._buffer = buffer;
  into._at = at;
  return into;
}

function number(entry: number, { read }: Stored) {
  return function (this: InPlace) {
    const at = find(this, entry);
    return at === 0 ? 0 : read(this._buffer, at);
  };
}

function bool(entry: number) {
  return function (this: InPlace) {
    const at = find(this, entry);
    return at !== 0 && this._buffer.readUint8(at) !== 0;
  };
}

function text(entry: number) {
  return function (this: InPlace, encoding?: Encoding) {
    const at = find(this, entry);
    return at === 0 ? null : this._buffer.__string(at, encoding);
  };
}

function record(entry: number, of: () => Table) {
  return function (this: InPlace, into?: InPlace) {
    const at = find(this, entry);
    return at === 0 ? null : bind(of, this._buffer, this._buffer.__indirect(at), into);
  };
}

function length(name: string, entry: number): Accessors {
  return {
    [`${name}Length`](this: InPlace) {
      const at = find(this, entry);
      return at === 0 ? 0 : this._buffer.__vector_len(at);
    },
  };
}

function numbers(entry: number, { read, size }: Stored) {
  return function (this: InPlace, index: number) {
    const at = findElement(this, entry, index, size);
    return at === 0 ? 0 : read(this._buffer, at);
  };
}

function view(entry: number, { View }: Stored) {
  return function (this: InPlace) {
    const at = find(this, entry);
    if (at === 0) return null;
    const bytes = this._buffer.bytes();
    // A view on the file's own memory, not a copy. Its start must be a multiple of the element
    // size, or the constructor throws a RangeError; `byteOffset` counts when the file begins
    // partway into its buffer.
    return new View(bytes.buffer, bytes.byteOffset + this._buffer.__vector(at), this._buffer.__vector_len(at));
  };
}

function texts(entry: number) {
  return function (this: InPlace, index: number, encoding?: Encoding) {
    const at = findElement(this, entry, index, 4);
    return at === 0 ? null : this._buffer.__string(at, encoding);
  };
}

function records(entry: number, of: () => Table) {
  return function (this: InPlace, index: number, into?: InPlace) {
    const at = findElement(this, entry, index, 4);
    return at === 0 ? null : bind(of, this._buffer, this._buffer.__indirect(at), into);
  };
}

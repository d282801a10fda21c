/*
 * Builds on `table` to describe a record of two parallel lists; keys are uint32 unless another
 * field is given, and the overloads tell the compiler whether a key reads as a number or a text.
 */
import {
  list,
  listOf,
  type NumberField,
  type NumbersField,
  type RecordsField,
  type TextField,
  type TextsField,
  uint32,
} from './fields';
import { type Declared, type Table, table } from './table';

/** The root of most files: `keys[i]` is the key of `items[i]`. */
export function dict<T extends Table>(
  title: string,
  of: () => T,
  key?: NumberField,
): Declared<{ keys: NumbersField; items: RecordsField<T> }>;
export function dict<T extends Table>(
  title: string,
  of: () => T,
  key: TextField,
): Declared<{ keys: TextsField; items: RecordsField<T> }>;
export function dict(title: string, of: () => Table, key: NumberField | TextField = uint32) {
  return table(title, { keys: list(key), items: listOf(of) });
}

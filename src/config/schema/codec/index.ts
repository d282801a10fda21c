export { build } from './build';
export { dict } from './dict';
export {
  bool,
  enum8,
  enum16,
  enumU8,
  enumU16,
  enumU32,
  int16,
  int32,
  list,
  listOf,
  rec,
  seconds,
  text,
  textId,
  textId16,
  uint8,
  uint16,
  uint32,
} from './fields';
export type { TextId } from './TextId';
export { emptyRow, open, type Row, type Table, table } from './table';
export { toRow } from './toRow';

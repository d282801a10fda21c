import { int32, list, listOf, table, text } from './codec';

/** Its name is the key; whoever reads it takes the number or the text. */
export class ConstantTpl extends table('ConstantTpl', {
  value: int32,
  values: text,
}) {}

export class ConstantDict extends table('ConstantDict', {
  keys: list(text),
  values: listOf(() => ConstantTpl),
}) {}

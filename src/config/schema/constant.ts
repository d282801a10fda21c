import { int32, list, listOf, table, text } from './codec';

/** A setting of the game, found by its name. It holds a number or a text. */
export class ConstantTpl extends table('ConstantTpl', {
  value: int32,
  values: text,
}) {}

export class ConstantDict extends table('ConstantDict', {
  keys: list(text),
  values: listOf(() => ConstantTpl),
}) {}

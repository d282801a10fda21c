import type { ELangType } from '#enums';
import { dict, enum8, list, listOf, table, text, uint32 } from './codec';

/** Interface texts of one language by their keys. */
export class UILangDict extends table('UILangDict', {
  lang: enum8<ELangType>(),
  keys: list(text),
  values: list(text),
}) {}

/** Names and descriptions of one language by their ids. */
export class DesDict extends table('DesDict', {
  keys: list(uint32),
  values: list(text),
}) {}

/** The text of a help window. */
export class RuleTpl extends table('RuleTpl', {
  id: text,
  /** Picture before each paragraph. */
  tipIcon: text,
  iconOffsetY: uint32,
  lineHeight: uint32,
  fontSize: uint32,
  fontName: text,
  ruleInfo: listOf(() => RuleInfo),
}) {}

export class RuleInfo extends table('RuleInfo', {
  /** Hexadecimal; "0" makes the paragraph a heading. */
  color: text,
  /** Description id or text key. */
  describe: text,
}) {}

export class RuleDict extends dict('RuleDict', () => RuleTpl, text) {}

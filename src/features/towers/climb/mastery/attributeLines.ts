import type { tpl } from '#config/schema';
import { AttrInfo } from '#config/values';
import { attributesOf } from '../rules';

/** "攻击+3%", one for each attribute of a level or a talent. */
export const attributeLines = (row: tpl.ClimbAttrTpl, between: string): string[] =>
  attributesOf(row)
    .map(([id, value]) => new AttrInfo(id, value))
    .map(({ name, valueStr }) => `${name}${between}${valueStr}`);

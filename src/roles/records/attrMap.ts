import { AttrInfo } from '#config/values';
import type { EAttributeType } from '#enums';
import type { Amount, Sums } from '../rules/sums';

/** Attributes as screens take them: each can name and print itself. */
export type AttrMap = Map<EAttributeType, AttrInfo>;
export type ReadonlyAttrMap = ReadonlyMap<EAttributeType, AttrInfo>;

export const toAttrMap = (sums: Sums): AttrMap =>
  new Map(Array.from(sums, ([id, value]) => [id, new AttrInfo(id, value)]));

export const toSums = (map: ReadonlyAttrMap): Sums =>
  new Map(Array.from(map, ([id, { value }]): Amount => [id, value]));

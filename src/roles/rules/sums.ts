import type { tpl } from '#config/schema';
import type { EAttributeType } from '#enums';

/** So much of an attribute; rates count in 1/10000. */
export type Amount = readonly [id: EAttributeType, value: number];

/** Attributes by their ids, in the order in which they were first met. */
export type Sums = ReadonlyMap<EAttributeType, number>;

/** The whole, where rates and factors are whole numbers. */
export const WHOLE = 10_000;

export const amountsOf = (listed: readonly tpl.AttributeInfo[]): Amount[] => listed.map(one => [one.id(), one.value()]);

export function sumOf(...lists: readonly Iterable<Amount>[]): Sums {
  const sums = new Map<EAttributeType, number>();
  for (const list of lists) {
    for (const [id, value] of list) sums.set(id, (sums.get(id) ?? 0) + value);
  }
  return sums;
}

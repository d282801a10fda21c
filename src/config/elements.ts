/** The names of a record's lists. */
type Lists<R> = { [K in keyof R & string]: `${K}Length` extends keyof R ? K : never }[keyof R & string];
type Element<F> = F extends (index: number) => string | null
  ? string
  : F extends (index: number) => infer E
    ? NonNullable<E>
    : never;

/** A list of a row as an array: `elements(row, 'rewards')`. A missing row has none. */
export function elements<R extends object, K extends Lists<R>>(row: R | null | undefined, list: K): Element<R[K]>[] {
  if (!row) return [];
  const read = row as Record<string, (index?: number) => unknown>;
  return Array.from({ length: read[`${list}Length`]() as number }, (_, i) => read[list](i) as Element<R[K]>);
}

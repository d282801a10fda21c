/** Lists by what `of` says of their values, in the order in which each group is first met. */
export function groupBy<T, K>(values: Iterable<T>, of: (value: T) => K): Map<K, T[]> {
  const groups = new Map<K, T[]>();
  for (const value of values) {
    const key = of(value);
    const group = groups.get(key);
    if (group) group.push(value);
    else groups.set(key, [value]);
  }
  return groups;
}

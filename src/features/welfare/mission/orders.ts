import { WealType } from '#enums';

/** Of each chain only the entry that comes first. Chain 0 is none: all of those stay. */
export const firstOfEachChain = <T>(list: readonly T[], chainOf: (entry: T) => number): T[] =>
  list.filter(entry => chainOf(entry) === 0 || entry === list.find(other => chainOf(other) === chainOf(entry)));

/** Of each group, whose tasks stand together, the first that is not claimed, or else the last. */
export function currentOfEachGroup<T extends { readonly status: WealType }>(
  tasks: readonly T[],
  groupOf: (task: T) => number,
): T[] {
  const current = new Map<number, T>();
  for (const [index, task] of tasks.entries()) {
    const group = groupOf(task);
    const isLast = index + 1 === tasks.length || groupOf(tasks[index + 1]) !== group;
    if (!current.has(group) && (isLast || task.status !== WealType.HAS_ACQUIRE)) current.set(group, task);
  }
  return [...current.values()];
}

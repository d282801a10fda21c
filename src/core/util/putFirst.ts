/** The list with those that pass a test in front; otherwise the order stays. */
export const putFirst = <T>(list: readonly T[], isFirst: (entry: T) => boolean): T[] => [
  ...list.filter(isFirst),
  ...list.filter(entry => !isFirst(entry)),
];

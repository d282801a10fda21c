const randomIndex = (length: number) => Math.floor(Math.random() * length);

export const ArrayUtil = {
  noRepeated: <T>(list: readonly T[]): T[] => [...new Set(list)],

  /** Shuffles in place; every order is equally likely. */
  fisherYatesShuffle<T>(list: T[]): T[] {
    for (let i = list.length - 1; i > 0; i--) {
      const j = randomIndex(i + 1);
      [list[i], list[j]] = [list[j], list[i]];
    }
    return list;
  },

  /** A copy in a loosely mixed order. */
  confound: <T>(list: readonly T[]): T[] => list.toSorted(() => Math.random() - 0.5),

  /** Removes the first such value, in place. */
  removeItem<T>(list: T[], value: T): void {
    const index = list.indexOf(value);
    if (index >= 0) list.splice(index, 1);
  },

  combineArrays: <T>(first: readonly T[], second: readonly T[]): T[] => [...first, ...second],

  getRandomValueInArray: <T>(list: readonly T[]): T | undefined => list[randomIndex(list.length)],
};

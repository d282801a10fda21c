import { mersenne } from 'pure-rand/generator/mersenne';
import type { RandomGenerator } from 'pure-rand/types/RandomGenerator';

/** The one source of chance in a battle. */
export class TwisterUtils {
  private readonly twister: RandomGenerator;

  constructor(seed: number) {
    this.twister = mersenne(seed);
  }

  /** A real number from 0 up to, but not including, 1. */
  getRandom(): number {
    return (this.twister.next() >>> 0) / 4294967296;
  }

  /** `count` different elements in the order in which they were drawn. */
  getRandomArrayElements<T>(list: readonly T[], count: number): T[] {
    const rest = [...list];
    const picked: T[] = [];
    while (picked.length < count && rest.length > 0)
      picked.push(...rest.splice(Math.floor(this.getRandom() * rest.length), 1));
    return picked;
  }
}

import { uniformFloat64 } from 'pure-rand/distribution/uniformFloat64';
import { xoroshiro128plus } from 'pure-rand/generator/xoroshiro128plus';
import type { RandomGenerator } from 'pure-rand/types/RandomGenerator';
import { digest } from '../fights/digest';

/** Seeds that are alike begin with throws that are alike. */
const WARM_UP_THROWS = 8;

/** Random numbers that are always the same for the same arguments: `new Dice(server.seed, 'names', realm.id)`. */
export class Dice {
  private readonly generator: RandomGenerator;

  constructor(...about: readonly (string | number)[]) {
    this.generator = xoroshiro128plus(digest(about));
    for (let i = 0; i < WARM_UP_THROWS; i++) this.generator.next();
  }

  /** A real number from `low` up to, but not including, `high`. */
  between(low: number, high: number): number {
    return low + (high - low) * uniformFloat64(this.generator);
  }

  /** A whole number; both ends may come. */
  whole(low: number, high: number): number {
    return Math.floor(this.between(low, high + 1));
  }

  /** One entry of a list that has some. */
  pick<T>(list: readonly T[]): T {
    return list[this.whole(0, list.length - 1)];
  }

  /** In an order of chance. A `lead` of 1 puts an entry before all that have none. */
  shuffled<T>(list: readonly T[], lead: (entry: T) => number = () => 0): T[] {
    return list
      .map(entry => ({ entry, luck: this.between(0, 1) + lead(entry) }))
      .sort((a, b) => b.luck - a.luck)
      .map(({ entry }) => entry);
  }
}

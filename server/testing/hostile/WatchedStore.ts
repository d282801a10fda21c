import { Store } from '../../frame/Store';
import { numbersIn } from './values';

/** Looks at what work leaves behind before JSON turns a NaN into null. */
export class WatchedStore extends Store {
  /** Keys that were saved with something that is no number. */
  readonly spoiled = new Set<string>();
  private readonly met = new Map<string, unknown>();

  override get<T extends NonNullable<unknown>>(key: string, first: () => T): T {
    const value = super.get(key, first);
    this.met.set(key, value);
    return value;
  }

  override transact<T>(work: () => T): T {
    this.met.clear();
    const result = super.transact(work);
    for (const [key, value] of this.met) {
      if ([...numbersIn(value)].some(([, number]) => !Number.isFinite(number))) this.spoiled.add(key);
    }
    return result;
  }
}

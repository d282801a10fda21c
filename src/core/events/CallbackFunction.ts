/**
 * Calls listeners with the values given to invoke; a change replaces a target's list instead of
 * altering it, so an invoke under way still calls the listeners it began with.
 */
type Callback<Values extends unknown[]> = (...values: Values) => unknown;

/** Listeners by their target: targets in the order of their first listener, the listeners of each from the last one. */
export class CallbackFunction<Values extends unknown[] = []> {
  private readonly listeners = new Map<object, Callback<Values>[]>();

  addListener(callback: Callback<Values>, target: object = this): void {
    if (!this.hasListener(callback, target)) this.listeners.set(target, [...this.of(target), callback]);
  }

  hasListener(callback: Callback<Values>, target: object = this): boolean {
    return this.of(target).includes(callback);
  }

  removeListener(callback: Callback<Values>, target: object = this): void {
    if (!this.hasListener(callback, target)) return;
    const rest = this.of(target).filter(other => other !== callback);
    // A target without listeners loses its entry, so if it listens again later, its turn comes
    // last.
    if (rest.length > 0) this.listeners.set(target, rest);
    else this.listeners.delete(target);
  }

  invoke(...values: Values): void {
    for (const [target, callbacks] of [...this.listeners]) {
      // Listeners added without a target are filed under this object, but run without a receiver.
      const receiver = target === this ? undefined : target;
      for (const callback of callbacks.toReversed()) callback.apply(receiver, values);
    }
  }

  clear(): void {
    this.listeners.clear();
  }

  private of(target: object): readonly Callback<Values>[] {
    return this.listeners.get(target) ?? [];
  }
}

interface Listener {
  readonly callback: (...values: never[]) => unknown;
  readonly target: object | undefined;
  readonly capture: boolean;
}

/** Listeners by name, typed by a map from name to the values passed. */
export class Emitter<Events> {
  private listeners?: Map<keyof Events, readonly Listener[]>;

  on<K extends keyof Events>(name: K, callback: (value: Events[K]) => unknown, target?: object, capture = false): void {
    this.listeners ??= new Map();
    const list = this.listeners.get(name) ?? [];
    if (list.some(one => one.callback === callback && one.target === target && one.capture === capture)) return;
    this.listeners.set(name, [...list, { callback, target, capture }]);
  }

  off<K extends keyof Events>(name: K, callback: (value: Events[K]) => unknown, target?: object, capture = false) {
    const list = this.listeners?.get(name);
    if (!list) return;
    const rest = list.filter(one => one.callback !== callback || one.target !== target || one.capture !== capture);
    if (rest.length > 0) this.listeners!.set(name, rest);
    else this.listeners!.delete(name);
  }

  /** Removes every listener of a target, or all of them. */
  offTarget(target?: object): void {
    if (!this.listeners) return;
    for (const [name, list] of this.listeners) {
      const rest = target ? list.filter(one => one.target !== target) : [];
      if (rest.length > 0) this.listeners.set(name, rest);
      else this.listeners.delete(name);
    }
  }

  /** Whether an event has a listener; with `capture`, whether it has one in that phase. */
  hasListener(name: keyof Events, capture?: boolean): boolean {
    const list = this.listeners?.get(name);
    return list !== undefined && (capture === undefined || list.some(one => one.capture === capture));
  }

  get listenerCount(): number {
    let count = 0;
    for (const list of this.listeners?.values() ?? []) count += list.length;
    return count;
  }

  emit<K extends keyof Events>(name: K, value: Events[K], capture = false): void {
    const list = this.listeners?.get(name);
    if (!list) return;
    for (const one of list) {
      // A listener before may have detached this one.
      if (one.capture !== capture || !this.listeners!.get(name)?.includes(one)) continue;
      if ((one.target as { isValid?: boolean } | undefined)?.isValid === false) continue;
      try {
        (one.callback as (value: Events[K]) => unknown).call(one.target, value);
      } catch (error) {
        console.error(`A listener of "${String(name)}" on ${this.describe()} failed:`, error);
      }
    }
  }

  /** What log lines call this object. */
  protected describe(): string {
    return this.constructor.name;
  }
}

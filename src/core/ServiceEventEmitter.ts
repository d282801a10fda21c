type Callback<Values extends unknown[]> = (...values: Values) => unknown;

interface Listener {
  readonly callback: Callback<never>;
  readonly once: boolean;
}

/** Listeners by event name, called from the last registered to the first. One that throws ends the emission. */
export class ServiceEventEmitter<Events extends Record<keyof Events, unknown[]> = Record<string, unknown[]>> {
  private readonly listeners = new Map<keyof Events, readonly Listener[]>();

  on<Name extends keyof Events>(name: Name, callback: Callback<Events[Name]>, once = false): this {
    this.listeners.set(name, [...this.listenersOf(name), { callback, once }]);
    return this;
  }

  /** The listener is removed after its first call. */
  once<Name extends keyof Events>(name: Name, callback: Callback<Events[Name]>): this {
    return this.on(name, callback, true);
  }

  emit<Name extends keyof Events>(name: Name, ...values: Events[Name]): void {
    for (const listener of this.listenersOf(name).toReversed()) {
      if (!this.listenersOf(name).includes(listener)) continue;
      listener.callback(...(values as never));
      if (listener.once) this.keep(name, other => other !== listener);
    }
  }

  off<Name extends keyof Events>(name: Name, callback: Callback<Events[Name]>): void {
    this.keep(name, listener => listener.callback !== callback);
  }

  removeAllListeners(name?: keyof Events): void {
    if (name === undefined) this.listeners.clear();
    else this.listeners.delete(name);
  }

  private listenersOf(name: keyof Events): readonly Listener[] {
    return this.listeners.get(name) ?? [];
  }

  /** Lists are replaced, never changed, so that an emission goes on over the one it began with. */
  private keep(name: keyof Events, test: (listener: Listener) => boolean): void {
    this.listeners.set(name, this.listenersOf(name).filter(test));
  }
}

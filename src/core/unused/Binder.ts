import { type WatchListener, type WatchTarget, watchProperty } from './Watcher';

/** A function of the value, or the name of another property of the source to copy in its place. */
type Transform<S, K extends keyof S> = ((value: S[K]) => unknown) | keyof S;

/** Copies a property of the source into one of the target, now and after every change. */
export function bind<T extends WatchTarget, S extends object, K extends keyof S>(
  target: T,
  key: keyof T,
  source: S,
  sourceKey: K,
  transform?: Transform<S, K>,
): WatchListener<S[K]> | undefined {
  const copy = (value: S[K]) => {
    const result = typeof transform === 'function' ? transform(value) : transform ? source[transform] : value;
    target[key] = result as T[keyof T];
  };
  copy(source[sourceKey]);
  return watchProperty(source, sourceKey, copy, target);
}

/** Bindings that end together. */
export class Binder {
  private listeners: WatchListener[] = [];

  create<T extends WatchTarget, S extends object, K extends keyof S>(
    target: T,
    key: keyof T,
    source: S,
    sourceKey: K,
    transform?: Transform<S, K>,
  ): this {
    return this.keep(bind(target, key, source, sourceKey, transform));
  }

  watch<O extends object, K extends keyof O>(
    object: O,
    key: K,
    callback: (value: O[K]) => unknown,
    target: WatchTarget,
  ): this {
    return this.keep(watchProperty(object, key, callback, target));
  }

  clear(): void {
    for (const listener of this.listeners) listener.enable = false;
    this.listeners = [];
  }

  private keep(listener: WatchListener | undefined): this {
    if (listener) this.listeners.push(listener);
    return this;
  }
}

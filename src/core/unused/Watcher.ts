import { engine, type Timer } from '#engine';
import { onePerEngine } from '../util/onePer';

/** Engine objects lose their listeners when they are destroyed. */
export type WatchTarget = object & { readonly isValid?: boolean };

export interface WatchListener<T = never> {
  readonly callback: (value: T) => unknown;
  readonly callbackTarget: WatchTarget;
  /** Set to false, it is never called again. */
  enable: boolean;
}

const isGone = ({ enable, callbackTarget }: WatchListener) => !enable || callbackTarget.isValid === false;

/** The listeners of one property or array, called from the last added to the first. */
class Observer {
  private listeners: readonly WatchListener[] = [];

  add<T>(callback: (value: T) => unknown, callbackTarget: WatchTarget): WatchListener<T> {
    const listener: WatchListener<T> = { callback, callbackTarget, enable: true };
    this.listeners = [...this.listeners, listener];
    checker().take(this);
    return listener;
  }

  /** The value is of the type that the listeners were added for. */
  emit(value: unknown): void {
    for (const listener of this.listeners.toReversed()) {
      if (!isGone(listener)) listener.callback.call(listener.callbackTarget, value as never);
    }
    this.sweep();
  }

  /** Forgets listeners that are gone; answers whether any is left. */
  sweep(): boolean {
    if (this.listeners.some(isGone)) this.listeners = this.listeners.filter(listener => !isGone(listener));
    return this.listeners.length > 0;
  }
}

/** Lets go of destroyed listeners, also where nothing changes any more. */
class Checker {
  private static readonly PERIOD = 0.01;
  private readonly observers = new Set<Observer>();
  private timer: Timer | undefined;

  take(observer: Observer): void {
    this.observers.add(observer);
    if (!this.timer?.isRunning) this.timer = engine.clock.every(Checker.PERIOD, () => this.check());
  }

  private check(): void {
    for (const observer of this.observers) if (!observer.sweep()) this.observers.delete(observer);
    if (this.observers.size === 0) this.timer?.stop();
  }
}

const checker = onePerEngine(() => new Checker());
const ofProperties = new WeakMap<object, Map<PropertyKey, Observer>>();
const ofArrays = new WeakMap<readonly unknown[], Observer>();
const CHANGES = ['push', 'pop', 'shift', 'unshift', 'splice', 'sort', 'reverse'] as const;

function observeProperty(object: object, key: PropertyKey): Observer {
  const observer = new Observer();
  let stored: unknown = Reflect.get(object, key);
  Object.defineProperty(object, key, {
    get: () => stored,
    set: (value: unknown) => {
      if (stored === value) return;
      stored = value;
      observer.emit(value);
    },
  });
  return observer;
}

function observeArray(array: unknown[]): Observer {
  const observer = new Observer();
  for (const name of CHANGES) {
    const change = array[name] as (...values: unknown[]) => unknown;
    const value = (...values: unknown[]) => {
      const result = change.apply(array, values);
      observer.emit(array);
      return result;
    };
    Object.defineProperty(array, name, { value, configurable: true });
  }
  return observer;
}

/** Calls back with every new value of a property that the object holds itself. */
export function watchProperty<O extends object, K extends keyof O>(
  object: O,
  key: K,
  callback: (value: O[K]) => unknown,
  target: WatchTarget,
): WatchListener<O[K]> | undefined {
  if (!Object.hasOwn(object, key)) {
    console.warn(`cat not watch key:${String(key)}`);
    return undefined;
  }
  let observers = ofProperties.get(object);
  if (!observers) ofProperties.set(object, (observers = new Map()));
  let observer = observers.get(key);
  if (!observer) observers.set(key, (observer = observeProperty(object, key)));
  return observer.add(callback, target);
}

/** Calls back with the array after each change that one of its own methods makes. */
export function watchArray<T>(array: T[], callback: (array: T[]) => unknown, target: WatchTarget): WatchListener<T[]> {
  let observer = ofArrays.get(array);
  if (!observer) ofArrays.set(array, (observer = observeArray(array)));
  return observer.add(callback, target);
}

/** Stores an element and tells the array's listeners. */
export function obArraySet<T>(array: T[], index: number, value: T): void {
  if (array[index] === value) return;
  array[index] = value;
  ofArrays.get(array)?.emit(array);
}

export function obArrayClear<T>(array: T[]): void {
  if (array.length === 0) return;
  array.length = 0;
  ofArrays.get(array)?.emit(array);
}

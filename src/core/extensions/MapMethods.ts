import { addMethods } from './addMethods';

declare global {
  interface Map<K, V> {
    keyArray(): K[];
    valueArray(): V[];
  }
  interface ReadonlyMap<K, V> {
    keyArray(): K[];
    valueArray(): V[];
  }
}

const methods = {
  keyArray<K>(this: ReadonlyMap<K, unknown>): K[] {
    return [...this.keys()];
  },
  valueArray<V>(this: ReadonlyMap<unknown, V>): V[] {
    return [...this.values()];
  },
};

addMethods(Map.prototype, methods);

import { engine } from '#engine';

function read<T>(key: string, parse: (text: string) => T | undefined): T | undefined {
  const text = engine.platform.storage.get(key);
  return text === undefined ? undefined : parse(text);
}

const write = (key: string, text: string) => engine.platform.storage.set(key, text);

function parseJson(text: string): unknown {
  try {
    return JSON.parse(text) ?? undefined;
  } catch {
    return undefined;
  }
}

/** Small values that the device keeps between runs. A text that does not read as the asked type counts as absent. */
export const UserDefault = {
  getBooleanForKey(key: string, fallback = false): boolean {
    return read(key, text => (text === 'true' || text === 'false' ? text === 'true' : undefined)) ?? fallback;
  },
  setBooleanForKey(key: string, value: boolean): void {
    write(key, String(value));
  },

  getNumberForKey(key: string, fallback = 0): number {
    return read(key, text => (text.trim() && Number.isFinite(Number(text)) ? Number(text) : undefined)) ?? fallback;
  },
  setNumberForKey(key: string, value: number): void {
    write(key, String(value));
  },

  getStringForKey(key: string, fallback = ''): string {
    return read(key, text => text) ?? fallback;
  },
  setStringForKey(key: string, value: string): void {
    write(key, value);
  },

  /** A fresh copy on every call. */
  getObjectForKey,
  setObjectForKey(key: string, value: object): void {
    write(key, JSON.stringify(value));
  },

  remove(key: string): void {
    engine.platform.storage.remove(key);
  },
};

function getObjectForKey<T extends object>(key: string): T | undefined;
function getObjectForKey<T extends object>(key: string, fallback: T): T;
function getObjectForKey<T extends object>(key: string, fallback?: T): T | undefined {
  return (
    read(key, text => {
      const value = parseJson(text);
      return typeof value === 'object' ? (value as T) : undefined;
    }) ?? fallback
  );
}

import { type Changes, isBelow, type Storage } from './Storage';

/** The database's twin for tests and the gallery: it forgets everything at its end. */
export class MemoryStorage implements Storage {
  constructor(readonly texts = new Map<string, string>()) {}

  read(key: string): string | undefined {
    return this.texts.get(key);
  }

  keysBelow(path: string): string[] {
    return [...this.texts.keys()].filter(key => isBelow(key, path));
  }

  keysHolding(part: string): string[] {
    return [...this.texts].filter(([, text]) => text.includes(part)).map(([key]) => key);
  }

  write(changes: Changes): void {
    for (const [key, text] of changes) {
      if (text === null) this.texts.delete(key);
      else this.texts.set(key, text);
    }
  }
}

import type { Journal } from './Journal';

/**
 * What the server remembers: plain JSON values by key, changed in place. The changes of one `transact` are kept
 * together or not at all, so that nothing has to be undone or saved by hand. Without a journal it forgets everything at
 * its end.
 */
export class Store {
  private readonly saved: Map<string, string>;
  /** What the running `transact` has looked at; null for what it deleted. */
  private readonly values = new Map<string, unknown>();

  constructor(private readonly journal?: Journal) {
    this.saved = journal?.read() ?? new Map();
    // A fresh file shows a server that still writes to the old one that it was replaced.
    journal?.rewrite(this.saved);
  }

  has(key: string): boolean {
    return this.values.has(key) ? this.values.get(key) !== null : this.saved.has(key);
  }

  /** Ask again in every `transact`: each has objects of its own. */
  get<T extends NonNullable<unknown>>(key: string, first: () => T): T {
    if (!this.has(key)) this.values.set(key, first());
    else if (!this.values.has(key)) this.values.set(key, JSON.parse(this.saved.get(key)!));
    return this.values.get(key) as T;
  }

  /** Deletes a key and all below it: `player/7` takes `player/7/mail` along. */
  delete(path: string): void {
    for (const key of new Set([...this.saved.keys(), ...this.values.keys()])) {
      if (key === path || key.startsWith(`${path}/`)) this.values.set(key, null);
    }
  }

  transact<T>(work: () => T): T {
    try {
      const result = work();
      this.save();
      return result;
    } finally {
      this.values.clear();
    }
  }

  private save(): void {
    const changes = new Map<string, string | null>();
    for (const [key, value] of this.values) {
      const text = value === null ? null : JSON.stringify(value);
      if (text !== (this.saved.get(key) ?? null)) changes.set(key, text);
    }
    if (changes.size === 0) return;
    this.journal?.append(changes);
    for (const [key, text] of changes) {
      if (text === null) this.saved.delete(key);
      else this.saved.set(key, text);
    }
    this.shorten();
  }

  private shorten(): void {
    if (!this.journal?.isLong) return;
    try {
      this.journal.rewrite(this.saved);
    } catch (error) {
      console.error('The journal could not be shortened and grows on:', error);
    }
  }
}

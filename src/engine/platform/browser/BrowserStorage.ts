import type { Storage } from '../Platform';

/** The browser's local storage. Where that is forbidden or full, values last as long as the page. */
export class BrowserStorage implements Storage {
  private readonly unsaved = new Map<string, string>();
  private hasWarned = false;

  get(key: string): string | undefined {
    return this.unsaved.get(key) ?? this.attempt(() => localStorage.getItem(key)) ?? undefined;
  }

  set(key: string, value: string): void {
    this.unsaved.set(key, value);
    this.attempt(() => {
      localStorage.setItem(key, value);
      this.unsaved.delete(key);
    });
  }

  remove(key: string): void {
    this.unsaved.delete(key);
    this.attempt(() => localStorage.removeItem(key));
  }

  private attempt<T>(work: () => T): T | undefined {
    try {
      return work();
    } catch (error) {
      if (!this.hasWarned) console.warn('Local storage cannot be used:', error);
      this.hasWarned = true;
      return undefined;
    }
  }
}

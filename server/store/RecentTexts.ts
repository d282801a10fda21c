/** What each text costs besides its characters. */
const OVERHEAD = 100;

/** Texts by key that were asked for or written lately; null where there is none. */
export class RecentTexts {
  private recent = new Map<string, string | null>();
  private older = new Map<string, string | null>();
  private size = 0;

  /**
   * When the recent texts have more than `most` characters, those are dropped that nobody has asked for since the last
   * time.
   */
  constructor(private readonly most: number) {}

  get(key: string): string | null | undefined {
    const text = this.recent.get(key);
    if (text !== undefined) return text;
    const older = this.older.get(key);
    if (older !== undefined) this.set(key, older);
    return older;
  }

  set(key: string, text: string | null): void {
    if (this.size > this.most) {
      this.older = this.recent;
      this.recent = new Map();
      this.size = 0;
    }
    const before = this.recent.get(key);
    if (before === undefined) this.size += OVERHEAD;
    this.size += (text?.length ?? 0) - (before?.length ?? 0);
    this.recent.set(key, text);
  }
}

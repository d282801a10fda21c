/** Chinese, and so a text for the player. */
const SPOKEN = /\p{Script=Han}/u;

/** `#mail.title` names a text; `#8a5a2b` is a colour. */
const KEY = /^#(?![0-9a-f]{6}$)/i;

/** Files hold a line break as the two characters that the game turns back into one. */
const stored = (text: string) => text.replaceAll('\n', '\\n');

/** All that the rows say, in simplified script. */
export class Texts {
  /** By description id. */
  readonly descriptions = new Map<number, string>();
  /** By text key. */
  readonly phrases = new Map<string, string>();
  private readonly ids = new Map<string, number>();
  private last = 0;

  /** The description id of a text. The same text has the same id. */
  describe(text: string): number {
    const known = this.ids.get(text);
    if (known !== undefined || text === '') return known ?? 0;
    do this.last++;
    while (this.descriptions.has(this.last));
    this.ids.set(text, this.last);
    this.descriptions.set(this.last, stored(text));
    return this.last;
  }

  /** Gives a text an id that it must have, before the others are numbered. */
  reserve(id: number, text: string): void {
    this.descriptions.set(id, stored(text));
  }

  addPhrase(key: string, text: string): void {
    this.phrases.set(key, stored(text));
  }

  /**
   * Returns what a row stores in place of `#key` or of a text. A text is its own key, so that it can be shown in both
   * scripts.
   */
  keyOf(text: string): string {
    if (KEY.test(text)) return text.slice(1);
    if (SPOKEN.test(text)) this.addPhrase(stored(text), text);
    return stored(text);
  }

  /** Whether a row names a text that nobody has written. */
  lacks(text: string): boolean {
    return KEY.test(text) && !this.phrases.has(text.slice(1));
  }
}

import type { TextField, TextFieldOptions } from '../Platform';

/** The text field over an edit box, with a test in place of the keyboard. */
export class MemoryField implements TextField {
  onChange: TextField['onChange'];
  onEnd: TextField['onEnd'];
  text: string;
  isOpen = true;

  constructor(readonly options: TextFieldOptions) {
    this.text = options.text;
  }

  /** Replaces the text, as far as the field lets it in. */
  type(text: string): void {
    if (!this.isOpen) throw new Error(`The text field is closed and takes no "${text}"`);
    const allowed = this.options.kind === 'number' ? text.replace(/[^\d.-]/g, '') : text;
    const next = [...allowed].slice(0, this.options.maxLength).join('');
    if (next === this.text) return;
    this.text = next;
    this.onChange?.(next);
  }

  enter(): void {
    this.end(true);
  }

  blur(): void {
    this.end(false);
  }

  close(): void {
    this.isOpen = false;
  }

  private end(done: boolean): void {
    if (!this.isOpen) return;
    this.isOpen = false;
    this.onEnd?.(this.text, done);
  }
}

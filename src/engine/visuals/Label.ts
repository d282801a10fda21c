import { withoutEscapes } from './text/escapes';
import { TextBox } from './text/TextBox';
import type { Span } from './text/TextStyle';

/** A text of one style. Its node takes the text's size unless it was given another one. */
export class Label extends TextBox {
  protected override spans(): readonly Span[] {
    return [{ text: withoutEscapes(this.text), style: this.style }];
  }
}

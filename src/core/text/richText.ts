/** The text without its colours; what else is marked up stays. */
export const RemoveRichTextColorTag = (text: string): string => text.replace(/<\/?color[^>]*>/g, '');

/** What would begin a tag or a picture, also together with the text that follows. */
const MARK = /<(?=[a-z/]|$)|#(?=img)/gi;

/**
 * Keeps a player's text from marking anything up. The signs become their full-width twins and not entities, so that the
 * result reads alike in a label and in a rich text, and escaping it twice does no harm.
 */
export const escapeRichText = (text: string): string => text.replace(MARK, sign => (sign === '<' ? '＜' : '＃'));

class Marked {
  constructor(readonly text: string) {}
}

/** A value of our own whose marks shall work where it is filled in. */
export const marked = (text: string): Marked => new Marked(text);

/** A value as it is filled into a text: escaped, unless it is `marked`. */
export const filling = (value: unknown): string =>
  value instanceof Marked ? value.text : escapeRichText(String(value));

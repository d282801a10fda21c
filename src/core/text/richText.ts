import { escapeRichText } from '#engine/visuals/text/escapes';

export { escapeRichText };

/** The text without its colours; what else is marked up stays. */
export const RemoveRichTextColorTag = (text: string): string => text.replace(/<\/?color[^>]*>/g, '');

class Marked {
  constructor(readonly text: string) {}
}

/**
 * Lets the markup in a value work where the value is filled into a text. Only for the game's own texts: all others are
 * escaped.
 */
export const marked = (text: string): Marked => new Marked(text);

/** A value as it is filled into a text: escaped, unless it is `marked`. */
export const filling = (value: unknown): string =>
  value instanceof Marked ? value.text : escapeRichText(String(value));

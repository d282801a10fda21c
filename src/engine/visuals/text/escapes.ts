/**
 * An invisible character that is removed before a text is drawn. Behind a sign such as "<", it keeps the sign from
 * beginning a tag.
 */
const ESCAPE = '\u2060';

/** What would begin a tag, an entity or a picture, also together with the text that follows. */
const MARK = /<(?=[a-z/]|$)|&(?=[a-z]+;)|#(?=img)/gi;

/** Lets a text show as it was written, in a rich text as in a label. Doing it twice does no harm. */
export const escapeRichText = (text: string): string => text.replace(MARK, `$&${ESCAPE}`);

export const withoutEscapes = (text: string): string => text.replaceAll(ESCAPE, '');

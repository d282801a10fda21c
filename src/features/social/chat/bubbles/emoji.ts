import { escapeRichText } from '#core/text/richText';

export const EMOJI = Array.from({ length: 24 }, (_, index) => index + 1);

export const emojiPath = (number: number): string => `ui/emoji/${number}`;

/** A player's line as a rich text: "#3" becomes a picture, and nothing else marks anything up. */
export const replaceWithImageTag = (line: string, size: number): string =>
  escapeRichText(line).replace(/#([1-9]\d*)/g, (token, digits) =>
    EMOJI.includes(Number(digits)) ? `<img src='${emojiPath(digits)}' height=${size}/>` : token,
  );

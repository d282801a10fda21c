/** One line: characters from `start` up to `end`, without the blanks at its end. */
export interface LineRange {
  readonly start: number;
  readonly end: number;
  readonly width: number;
}

const CLOSING = new Set('、，。．：；？！）》」』】〕〉〗”’…—～·％,.:;?!)]}>%');
const OPENING = new Set('（《「『【〔〈〖“‘￥([{<$');
/** Signs of scripts without blanks between words (and pictures in the text): a line may end beside any of them. */
const IDEOGRAPH = /^[\u2e80-\u9fff\uac00-\ud7af\uf900-\ufaff\uff00-\uffef\ufffc\ud83c-\ud83e\ud840-\ud87f]/;
/** A layout's rounding errors must not break a text that fits. */
const TOLERANCE = 0.05;

const isBlank = (character: string) => character === ' ' || character === '\t' || character === '\u3000';

const isDigit = (character: string) => character >= '0' && character <= '9';

/** A picture stays with the amount that follows it. */
const mayBreak = (before: string, after: string) =>
  !isBlank(after) &&
  !CLOSING.has(after) &&
  !OPENING.has(before) &&
  !(before === '\ufffc' && isDigit(after)) &&
  (isBlank(before) || IDEOGRAPH.test(before) || IDEOGRAPH.test(after));

/** Breaks where the text allows it; a word longer than a whole line breaks anywhere. */
export function breakLines(characters: readonly string[], widths: readonly number[], limit: number): LineRange[] {
  const lines: LineRange[] = [];
  let start = 0;
  let width = 0;
  let lastBreak = 0;
  const endLine = (end: number, next: number) => {
    lines.push(trimmed(characters, widths, start, end));
    start = next;
    lastBreak = next;
    width = 0;
  };
  for (let i = 0; i < characters.length; i++) {
    if (characters[i] === '\n') {
      endLine(i, i + 1);
      continue;
    }
    if (i > start && mayBreak(characters[i - 1], characters[i])) lastBreak = i;
    if (i > start && width + widths[i] > limit + TOLERANCE && !isBlank(characters[i])) {
      const end = lastBreak > start ? lastBreak : i;
      endLine(end, end);
      i = end;
    }
    width += widths[i];
  }
  endLine(characters.length, characters.length);
  return lines;
}

function trimmed(characters: readonly string[], widths: readonly number[], start: number, end: number): LineRange {
  let last = end;
  while (last > start && isBlank(characters[last - 1])) last--;
  let width = 0;
  for (let i = start; i < last; i++) width += widths[i];
  return { start, end: last, width };
}

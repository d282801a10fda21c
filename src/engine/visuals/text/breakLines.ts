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

/** Whether a line may end between two characters. A picture stays with the amount that follows it. */
const mayBreak = (before: string, after: string) =>
  !isBlank(after) &&
  !CLOSING.has(after) &&
  !OPENING.has(before) &&
  !(before === '\ufffc' && isDigit(after)) &&
  (isBlank(before) || IDEOGRAPH.test(before) || IDEOGRAPH.test(after));

/**
 * Breaks where the text allows it; a word longer than a whole line breaks anywhere. No paragraph ends with a line of a
 * single character, unless it stands in a column that is hardly wider, or `isHigher` finds the better line too high.
 */
export function breakLines(
  characters: readonly string[],
  widths: readonly number[],
  limit: number,
  isHigher: (line: LineRange, other: LineRange) => boolean,
): LineRange[] {
  const lines: LineRange[] = [];
  let paragraph = 0;
  let start = 0;
  let width = 0;
  let lastBreak = 0;
  const endLine = (end: number, next: number) => {
    lines.push(trimmed(characters, widths, start, end));
    start = next;
    lastBreak = next;
    width = 0;
  };
  const joinLast = () => {
    const [before, last] = lines.slice(-2);
    const [upper, lower] = join(characters, widths, before, last);
    const isWorse = lower.width > limit + TOLERANCE || isShort(characters, upper) || isHigher(lower, last);
    if (!isWorse) lines.splice(-2, 2, upper, lower);
  };
  const endParagraph = (end: number) => {
    endLine(end, end + 1);
    if (lines.length - paragraph > 1 && isShort(characters, lines[lines.length - 1])) joinLast();
    paragraph = lines.length;
  };
  for (let i = 0; i < characters.length; i++) {
    if (characters[i] === '\n') {
      endParagraph(i);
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
  endParagraph(characters.length);
  return lines;
}

/** Moves the last word or character of one line down to the next. */
function join(
  characters: readonly string[],
  widths: readonly number[],
  before: LineRange,
  { start, end }: LineRange,
): [upper: LineRange, lower: LineRange] {
  let from = start - 1;
  const isWithinWord = !mayBreak(characters[from], characters[start]);
  while (from > before.start && !isWithinWord && !mayBreak(characters[from - 1], characters[from])) from--;
  return [trimmed(characters, widths, before.start, from), trimmed(characters, widths, from, end)];
}

/** Whether a line has at most one character, not counting closing marks. */
function isShort(characters: readonly string[], { start, end }: LineRange): boolean {
  let count = 0;
  for (let i = start; i < end && count < 2; i++) if (!isBlank(characters[i]) && !CLOSING.has(characters[i])) count++;
  return count < 2;
}

function trimmed(characters: readonly string[], widths: readonly number[], start: number, end: number): LineRange {
  let last = end;
  while (last > start && isBlank(characters[last - 1])) last--;
  let width = 0;
  for (let i = start; i < last; i++) width += widths[i];
  return { start, end: last, width };
}

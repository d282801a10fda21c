import { breakLines, type LineRange } from './breakLines';
import type { CharacterWidths } from './CharacterWidths';
import { clusters } from './clusters';
import type { Piece, Span, TextLine } from './TextStyle';

/** Stands for a picture among the characters. */
const INLINE = '\ufffc';
const ELLIPSIS = '…';
/** In font sizes: the height of a line, and the middle and the lower edge of a Chinese character's square. */
const LINE_HEIGHT = 1.3;
const MIDDLE = 0.38;
const LOWER_EDGE = -0.12;

/** A text of one or more styles, measured once and broken into lines of any width. */
export class TextFlow {
  private readonly characters: string[] = [];
  private readonly widths: number[] = [];
  private readonly owners: Span[] = [];
  private limit = Number.NaN;
  private ranges: readonly LineRange[] = [];

  /** There is at least one span; a line height of 0 follows the content of each line. */
  constructor(
    private readonly spans: readonly Span[],
    private readonly known: CharacterWidths,
    private readonly lineHeight: number,
  ) {
    for (const span of spans) {
      const widthOf = known.of(span.style);
      for (const character of span.inline ? [INLINE] : clusters(span.text)) {
        this.characters.push(character);
        this.widths.push(span.inline?.width ?? (character === '\n' ? 0 : widthOf(character) * span.style.size));
        this.owners.push(span);
      }
    }
  }

  width(limit = Number.POSITIVE_INFINITY): number {
    return Math.max(...this.break(limit).map(line => line.width));
  }

  height(limit = Number.POSITIVE_INFINITY): number {
    return this.break(limit).reduce((sum, line) => sum + this.extent(line).height, 0);
  }

  /** The lines one below the other, the first one's upper edge at 0; what lies beyond `width` and `height` is cut. */
  lines(limit: number, width = Number.POSITIVE_INFINITY, height = Number.POSITIVE_INFINITY): TextLine[] {
    const ranges = this.break(limit);
    const lines: TextLine[] = [];
    let bottom = 0;
    for (const [i, range] of ranges.entries()) {
      const { above, height: own } = this.extent(range);
      bottom -= own;
      const next = ranges[i + 1];
      const isCut = next !== undefined && this.extent(next).height - bottom > height + 0.5;
      const room = isCut || range.width > width + 0.5 ? width : undefined;
      lines.push({ ...this.line(range, bottom + own - above, room), height: own });
      if (isCut) break;
    }
    return lines;
  }

  private break(limit: number): readonly LineRange[] {
    if (limit !== this.limit) {
      this.limit = limit;
      this.ranges = breakLines(this.characters, this.widths, limit, (line, other) => {
        return this.extent(line).height > this.extent(other).height;
      });
    }
    return this.ranges;
  }

  /** How far a line reaches above its base line, and its whole height. */
  private extent({ start, end }: LineRange): { above: number; height: number } {
    let above = 0;
    let below = 0;
    for (let i = start; i < Math.max(end, start + 1); i++) {
      const owner = this.owners[i] ?? this.owners.at(-1) ?? this.spans[0];
      if (i > start && owner === this.owners[i - 1]) continue;
      const { size } = owner.style;
      above = Math.max(above, (MIDDLE + LINE_HEIGHT / 2) * size);
      below = Math.max(below, (LINE_HEIGHT / 2 - MIDDLE) * size);
      if (!owner.inline) continue;
      const foot = inlineFoot(owner);
      above = Math.max(above, foot + owner.inline.height);
      below = Math.max(below, -foot);
    }
    const height = this.lineHeight || above + below;
    return { above: above + (height - above - below) / 2, height };
  }

  /** Places the characters of a line. With `room`, they are cut to that width, and a "…" stands for the rest. */
  private line({ start, end, width }: LineRange, y: number, room: number | undefined): Omit<TextLine, 'height'> {
    let last = end;
    let ending = '';
    if (room !== undefined && end > start) {
      const { style } = this.owners[end - 1];
      const endingWidth = this.known.of(style)(ELLIPSIS) * style.size;
      ending = ELLIPSIS;
      for (let rest = width + endingWidth; rest > room && last > start; ) rest -= this.widths[--last];
    }
    const pieces = this.pieces(start, last, y);
    if (ending) this.append(pieces, ending, y, this.owners[Math.max(last - 1, start)]);
    const right = pieces.at(-1);
    return {
      text: pieces.map(piece => piece.text).join(''),
      x: 0,
      y,
      width: right ? right.x + right.width : 0,
      pieces,
    };
  }

  private pieces(start: number, end: number, y: number): Piece[] {
    const pieces: Piece[] = [];
    let x = 0;
    for (let i = start; i < end; ) {
      const owner = this.owners[i];
      const left = x;
      let text = '';
      for (; i < end && this.owners[i] === owner; i++) {
        if (!owner.inline) text += this.characters[i];
        x += this.widths[i];
      }
      pieces.push({ ...owner, text, x: left, y, width: x - left });
    }
    return pieces;
  }

  private append(pieces: Piece[], text: string, y: number, { style }: Span): void {
    const last = pieces.at(-1);
    const x = last ? last.x + last.width : 0;
    pieces.push({ text, style, x, y, width: this.known.of(style)(text) * style.size });
  }
}

/** How far above the base line a picture stands: small ones are centred on the text, others stand on its lower edge. */
export function inlineFoot({ inline, style }: Span): number {
  if (!inline) return 0;
  const isSmall = inline.height <= style.size * LINE_HEIGHT;
  return (isSmall ? MIDDLE * style.size - inline.height / 2 : LOWER_EDGE * style.size) + inline.lift;
}

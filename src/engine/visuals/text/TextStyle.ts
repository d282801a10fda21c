import type { Picture } from '../../assets/Picture';
import type { Font } from '../../platform/Platform';
import type { Color } from '../../scene/geometry';

/** A part of a text that reports taps on it. */
export interface Link {
  readonly name: string;
  readonly value: string;
}

/** Opacities go from 0 to 1. */
export interface TextStyle extends Font {
  readonly color: Color;
  readonly opacity: number;
  readonly outlineColor: Color;
  readonly outlineOpacity: number;
  readonly outlineWidth: number;
  readonly underline: boolean;
  readonly link?: Link;
}

/** A picture that stands in a text like a character; `lift` moves it upwards. */
export interface Inline {
  readonly picture: Picture;
  readonly width: number;
  readonly height: number;
  readonly lift: number;
}

/** Characters of one style, or a picture among them. */
export interface Span {
  readonly text: string;
  readonly style: TextStyle;
  readonly inline?: Inline;
}

/** A span where it stands: `x` is its left edge, `y` its base line. */
export interface Piece extends Span {
  readonly x: number;
  readonly y: number;
  readonly width: number;
}

export interface TextLine {
  readonly text: string;
  readonly x: number;
  readonly y: number;
  readonly width: number;
  /** With the space above and below the characters. */
  readonly height: number;
  readonly pieces: readonly Piece[];
}

/** The line drawn `scale` times as large, with its origin at a place. */
export function moveLine(line: TextLine, scale: number, x: number, y: number): TextLine {
  const place = <T extends { x: number; y: number; width: number }>(part: T): T => ({
    ...part,
    x: x + part.x * scale,
    y: y + part.y * scale,
    width: part.width * scale,
  });
  const pieces = line.pieces.map(piece => ({ ...place(piece), ...scaleSpan(piece, scale) }));
  return { ...place(line), height: line.height * scale, pieces };
}

function scaleSpan({ style, inline }: Span, scale: number): Partial<Span> {
  if (scale === 1) return {};
  return {
    style: { ...style, size: style.size * scale, outlineWidth: style.outlineWidth * scale },
    inline: inline && {
      ...inline,
      width: inline.width * scale,
      height: inline.height * scale,
      lift: inline.lift * scale,
    },
  };
}

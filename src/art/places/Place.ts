import type { Drawing } from '#engine';
import type { Part } from '../ink/marks';
import { Pen } from '../ink/Pen';
import { document } from '../svg';

/**
 * What a screen shows of a sheet like those of the fights' grounds: x from 40 to 680, y from 0 to 1386. One unit is one
 * of the layout's. Short phones see y to 1138, and tablets, on which it is enlarged, to 850. The title bar covers the
 * top 92, cards and lists cover most of what lies below 450: what names the place stands between, and what moves or
 * glitters there would only disturb.
 */
const SIGHT = { left: 40, width: 640, height: 1386 } as const;

interface Opening {
  readonly left: number;
  readonly top: number;
  readonly width: number;
  readonly height: number;
}

/** What can be seen through an opening: a thing that stands by itself, or a piece of a place. */
export function glimpse(drawn: Part, { left, top, width, height }: Opening): Drawing {
  const pen = new Pen({ isUnmeasured: true });
  const body = drawn(pen);
  return document(width, height, `${pen.defs}<g transform="translate(${-left} ${-top})">${body}</g>`);
}

/** Where a window takes place: its ground, drawn once. */
export const place = (drawn: Part): Drawing => glimpse(drawn, { ...SIGHT, top: 0 });

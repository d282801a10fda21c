import type { Drawing } from '#engine';
import type { Part } from '../ink/marks';
import { Pen } from '../ink/Pen';
import { document } from '../svg';

/**
 * A sheet like those of the fights' grounds. One unit is one of the layout's. Phones see x from 40 to 680, and short
 * ones y to 1138; tablets see that, too, but all of its width, drawn out a little. The title bar covers the top 92,
 * cards and lists cover most of what lies below 450. Between them stands what names the place, fully visible. What
 * moves or glitters there would only disturb.
 */
export const PLACE = { width: 720, height: 1386, phoneWidth: 640 } as const;

export interface Opening {
  readonly left: number;
  readonly top: number;
  readonly width: number;
  readonly height: number;
}

/** What can be seen through an opening: a thing that stands by itself, or a piece of a place. */
export function glimpse(drawn: Part, { left, top, width, height }: Opening): Drawing {
  const pen = new Pen();
  const body = drawn(pen);
  return document(width, height, `${pen.defs}<g transform="translate(${-left} ${-top})">${body}</g>`);
}

/** Where a window takes place: its ground, drawn once. */
export const place = (drawn: Part): Drawing => ({ ...glimpse(drawn, { left: 0, top: 0, ...PLACE }), ...PLACE });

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

/** Where a window takes place: its ground, drawn once. */
export function place(drawn: Part): Drawing {
  const pen = new Pen({ isUnmeasured: true });
  const body = drawn(pen);
  return document(SIGHT.width, SIGHT.height, `${pen.defs}<g transform="translate(${-SIGHT.left} 0)">${body}</g>`);
}

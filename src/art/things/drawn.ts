import type { Drawing } from '#engine';
import type { Part } from '../ink/marks';
import { inked, Pen } from '../ink/Pen';
import { TILE } from '../interface/tile';
import { document } from '../svg';

/** A thing as a picture that covers its tile. `weight` is that of its lines. */
export const drawn = (part: Part, weight = 1): Drawing => document(TILE, TILE, inked(part, { weight }));

/** Within another drawing: (0, 0) lies at a place. Each part needs a name of its own there. */
export function placed(part: Part, name: string, x: number, y: number, scale: number): string {
  const pen = new Pen({ name });
  const body = part(pen);
  return `${pen.defs}<g transform="translate(${x} ${y}) scale(${scale})">${body}</g>`;
}

/** A whole thing with the middle of its foot at a place. */
export const standing = (thing: Part, name: string, x: number, foot: number, scale: number): string =>
  placed(thing, name, x - 56 * scale, foot - 100 * scale, scale);

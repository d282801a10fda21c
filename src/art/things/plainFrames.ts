import type { Drawing } from '#engine';
import { all, at, cord, line, type Part } from '../ink/marks';
import { Pen } from '../ink/Pen';
import { rounded } from '../shapes';
import { document } from '../svg';
import type { Shades } from '../theme';
import { solid, wood } from './parts';

// The frames that everybody has from the beginning, and what all of them are made of.

const HOLE = 'M14 8a6 6 0 0 0-6 6v84a6 6 0 0 0 6 6h84a6 6 0 0 0 6-6v-84a6 6 0 0 0-6-6z';
export const rim = (color: Shades, edge?: string): Part =>
  all(
    solid(color, rounded(1, 1, 110, 110, 12) + HOLE, { shade: 0, ink: 2.4 }),
    edge ? line(edge, rounded(4.5, 4.5, 103, 103, 9), 1.8) : all(),
  );

/** Drawn for the upper left corner. */
export const onCorners = (part: Part): Part =>
  all(
    part,
    at(112, 0, { isMirrored: true }, part),
    at(0, 112, { turn: 180, isMirrored: true }, part),
    at(112, 112, { turn: 180 }, part),
  );

export const plainFrames: Readonly<Record<number, Part>> = {
  0: rim(wood, '#b97a48'),

  /** An old window. The latch still works. */
  1: all(
    rim(wood, '#b97a48'),
    onCorners(all(cord('#b97a48', 'M9 26H26V9M9 17H17V9', 3.4))),
    cord('#f0c460', 'M98 50H108V62H98', 3.4),
  ),
};

export function drawnFrame(frame: Part): Drawing {
  const pen = new Pen();
  const body = frame(pen);
  return document(124, 124, `${pen.defs}<g transform="translate(6 6)">${body}</g>`);
}

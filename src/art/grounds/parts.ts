import { all, type Part, patch } from '../ink/marks';
import { closed } from '../ink/outline';
import { css, linear, path, radial } from '../svg';
import { SHEET } from './Ground';

// What most grounds are made of. Nothing here has a line round it: distances are told by colour alone.

/** A colour that changes from above to below, over an outline or the whole sheet. */
export const fade =
  (id: string, colors: readonly (number | readonly [color: number, opacity: number])[], outline = WHOLE): Part =>
  pen => {
    const d = closed(outline);
    pen.define(linear(id, colors));
    pen.note(d);
    return path(d, `fill="url(#${id})"`);
  };

const WHOLE = `M0 0H${SHEET.width}V${SHEET.height}H0z`;

/** Light from one place, or with a dark colour the dark round it: strongest in the middle. */
export const shine =
  (id: string, color: number, x: number, y: number, wide: number, high: number, opacity = 0.9): Part =>
  pen => {
    pen.define(
      radial(id, [
        [color, opacity],
        [color, opacity * 0.45],
        [color, 0],
      ]),
    );
    return `<ellipse cx="${x}" cy="${y}" rx="${wide}" ry="${high}" fill="url(#${id})"/>`;
  };

/** A band of mist that hides where two distances meet. */
export const mist = (color: number, y: number, high: number, opacity = 0.7): Part =>
  fade(
    `mist${y}`,
    [
      [color, 0],
      [color, opacity],
      [color, 0],
    ],
    `M0 ${y - high}H${SHEET.width}V${y + high}H0z`,
  );

/** Many of one kind. */
export const many = (count: number, one: (index: number) => Part): Part =>
  all(...Array.from({ length: count }, (_, index) => one(index)));

/** Flat stones, tufts, cracks: one patch for all of them. */
export const scattered = (color: number, opacity: number, outlines: readonly string[]): Part =>
  patch(css(color), outlines.map(closed).join(''), opacity);

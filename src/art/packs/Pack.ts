import type { Drawing } from '#engine';
import { at, type Part } from '../ink/marks';
import { Pen } from '../ink/Pen';
import { onPlaque } from '../scenes/banner';
import { full } from '../scenes/distance';
import { linear } from '../svg';

/**
 * What a pack, a card or a fund is known by: something that somebody uses, in a place of its own. It is drawn on a sheet
 * of 560 x 200, where the text stands at the left: the thing keeps to x > 260, and may begin at 220 below y = 110. Sky,
 * hills and ground reach beyond the sheet, since some pictures are higher.
 */
export interface Pack {
  /** From left to right, the last one at the upper right. */
  readonly sky: readonly number[];
  /** The darkest colour of the place, which text stands on. */
  readonly dusk: number;
  readonly place: Part;
  readonly thing: Part;
}

export const SHEET_WIDTH = 560;

export interface Frame {
  readonly width: number;
  readonly height: number;
  /** Where the sheet's upper left corner lies, and how large the sheet is. */
  readonly left?: number;
  readonly top?: number;
  readonly scale: number;
}

/** A pack on a plaque. Text stands above it where the picture is high, and otherwise at its left. */
export function packed({ sky, dusk, place, thing }: Pack, { width, height, left = 0, top = 0, scale }: Frame): Drawing {
  const pen = new Pen();
  const [far, near] = [place, thing].map(part => at(left, top, { scale }, part)(pen));
  const veil = [0.94, 0.76, 0, 0].map(opacity => [dusk, opacity] as const);
  const colors =
    linear('sky', sky, 'x2="1" y2=".2"') + linear('dusk', veil, height > width ? 'x2="0" y2="1"' : 'x2="1" y2="0"');
  return onPlaque(
    width,
    height,
    `<defs>${colors}</defs>${pen.defs}${full(width, height, 'sky')}${far}${full(width, height, 'dusk')}${near}`,
  );
}

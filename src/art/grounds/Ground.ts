import type { Part } from '../ink/Pen';

type Point = readonly [x: number, y: number];

/**
 * All parts are drawn on one sheet, 720 x 1560. The fighters' middle lies at (360, 970), their feet at 837, 990 and 1143,
 * the horizon at 643. The lane between the sides, x from 290 to 430, stays calm. Short phones and tablets show all of the
 * width, long phones x from 40 to 680.
 */
export const SHEET = { width: 720, height: 1560, phoneWidth: 720, middle: [360, 970] } as const;

/** The light in which a ground lies where a boss is announced: a little redder. */
export const BOSS_LIGHT = 0xf4e6e2;

/** Something behind the fighters that moves: a lamp, a banner, smoke. */
export interface Mover {
  readonly draw: Part;
  /** The point that it turns round. */
  readonly joint: Point;
  /** Seconds there and back. They must divide 24. */
  readonly seconds: 2 | 3 | 4 | 6 | 8 | 12 | 24;
  /** Degrees to both sides. */
  readonly turn?: number;
  readonly x?: number;
  readonly y?: number;
  /** How far it fades at the far end, from 0 to 1. */
  readonly fade?: number;
}

/** Where a fight takes place. Each has a hue of its own, and a picture of it tells without words where it was taken. */
export interface Ground {
  /** Opaque: sky, distances, mist, landmark and floor, with fixed light. Behind heads and bars the tones stay close. */
  readonly back: Part;
  /** At most three. */
  readonly life: readonly Mover[];
  /** Dark cut-outs, one for each corner: between 230 and 1170 they would hide fighters. */
  readonly front: readonly Part[];
}

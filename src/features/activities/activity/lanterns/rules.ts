import { KnownItem } from '#enums';

// What the client and the server agree on.

export const GRIDS = 20;
/** Where the piece waits for its first roll. The street never leads back to it. */
export const START_SQUARE = 0;
export const FIRST_LEVEL = 1;
export const FACES = [1, 2, 3, 4, 5, 6];
/** In place of a face: the server draws one. */
export const ANY_FACE = 0;
export const CARDS = 3;
/** In place of the final award's number, while none is chosen. */
export const NO_CHOICE = -1;

export const Dice = { NORMAL: KnownItem.NORMAL_DICE, LUCKY: KnownItem.LUCKY_DICE } as const;

export const diceFor = (face: number): number => (face === ANY_FACE ? Dice.NORMAL : Dice.LUCKY);

/** The grids of a walk, in order. Forwards the street is a loop; backwards it ends at grid 1. */
export function walkFrom(from: number, steps: number, isBackwards: boolean): number[] {
  const gridAt = (step: number) => (isBackwards ? from - step : ((from + step - 1) % GRIDS) + 1);
  return Array.from({ length: steps }, (_, i) => gridAt(i + 1)).filter(grid => grid > START_SQUARE);
}

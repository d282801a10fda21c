/** The spirit of the wick. */
export const WICK_IMAGE = 2000;

/** The pictures of those who stand in the player's way have the numbers of their roles. */
const isFoe = (image: number): boolean => image > 2000 && image < 2300;

/** The keepers of the lamps, and all that waits off the road. */
const isBoss = (image: number): boolean => isFoe(image) && Math.floor(image / 100) !== 21;

/** How much larger than a person a figure is drawn. */
export const statureOf = (image: number): number => (isBoss(image) ? 1.3 : 1);

/** A fight's boss fills the half of its side: how much larger than usual its figure is shown there. */
export const bossScale = (image: number): number => 2.58 / statureOf(image);

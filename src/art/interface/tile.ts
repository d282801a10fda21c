import { pick } from '../chance';
import { qualityBand, type Shades, shades } from '../theme';

// What things and faces lie on. The form tells the quality, and the colour repeats it.

export const TILE = 112;

/**
 * None, green, blue, violet, orange, red, and iridescent for all that is higher. Each is nearly a whole square, so that
 * the thing has room, and ends before the tile does, so that neighbours never touch.
 */
const things = [
  'M10 6H102Q106 6 106 10V102Q106 106 102 106H10Q6 106 6 102V10Q6 6 10 6z',
  'M34 5H78Q107 5 107 34V78Q107 107 78 107H34Q5 107 5 78V34Q5 5 34 5z',
  'M24 5H88L107 24V88L88 107H24L5 88V24z',
  'M19 5H93A14 14 0 0 0 107 19V93A14 14 0 0 0 93 107H19A14 14 0 0 0 5 93V19A14 14 0 0 0 19 5z',
  'M7 11H38L56 3L74 11H105V101H74L56 109L38 101H7z',
  'M6 6L38 11L56 3L74 11L106 6L101 38L109 56L101 74L106 106L74 101L56 109L38 101L6 106L11 74L3 56L11 38z',
  'M11 11a19 19 0 0 1 30 0a19 19 0 0 1 30 0a19 19 0 0 1 30 0a19 19 0 0 1 0 30a19 19 0 0 1 0 30a19 19 0 0 1 0 30a19 19 0 0 1-30 0a19 19 0 0 1-30 0a19 19 0 0 1-30 0a19 19 0 0 1 0-30a19 19 0 0 1 0-30a19 19 0 0 1 0-30z',
];

/** The same forms round the square of a face, which leaves them a narrow rim. */
const faces = [
  'M9 6H103Q106 6 106 9V103Q106 106 103 106H9Q6 106 6 103V9Q6 6 9 6z',
  'M22 4H90Q108 4 108 22V90Q108 108 90 108H22Q4 108 4 90V22Q4 4 22 4z',
  'M17 4H95L108 17V95L95 108H17L4 95V17z',
  'M10 4H102A6 6 0 0 0 108 10V102A6 6 0 0 0 102 108H10A6 6 0 0 0 4 102V10A6 6 0 0 0 10 4z',
  'M5 7H38L56 2L74 7H107V105H74L56 110L38 105H5z',
  'M4 4L38 7L56 2L74 7L108 4L105 38L110 56L105 74L108 108L74 105L56 110L38 105L4 108L7 74L2 56L7 38z',
  'M8 8a24 24 0 0 1 32 0a24 24 0 0 1 32 0a24 24 0 0 1 32 0a24 24 0 0 1 0 32a24 24 0 0 1 0 32a24 24 0 0 1 0 32a24 24 0 0 1-32 0a24 24 0 0 1-32 0a24 24 0 0 1-32 0a24 24 0 0 1 0-32a24 24 0 0 1 0-32a24 24 0 0 1 0-32z',
];

export const tileOutline = (quality: number, holdsFace = false): string =>
  (holdsFace ? faces : things)[qualityBand(quality)];

/** How much of a tile its rim leaves free. */
export const FIELD = 0.87;

/** A copy of something that fills the tile, shrunk towards its middle. */
export const shrunk = (scale: number): string => {
  const rest = Math.round((1 - scale) * (TILE / 2) * 100) / 100;
  return `transform="matrix(${scale} 0 0 ${scale} ${rest} ${rest})"`;
};

const colors: readonly Shades[] = [
  shades(0xe4e4e6, 0xa1a1a9, 0x666671),
  shades(0xd3f0c4, 0x57b565, 0x0c7a48),
  shades(0xd2efff, 0x3fb0ec, 0x0b6fb4),
  shades(0xecd6ff, 0xa75fe6, 0x6a2bb0),
  shades(0xffe3a8, 0xf39a2e, 0xb85c00),
  shades(0xffc2ae, 0xea4340, 0x9a121c),
  shades(0xfff3fb, 0xe6b0ea, 0x7a4bc0),
];

export const tileShades = (quality: number): Shades => pick(colors, qualityBand(quality));

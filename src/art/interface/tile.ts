import { pick } from '../chance';
import { qualityBand, type Shades, shades } from '../theme';

// What things and faces lie on. The form tells the quality, and the colour repeats it.

export const TILE = 112;

/** None, green, blue, violet, orange, red, and iridescent for all that is higher. */
const things = [
  'M12 8H100Q104 8 104 12V100Q104 104 100 104H12Q8 104 8 100V12Q8 8 12 8z',
  'M40 5H72Q107 5 107 40V72Q107 107 72 107H40Q5 107 5 72V40Q5 5 40 5z',
  'M32 5H80L107 32V80L80 107H32L5 80V32z',
  'M24 6H88A18 18 0 0 0 106 24V88A18 18 0 0 0 88 106H24A18 18 0 0 0 6 88V24A18 18 0 0 0 24 6z',
  'M8 16H34L56 2L78 16H104V96H78L56 110L34 96H8z',
  'M11 11L38 14L56 2L74 14L101 11L98 38L110 56L98 74L101 101L74 98L56 110L38 98L11 101L14 74L2 56L14 38z',
  'M12 12a17 17 0 0 1 29.330 0a17 17 0 0 1 29.330 0a17 17 0 0 1 29.330 0a17 17 0 0 1 0 29.330a17 17 0 0 1 0 29.330a17 17 0 0 1 0 29.330a17 17 0 0 1-29.330 0a17 17 0 0 1-29.330 0a17 17 0 0 1-29.330 0a17 17 0 0 1 0-29.330a17 17 0 0 1 0-29.330a17 17 0 0 1 0-29.330z',
];

/** The same forms round the square of a face, which leaves them a narrower rim. */
const faces = [
  'M9 6H103Q106 6 106 9V103Q106 106 103 106H9Q6 106 6 103V9Q6 6 9 6z',
  'M25 4H87Q108 4 108 25V87Q108 108 87 108H25Q4 108 4 87V25Q4 4 25 4z',
  'M19 4H93L108 19V93L93 108H19L4 93V19z',
  'M15 4H97A11 11 0 0 0 108 15V97A11 11 0 0 0 97 108H15A11 11 0 0 0 4 97V15A11 11 0 0 0 15 4z',
  'M5 8H36L56 0L76 8H107V104H76L56 112L36 104H5z',
  'M3 3L38 8L56 0L74 8L109 3L104 38L112 56L104 74L109 109L74 104L56 112L38 104L3 109L8 74L0 56L8 38z',
  'M8 8a23 23 0 0 1 32 0a23 23 0 0 1 32 0a23 23 0 0 1 32 0a23 23 0 0 1 0 32a23 23 0 0 1 0 32a23 23 0 0 1 0 32a23 23 0 0 1-32 0a23 23 0 0 1-32 0a23 23 0 0 1-32 0a23 23 0 0 1 0-32a23 23 0 0 1 0-32a23 23 0 0 1 0-32z',
];

export const tileOutline = (quality: number, holdsFace = false): string =>
  (holdsFace ? faces : things)[qualityBand(quality)];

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

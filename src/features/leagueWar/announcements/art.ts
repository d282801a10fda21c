/*
 * Draws the marquee's cloth and drum as vector shapes and offers them as pictures. The cloth has
 * one outline and takes its dye from the caller, jade for good news and cinnabar for bad.
 */
import { all, cord, form, line, type Part, patch } from '#art/ink/marks';
import { pictures } from '#art/lazy';
import { glimpse } from '#art/places/Place';
import { each, oval } from '#art/shapes';
import { gold, type Shades, shades } from '#art/theme';

/**
 * The size of the picture as well as of the node that shows it. The cloth's path runs from 6 to
 * 634 across, so a change here needs a new path too.
 */
export const BANNER = { width: 640, height: 64 } as const;

const jade = shades(0x74c8a0, 0x24805c, 0x0c4438);
const cinnabar = shades(0xf08068, 0xb03830, 0x601420);
const skin = shades(0xfffcec, 0xf4e4c0, 0xc8a47c);
const wood = shades(0xf0b880, 0xa8683c, 0x5c3428);

/** A war banner, torn at its ends; it flies to the left, as the words do. */
const cloth = (dye: Shades): Part =>
  form(
    dye,
    'M6 12C110 2 210 4 320 10S540 18 634 6L612 24 634 34 610 44 634 56C540 64 430 58 320 54S110 48 6 58L28 46 6 36 30 24z',
    {
      shade: 0,
      ink: 3,
      hem: 'M6 12C110 2 210 4 320 10S540 18 634 6M634 56C540 64 430 58 320 54S110 48 6 58',
      hemWidth: 9,
      folds: each(7, index => `M${130 + index * 66} 14q-8 18 2 36`),
    },
  );

/**
 * The studs follow the curved lower rim: the outer ones lie at y 32, the middle one at 32 + 2 * 2
 * = 36.
 */
const drum: Part = all(
  cord('#c88c54', 'M-30-34L2-6M32-36L6-8', 4),
  form(gold, oval(2, -6, 5) + oval(8, -9, 5), { shade: 0, ink: 2 }),
  form(cinnabar, '-36,0! -40,20 -30,38! 0,44 30,38! 40,20 36,0!', { shade: 8, ink: 3 }),
  patch(
    '#f3dca2',
    each(5, index => oval(-28 + index * 14, 32 + (2 - Math.abs(index - 2)) * 2, 2.6)),
  ),
  form(skin, oval(0, 0, 37, 13), { shade: 0, ink: 3 }),
  line('#b8432f', oval(0, 0, 20, 7), 3),
  form(wood, oval(-34, -36, 5) + oval(36, -38, 5), { shade: 0, ink: 2 }),
);

export const newsArt = pictures('ui/slg/news', {
  banner: (isGood: boolean) => glimpse(cloth(isGood ? jade : cinnabar), { left: 0, top: 0, ...BANNER }),
  // The window is 96 by 100, the same proportion as the 72 by 75 at which the marquee shows it.
  drum: () => glimpse(drum, { left: -48, top: -48, width: 96, height: 100 }),
});

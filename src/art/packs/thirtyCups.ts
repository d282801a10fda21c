/*
 * Paints a tipped gourd over three rows of ten cups in a snowy landscape. The rows grow from size
 * 8.6 to 11.4 as they come down the picture, and the nearest is listed last so that it overlaps
 * the others. The gourd is turned by -122 and its face by 122 inside it, so the face stays
 * upright; change one angle and the other must follow.
 */
import { shine } from '../grounds/parts';
import { all, at, form, line, type Part, patch } from '../ink/marks';
import { each, oval } from '../shapes';
import { shades } from '../theme';
import { littleFace, wood } from '../things/parts';
import type { Pack } from './Pack';

/**
 * Used for the gourd and also for the surface of the drink in the cups, so both keep the same
 * colour.
 */
const gourd = shades(0xffe0a0, 0xe89a44, 0x98502c);
const china = shades(0xffffff, 0xe4f0f4, 0x8cacc4);
const snow = shades(0xf4faff, 0xb8d4e8, 0x6c90b8);

/**
 * Gives path data for one cup, so that ten can share one form. The foot stands on y and the rim
 * lies 1.3 sizes above it. For cup(308, 168, 10) the rim runs from x 298 to 318 at y 155, and the
 * foot from 304 to 312.
 */
const cup = (x: number, y: number, size: number): string =>
  `M${x - size} ${y - size * 1.3}C${x - size} ${y - size * 0.3} ${x - size * 0.6} ${y} ${x - size * 0.4} ${y}H${x + size * 0.4}C${x + size * 0.6} ${y} ${x + size} ${y - size * 0.3} ${x + size} ${y - size * 1.3}z`;

/** Ten cups in a row, all of them full. */
const row = (left: number, y: number, size: number): Part => {
  // Shadow, cup, stripe and drink all take their x from here, which keeps them in line. A cup is
  // two sizes wide and the step is 2.3, so size 10 leaves a gap of 3.
  const place = (index: number) => left + index * size * 2.3;
  return all(
    patch(
      '#24406c',
      each(10, index => oval(place(index) + 2, y, size, 2.6)),
      0.35,
    ),
    form(
      china,
      each(10, index => cup(place(index), y, size)),
      { shade: 0, ink: 2 },
    ),
    line(
      '#4c84b4',
      each(10, index => `M${place(index) - size * 0.8} ${y - size * 0.62}h${size * 1.6}`),
      2,
      0.7,
    ),
    form(
      gourd,
      each(10, index => oval(place(index), y - size * 1.3, size, size * 0.3)),
      { shade: 0, ink: 1.8 },
    ),
  );
};

/** It cannot believe it, either. */
const emptied: Part = at(
  470,
  66,
  { turn: -122, scale: 0.86 },
  form(
    gourd,
    'M0-66C14-66 22-56 22-44C22-34 16-28 15-20C36-14 48 4 46 24C44 48 24 60 0 60C-24 60-44 48-46 24C-48 4-36-14-15-20C-16-28-22-34-22-44C-22-56-14-66 0-66z',
    {
      shade: 'M-10-70C-20-44-22-30-20-18C-36 0-40 30-20 62H-60V-70z',
      shadeOpacity: 0.3,
      shine: 'M30 4C38 14 38 28 32 40C32 26 32 16 26 6z',
    },
  ),
  line('#c8382c', 'M-15-21C-6-17 6-17 15-21', 7),
  form(wood, 'M-7-78H7V-64H-7z', { shade: 0, ink: 2.2 }),
  at(2, 22, { turn: 122, scale: 1.5 }, littleFace(0, 0)),
);

/** Tied by its waist to something above. */
const string: Part = line('#c8382c', 'M470-80L466 36M480-80L472 34', 3);

/** Not a large gourd, and thirty cups. */
export const thirtyCups: Pack = {
  sky: [0x1c3458, 0x4478a4, 0xa8d4e8, 0xeef8fc],
  dusk: 0x12243e,
  place: all(
    shine('frost', 0xffffff, 440, 50, 210, 150, 0.9),
    patch('#88b4d4', 'M-100 150C40 80 90 70 170 108C230 60 290 50 360 96C440 50 520 40 700 100V240H-100z', 0.65),
    patch(
      '#ffffff',
      'M120 84C140 74 156 80 170 92C156 92 150 100 140 94zM270 70C300 56 320 62 340 82C320 80 310 90 296 82z',
      0.6,
    ),
    form(snow, 'M-100 142C120 130 340 134 700 128V400H-100z', { shade: 0, ink: 2 }),
  ),
  thing: all(
    string,
    emptied,
    line('#ffd98a', 'M403 104C398 110 396 116 396 122', 4.4),
    patch('#ffe9b0', `${oval(396, 130, 3.2, 4.2)}`),
    row(318, 146, 8.6),
    row(308, 168, 10),
    row(296, 194, 11.4),
  ),
};

/*
 * Looks into the crown of a great tree at night, built up from back to front: sky, moonlight and
 * specks, far foliage, limbs, near foliage and last the owl. The limbs stand between two layers of
 * leaves, and that order gives the picture its depth. The specks are spread by remainders of the
 * index, so they fall in the same places every time.
 */
import { billow, fade, shine } from '../grounds/parts';
import { eye } from '../ink/beast';
import { all, at, flat, form, line, type Part, patch } from '../ink/marks';
import { closed } from '../ink/outline';
import { each } from '../shapes';
import { shades } from '../theme';

const far = shades(0x6a5c9c, 0x40386e, 0x282450);
const near = shades(0x8c74bc, 0x54428a, 0x2a2250);
/**
 * The grain drawn on the limbs repeats the darkest of these colours as a text value, so change
 * both together.
 */
const bark = shades(0x7c6088, 0x4a3660, 0x261c3c);
const down = shades(0xd8c0b0, 0x94788c, 0x4c3c5c);

/** It keeps one eye on the ties of the others. The other eye is off duty. */
const owl: Part = at(
  596,
  372,
  {},
  form(down, '-30,0! -38,-34 -34,-70 -32,-86! -14,-76 14,-76 32,-86! 34,-70 38,-34 30,0! 0,10', {
    shade: 10,
    folds: 'M-10-22l6 8l6-8l6 8M-14-8l6 8l6-8l6 8l6-8',
  }),
  eye(-14, -56, 12, { white: '#ffe46a', look: [0, 0.1] }),
  form(flat(0xb89ca0), 'M2-56a12 12 0 1 0 24 0a12 12 0 1 0-24 0z', { shade: 0, ink: 2 }),
  line('#2a1f26', 'M4-54Q14-46 24-54', 3),
  form(shades(0xffd08a, 0xf0a040, 0xa86424), 'M-5-48H5L0-36z', { shade: 0, ink: 1.8 }),
);

/**
 * All limbs become one path, which is used twice: first as a thick dark line, then as a fill
 * without ink. The fill covers the inner half of the line, so an outline remains around the whole
 * tree but none where one limb crosses another.
 */
const limbs = [
  '360,1420,210! 352,1220,150 344,1080,96 280,980,56 180,930,40 80,930,26 -30,950,16!',
  '360,1290,110 374,1120,96 392,1050,76 450,990,52 560,964,38 750,980,22!',
  '364,1120,90 370,980,48 346,880,30 372,780,14 384,700,0',
  '750,350,34! 640,376,28 560,386,16 500,380,0',
]
  .map(closed)
  .join('');

/** Inside the crown of the great tree, at night. */
export const treeCrown: Part = all(
  fade('night', [0x141a3c, 0x24285a, 0x343066, 0x241f4a, 0x171433]),
  shine('moonlight', 0xa8b4f0, 360, 520, 330, 380, 0.4),
  patch(
    '#e4e8ff',
    each(
      34,
      index =>
        `M${170 + ((index * 151) % 390)} ${190 + ((index * 97) % 640)}a${index % 3 ? 2 : 3.5} ${index % 3 ? 2 : 3.5} 0 1 0 .1 0z`,
    ),
    0.8,
  ),
  billow(
    far,
    '60,150,90 190,90,100 340,60,80 500,80,100 660,150,90 30,340,80 700,360,80 40,560,70 690,600,76 20,780,90 700,820,90',
    0,
  ),
  line('#2a1f26', limbs, 5.2),
  form(bark, limbs, { shade: 0, ink: 0 }),
  line(
    '#261c3c',
    'M330 1380C336 1200 344 1140 330 1060M386 1380C392 1200 380 1130 396 1040M150 940C220 950 280 990 310 1050M470 1010C520 976 580 970 640 984',
    3,
    0.6,
  ),
  billow(
    near,
    '10,60,80 110,20,76 0,200,54 710,50,84 620,10,70 720,210,56 0,900,60 70,980,66 0,1060,80 720,940,60 660,1030,70 716,1110,80',
    2.6,
  ),
  owl,
);

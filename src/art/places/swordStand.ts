/*
 * Draws a wooden stand full of sword hilts, with a leek and a cane among them, and a narrow strip
 * of hanging swords for the wall. Both pictures share hilt and tag, and the strip adds a hook, a
 * shadow and a tip to them. In the stand, things are listed from back to front: the panels, what
 * is stored, the tags, the wooden front and last the dog. The front has to follow the stored
 * things, since it hides their lower ends.
 */
import { fade, shine } from '../grounds/parts';
import { all, at, cord, form, line, type Part, patch } from '../ink/marks';
import { each, oval } from '../shapes';
import { gold, type Shades, shades } from '../theme';

const wood = shades(0xf0c890, 0xa87448, 0x5c3c34);
const iron = shades(0xf4f4ec, 0x9cb0b0, 0x4c6470);
/**
 * The color given to hilt is an index into this list, so it must be a whole number from 0 to 3.
 * The hanging strip wraps its index by the length: a first of 3 gives 3, 0 and 1. A negative first
 * would not wrap into the list.
 */
const grips: readonly Shades[] = [
  shades(0x7fc4a0, 0x2f7460, 0x184038),
  shades(0xf09478, 0xc04038, 0x6c1c2c),
  shades(0x94b8ec, 0x3c60a4, 0x1f3060),
  shades(0xc8a0e0, 0x74489c, 0x3c2458),
];
/**
 * The leek is 210 long and stands at 1046, so it ends at 1256, behind the front that begins at
 * 1184. The cane ends in the same way.
 */
const leek = shades(0xf4f8e0, 0x94c468, 0x3f7848);
const fur = shades(0xfff0d0, 0xe8b070, 0x985c38);

/**
 * The string goes from (x - 10, y) to just inside the card, and the card is drawn second to cover
 * the string's end. The card's lowest corner is at y + 34. In the stand the tags are placed by
 * hand, 68 below the top of a hilt and 62 below that of the leek or the cane, so a hilt that moves
 * needs its tag moved as well.
 */
const tag = (x: number, y: number): Part =>
  all(
    line('#f4ecd0', `M${x - 10} ${y}L${x + 8} ${y + 14}`, 2.4),
    form(shades(0xffffff, 0xf8ecd0, 0xd0b090), `M${x} ${y + 12}l16-5 7 22-16 5z`, { shade: 0, ink: 2 }),
  );

/**
 * The origin is at the top, near the pommel, and turn swings the sword about that point. At a turn
 * of 6 the low end, 250 away, shifts by about 26 sideways. The blade comes first so that the guard
 * covers its upper edge, and the pommel comes last to cover the end of the grip. In the stand a
 * top of 1062 puts the blade's end near 1312, well behind the wooden front.
 */
const hilt = (x: number, top: number, turn: number, color: number): Part =>
  at(
    x,
    top,
    { turn },
    form(iron, 'M-9 92H9V250H-9z', { shade: 0, ink: 2.4 }),
    form(gold, 'M-42 78C-30 66 30 66 42 78L30 92H-30z', { shade: 0, ink: 2.4 }),
    form(grips[color], 'M-9 18H9V72H-9z', { shade: 0, ink: 2.4 }),
    line('#f4dca0', 'M-9 34L9 28M-9 48L9 42M-9 62L9 56', 3),
    form(gold, oval(0, 10, 13), { shade: 0, ink: 2.4 }),
  );

/** One that hangs by its hilt, with its tip down and its number on it. */
const hung = (y: number, color: number): Part =>
  at(
    46,
    y,
    {},
    patch('#1c3838', 'M-2 20H26V262L12 280L-2 262z', 0.35),
    form(wood, 'M-40-6H40V8H-40z', { shade: 0, ink: 2.4 }),
    hilt(0, 0, 0, color),
    form(iron, 'M-9 248H9V254L0 274L-9 254z', { shade: 0, ink: 2.4 }),
    patch('#c4d0d0', 'M-8 240H8V252H-8z'),
    tag(8, 82),
  );

/** What hangs on the wall beside the cards, where a screen is so wide: 92 wide and 960 high. */
export const hungSwords = (first: number): Part =>
  all(...[30, 350, 670].map((y, index) => hung(y, (first + index) % grips.length)));

/** He has never lost one. He has never given one back, either. Short phones see him down to the chin. */
const dog: Part = at(
  566,
  1194,
  { scale: 0.62 },
  form(fur, '-62,0! -74,-60 -48,-120 44,-120 70,-60 60,0!', { shade: 12 }),
  form(fur, '-60,-176 -44,-222 0,-236 44,-222 60,-176 50,-130 0,-108 -50,-130', { shade: 9 }),
  form(shades(0xb8704c, 0x8c4c38, 0x4c2428), '-44,-220! -78,-216 -92,-168 -76,-140 -58,-168!', { shade: 0 }),
  form(shades(0xb8704c, 0x8c4c38, 0x4c2428), '44,-220! 78,-216 92,-168 76,-140 58,-168!', { shade: 0 }),
  patch('#fff8e8', oval(0, -146, 30, 24)),
  patch('#2a1f26', `${oval(0, -160, 11, 8)}${oval(-24, -184, 6)}${oval(24, -184, 6)}`),
  line('#2a1f26', 'M-14-136Q0-128 14-136M-36-202L-16-198M36-202L16-198', 3),
  tag(-4, -142),
);

/** Where arms are left before a debate: panelled, in the afternoon. */
export const swordStand: Part = all(
  fade('panels', [0x4c7c60, 0x3c6c58, 0x2c5448, 0x284c44, 0x1c3838]),
  line(
    '#1c3838',
    each(9, index => `M${80 + index * 70} 0V1386`),
    4,
    0.5,
  ),
  line(
    '#7cac84',
    each(9, index => `M${84 + index * 70} 0V1386`),
    2,
    0.35,
  ),
  shine('lamp', 0xffe0a0, 360, 1060, 420, 220, 0.45),
  hilt(96, 1062, -6, 1),
  hilt(168, 1050, 4, 0),
  at(
    236,
    1046,
    { turn: -5 },
    form(leek, '-9,210! -11,80 -24,20 -30,0! -12,16 -4,-6! 4,14 20,-2! 16,30 11,80 9,210!', {
      shade: 0,
      folds: 'M-4 20V120M4 24V110',
    }),
  ),
  hilt(304, 1056, 3, 2),
  at(370, 1050, { turn: 7 }, cord('#b87444', 'M0 210V30C0 4-26 4-26 26', 9)),
  hilt(432, 1064, -4, 3),
  tag(104, 1130),
  tag(176, 1118),
  tag(240, 1108),
  tag(312, 1124),
  tag(374, 1112),
  tag(436, 1132),
  form(wood, 'M44 1196H660L646 1386H58z', {
    shade: 18,
    ink: 3,
    folds:
      'M120 1200L126 1386M196 1200L200 1386M272 1200V1386M348 1200L344 1386M420 1200L416 1386M496 1200L490 1386M572 1200L564 1386',
  }),
  form(wood, 'M34 1184H670V1210H34z', { shade: 0, ink: 3 }),
  dog,
);

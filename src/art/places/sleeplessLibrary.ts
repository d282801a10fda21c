/*
 * Draws a sleepless night among books and, separately, the rays that mark which of three books on
 * the table is speaking. The scene is stacked from back to front: wall and window, table and
 * books, the man in bed, and then the bookcase, which hides the lower edge of his blanket.
 * Everything in it is shifted 40 to the right as a whole, while the rays are given in coordinates
 * that already contain this shift. Moving a book on the table therefore means moving its entry in
 * speakers too.
 */
import type { Drawing } from '#engine';
import { chances, pick } from '../chance';
import { fade, shine } from '../grounds/parts';
import { all, at, flat, form, line, type Part, patch } from '../ink/marks';
import { each, oval } from '../shapes';
import { gold, shades } from '../theme';
import { glimpse } from './Place';

const desk = shades(0xf0b07c, 0xa8644a, 0x5c3244);
const foot = shades(0xc88a6a, 0x7c4a48, 0x3c2438);
/**
 * Shared by the pages of golden and ghostly, so a change here recolours both books.
 */
const paper = shades(0xfffdf2, 0xf6e6c2, 0xc9a981);
const tongue = shades(0xff8a70, 0xd8382f, 0x8a1c2c);
const cover = shades(0xf0a860, 0xa8602c, 0x5a2c1c);
/**
 * For the raised upper cover only; the lower cover and the spine of the same book take their
 * colour from cover.
 */
const lid = shades(0xffc070, 0xb86a30, 0x6a3420);
const indigo = shades(0x7a78b8, 0x44407c, 0x221e48);
const cloud = shades(0xffffff, 0xdcecff, 0x8fb0e0);
const binding = shades(0xa8e0e8, 0x3f88a8, 0x1f4a70);
const blanket = shades(0x6a86c8, 0x3c4f94, 0x222c60);
const pillow = shades(0xffffff, 0xe8e4f4, 0xa8a4cc);
const skin = shades(0xfff0dc, 0xf4c9a0, 0xc98a6a);
const ledge = shades(0xc88a6a, 0x996559, 0x6a4048);
/**
 * Both boards are one path whose upper edges, 1118 and 1372, must equal the foot values given to
 * shelf, or the books would float or sink.
 */
const board = shades(0x8a5a5a, 0x6a434f, 0x4a2c44);
const frame = shades(0x7c4a54, 0x5c374a, 0x3c2440);

/**
 * The colour choice in shelf multiplies by a literal 6, the length of this list. The two have to
 * change together.
 */
const SPINES = [0x5a4a86, 0x4c4c86, 0x6a5a4e, 0x46707e, 0x7a4a6a, 0x3f5a8c] as const;
/**
 * The widths add up to 726, so a row that starts at -48 ends at 678. Both ends run in behind the
 * side posts of the case, which are drawn later and cover 622 to 684 on the right.
 */
const WIDTHS = [52, 34, 36, 34, 34, 34, 52, 34, 36, 40, 42, 40, 46, 40, 42, 34, 36, 60] as const;

/** Books that stand on a shelf and sleep. Only one of them has heard something. */
const shelf = (foot: number, awake: number): Part => {
  // One source serves the whole row, and foot is its argument as well as the baseline, so moving a
  // shelf can also change how its books look.
  const chance = chances(foot);
  const books = WIDTHS.map((wide, index) => {
    // The sum starts at -48, which is what the first book gets from an empty slice. The third gets
    // -48 + 52 + 34 = 38, so the books stand without gaps.
    const left = WIDTHS.slice(0, index).reduce((sum, width) => sum + width, -48);
    // Each book takes two values from chance, first for its height and then for its colour;
    // swapping the two steps would alter the whole row. With values from 0 to 1 a book is 82 to
    // 108 high.
    const top = foot - 82 - Math.round(chance() * 26);
    return { left, wide, top, middle: left + wide / 2, color: pick(SPINES, Math.floor(chance() * 6)) };
  });
  // The book that is awake is left out only for the closed eyelids. The mouths further down are
  // drawn from the full list, so it still gets one.
  const sleepers = books.filter((_, index) => index !== awake);
  // An index outside 0 to 17 would throw here, as there is no book to take apart. Index 8 gives a
  // book from 262 to 298 with its middle at 280, well clear of the side posts.
  const { middle, top } = books[awake];
  // Books come first, then bands and faces on top of them. The measures fit the smallest book:
  // open eyes reach 13 to either side of the middle, within a width of 34, and the mouth at 56
  // below the top stays above the lower band, which is at 70 when the height is 82.
  return all(
    ...books.map(({ left, wide, top, color }) =>
      form(flat(color), `M${left} ${top}h${wide}V${foot}h${-wide}z`, { shade: 0, line: '#12122e' }),
    ),
    line(
      '#d8b878',
      books
        .map(({ left, wide, top }) => `M${left + 4} ${top + 12}h${wide - 8}M${left + 4} ${foot - 12}h${wide - 8}`)
        .join(''),
      2.4,
      0.55,
    ),
    line(
      '#f0e4d0',
      sleepers
        .map(({ middle, top }) => `M${middle - 12} ${top + 42}q4 5 8 0M${middle + 4} ${top + 42}q4 5 8 0`)
        .join('') + books.map(({ middle, top }) => `M${middle - 3} ${top + 56}h6`).join(''),
      2.4,
      0.8,
    ),
    patch('#fff4d8', oval(middle - 8, top + 42, 5) + oval(middle + 8, top + 42, 5)),
    patch('#2a1f26', oval(middle - 8, top + 40, 2.4) + oval(middle + 8, top + 40, 2.4)),
  );
};

/**
 * In this module the name stands for this drawing and hides the browser's global window. The sky
 * colours are paired with an opacity of 0.75, so the wall painted before shows through. The bars
 * come last in order to cross moon and hills alike.
 */
const window: Part = all(
  fade(
    'night',
    [
      [0x20285c, 0.75],
      [0x2e3c78, 0.75],
      [0x45548c, 0.75],
    ],
    'M30 60H322V306H30z',
  ),
  shine('moon', 0xcfe0ff, 270, 113, 56, 56, 0.5),
  patch('#e8eeff', 'M255 113a15 15 0 1 0 30 0a15 15 0 1 0-30 0z', 0.9),
  patch('#1e2450', 'M30 276C80 246 130 250 170 268C220 240 270 244 322 266V306H30z', 0.7),
  line('#141638', 'M30 60V306H322V60M127 60V306M225 60V306M30 142H322M30 224H322', 5, 0.5),
);

/**
 * Its top at 238 is the level the books are set to. The lower cover of golden ends at 236 + 2 *
 * 1.04, about 238, whereas heavenly stays above 216 and hovers.
 */
const table: Part = all(
  form(desk, 'M342 238H700V256H342z', { shade: 0, ink: 2.8 }),
  line('#2a1f26', 'M360 247H450M480 250H600', 1.4, 0.6),
  form(foot, 'M372 256H392V268C384 272 376 268 372 262zM610 256H630V268C622 272 614 268 610 262z', { shade: 0 }),
);

/** It speaks for those who have written it. */
const golden: Part = at(
  404,
  236,
  { scale: 1.04 },
  form(flat(0x6a1c30), 'M-46-4L40-4C52-8 52-40 40-44L-44-74L-52-40L-20-34z', { shade: 0 }),
  form(paper, 'M-46-20H34V-6H-46z', { shade: 0 }),
  line('#2a1f26', 'M-44-15H30M-44-10H30', 1.4, 0.6),
  form(flat(0xfffdf2), 'M-46-20L-44-30L-38-20L-42-30L-30-20L-34-30L-22-20L-26-29L-14-20z', { shade: 0, ink: 2 }),
  form(tongue, 'M-10-24C-34-28-44-44-62-32C-70-26-74-30-80-36C-80-20-72-12-60-16C-44-20-30-8-10-12z', { shade: 0 }),
  form(cover, 'M-50-8H44C50-8 50 2 44 2H-50z', { shade: 0, ink: 2.6 }),
  at(
    36,
    -26,
    { turn: 24 },
    form(paper, 'M-80-16H2V0H-80z', { shade: 0 }),
    line('#2a1f26', 'M-78-11H0M-78-5H0', 1.4, 0.6),
    form(flat(0xfffdf2), 'M-80 0L-76 10L-70 0L-64 10L-58 0L-52 9L-46 0z', { shade: 0, ink: 2 }),
    form(lid, 'M-86-26H6C14-26 14-14 6-14H-86z', { shade: 0, ink: 2.6 }),
    form(gold, 'M-88-28H-68L-74-12H-88zM-10-28H8C14-26 14-14 8-12H-6z', { shade: 0, ink: 2.2 }),
    form(flat(0xfffdf0), 'M-64-34a12 13 0 1 0 24 0a12 13 0 1 0-24 0z', { shade: 0, ink: 2.6 }),
    patch('#2a1f26', 'M-61-33a5 6 0 1 0 10 0a5 6 0 1 0-10 0z'),
    patch('#ffffff', 'M-60-36a2 2 0 1 0 4 0a2 2 0 1 0-4 0z'),
    form(flat(0xfffdf0), 'M-40-34a12 13 0 1 0 24 0a12 13 0 1 0-24 0z', { shade: 0, ink: 2.6 }),
    patch('#2a1f26', 'M-37-33a5 6 0 1 0 10 0a5 6 0 1 0-10 0z'),
    patch('#ffffff', 'M-36-36a2 2 0 1 0 4 0a2 2 0 1 0-4 0z'),
    line('#2a1f26', 'M-66-50L-48-52M-32-54L-16-48', 3.4),
  ),
  form(cover, 'M32-46C50-46 54 2 40 2C28 2 24-44 32-46z', { shade: 0, ink: 2.6 }),
  line('#ffe08a', 'M35-34H46M36-10H48', 4),
);

/** Water stands on its pages. */
const ghostly: Part = all(
  at(
    512,
    237,
    { turn: 3, scale: 0.96 },
    form(paper, 'M-30-112H26L34-104V0H-24L-30-6z', { shade: 0, ink: 2.6 }),
    line('#2a1f26', 'M28-100V-2M31-100V-2', 1.4, 0.6),
    form(indigo, 'M-32-114H24V-2H-32z', {
      shade: 0,
      on: patch('#14102c', 'M0-120C14-70 4-40 10 0H40V-120z', 0.35),
      ink: 2.6,
    }),
    line('#c8d8f0', 'M-22-114V-2M-32-96H-22M-32-70H-22M-32-44H-22M-32-18H-22', 2.4),
    form(flat(0xe4ecdc), 'M-14-104H14V-82H-14z', { shade: 0, ink: 2 }),
    form(flat(0xf4fff4), 'M-16-62Q-10-72-2-64Q-4-52-10-52Q-16-54-16-62zM20-62Q12-72 5-64Q7-52 13-52Q20-54 20-62z', {
      shade: 0,
      ink: 2.2,
    }),
    patch('#2a1f26', 'M-11.4-58a3.4 4 0 1 0 6.8 0a3.4 4 0 1 0-6.8 0zM8.6-58a3.4 4 0 1 0 6.8 0a3.4 4 0 1 0-6.8 0z'),
    line('#2a1f26', 'M-18-72L-6-78M10-78L22-72M-6-34C-2-40 6-40 10-34', 3),
    form(
      flat(0x9fe0f0),
      'M-14-52C-18-30-20-14-18 0H-8C-10-16-8-34-7-51zM11-51C14-34 14-16 12 0H22C22-18 20-36 17-53z',
      { shade: 0, ink: 1.8 },
    ),
  ),
  form(
    flat(0x9fe0f0),
    'M470 238C478 230 548 230 556 238C552 246 540 242 534 244C526 252 506 246 498 250C490 262 484 248 470 238z',
    { shade: 0, ink: 2 },
  ),
  patch('#ffffff', 'M482 238C496 234 512 235 520 237C508 240 494 241 482 238z', 0.8),
);

/** It is still half a cloud. */
const heavenly: Part = at(
  592,
  180,
  { scale: 0.88 },
  form(
    cloud,
    'M-42 30C-62 28-62 0-42-2C-44-26-12-34 0-18C12-32 42-24 38-2C58 0 58 28 38 30C28 40 10 40 0 32C-12 40-32 40-42 30z',
    { shade: 0, on: patch('#5a7ac0', 'M20-40C40-10 30 20-30 34V50H70V-40z', 0.24), ink: 2.6 },
  ),
  patch('#2a1f26', 'M-18.6 6a3.6 4.4 0 1 0 7.2 0a3.6 4.4 0 1 0-7.2 0zM5.4 6a3.6 4.4 0 1 0 7.2 0a3.6 4.4 0 1 0-7.2 0z'),
  line('#2a1f26', 'M-9 16Q-3 22 4 16', 2.8),
  patch('#ff9a9a', 'M-31 15a6 3.6 0 1 0 12 0a6 3.6 0 1 0-12 0zM13 15a6 3.6 0 1 0 12 0a6 3.6 0 1 0-12 0z', 0.6),
  form(binding, 'M-44-14L-6-44L44-22L38-12L-4-30L-36-4z', { shade: 0, ink: 2.6 }),
  line('#fff6dc', 'M-38-10L-5-36L38-17', 3),
);

/** He has to get up early. */
const sleeper: Part = all(
  form(blanket, 'M330 340V300C340 282 420 276 460 290C520 270 600 276 700 284V346H330z', {
    shade: 0,
    on: patch('#141638', 'M420 346C440 316 470 300 700 306V350H420z', 0.35),
    folds: 'M470 296C462 308 460 322 462 336M530 288C520 304 520 320 524 336',
    ink: 2.8,
  }),
  line('#c8d8ff', 'M444 300C500 284 580 288 680 294', 5, 0.5),
  at(
    430,
    302,
    { turn: -4, scale: 0.98 },
    form(
      pillow,
      'M-66 12C-76-24-50-40-34-26C-16-16 18-16 34-26C52-40 76-22 66 12C56 40 30 34 0 32C-30 36-56 40-66 12z',
      { shade: 0, on: patch('#3a3468', 'M40-40C40 0 30 20-10 40H80V-40z', 0.26), ink: 2.6 },
    ),
    form(flat(0x3a2c44), 'M-34-30C-40-46-20-50-16-36zM34-30C40-46 20-50 16-36z', { shade: 0 }),
    line('#d8382f', 'M-30-33L-20-38M30-33L20-38', 5),
    form(skin, 'M-38-2C-38-28-20-38 0-38C20-38 38-28 38-2C38 20 20 30 0 30C-20 30-38 20-38-2z', {
      shade: 0,
      on: patch('#b5654a', 'M18-40C34-10 24 14-4 32H50V-40z', 0.28),
      ink: 2.6,
    }),
    form(
      flat(0x3a2c44),
      'M-38-4C-40-30-20-40 0-40C20-40 40-30 38-4C30-12 26-20 24-24C16-16-12-16-22-24C-26-16-32-10-38-4z',
      { shade: 0 },
    ),
    form(flat(0xfffdf6), 'M-24 2a9 9.4 0 1 0 18 0a9 9.4 0 1 0-18 0z', { shade: 0 }),
    patch('#2a1f26', 'M-17.6-2a3.6 4 0 1 0 7.2 0a3.6 4 0 1 0-7.2 0z'),
    line('#a86a70', 'M-23 14Q-15 19-7 14', 2.2),
    form(flat(0xfffdf6), 'M6 2a9 9.4 0 1 0 18 0a9 9.4 0 1 0-18 0z', { shade: 0 }),
    patch('#2a1f26', 'M12.4-2a3.6 4 0 1 0 7.2 0a3.6 4 0 1 0-7.2 0z'),
    line('#a86a70', 'M7 14Q15 19 23 14', 2.2),
    line('#2a1f26', 'M-26-10L-8-9M26-10L8-9', 3),
    line('#2a1f26', 'M-6 22H6', 2.8),
    form(skin, 'M-40-12C-56-16-60 4-50 14C-42 18-34 12-34 2z', { shade: 0 }),
    line('#2a1f26', 'M-40-4L-52-4M-39 3L-52 4', 1.4, 0.6),
    form(skin, 'M40-12C56-16 60 4 50 14C42 18 34 12 34 2z', { shade: 0 }),
    line('#2a1f26', 'M40-4L52-4M39 3L52 4', 1.4, 0.6),
  ),
  form(
    flat(0xbfeef8),
    'M497 256C503 264 502 270 497 270C492 270 491 264 497 256zM484 274C490 282 489 288 484 288C479 288 478 282 484 274z',
    { shade: 0, ink: 1.8 },
  ),
);

/** A library at night, in the light of one lamp. */
export const sleeplessLibrary: Part = at(
  40,
  0,
  {},
  fade('wall', [0x181a40, 0x262a5c, 0x34346c, 0x2c2a58], 'M-40 0H680V420H-40z'),
  window,
  shine('lamp', 0xffc870, 436, 180, 210, 170, 0.72),
  patch('#1c1838', oval(500, 262, 170, 10), 0.4),
  table,
  golden,
  ghostly,
  heavenly,
  sleeper,
  fade('case', [0x3c345c, 0x2c2a54, 0x222450, 0x1c1e44, 0x161838], 'M-40 334H680V1410H-40z'),
  form(ledge, 'M-50 330H690V346H-50z', { shade: 0, ink: 2.6 }),
  patch('#0e1030', 'M-40 346H680V364H-40z', 0.45),
  shelf(1118, 8),
  shelf(1372, 12),
  form(board, 'M-50 1118H690V1136H-50zM-50 1372H690V1390H-50z', { shade: 0, ink: 2.6 }),
  form(frame, 'M-44 346H18V1410H-44zM622 346H684V1410H622z', { shade: 0, ink: 2.6 }),
);

/** Where the three on the table are marked. */
export const SPEAKERS = { left: 330, top: 96, width: 364, height: 150 } as const;
/**
 * Centre x, centre y and inner radius of the rays, from left to right. The x values include the
 * scene's shift: golden stands at 404, and 404 + 40 = 444.
 */
const speakers = [
  [444, 204, 72],
  [554, 190, 70],
  [634, 184, 50],
] as const;

/** Marks the one of the three who has the word: the kind that is shown. */
export const speaker = (kind: number): Drawing => {
  // Kinds count from 1 and the list from 0, so kind 1 is the leftmost book.
  const [x, y, near] = pick(speakers, kind - 1);
  const ray = (index: number) => {
    // Seven rays split the upper half circle into eight equal parts, from 22.5 to 157.5 degrees,
    // so none lies flat. Index 3 is the upright one.
    const angle = (Math.PI * (index + 1)) / 8;
    // Hides the imported at inside this function. Both terms are subtracted because y grows
    // downwards: the rays point up and run from left to right. For kind 1 the upright ray goes
    // from 444 132 to 444 120.
    const at = (far: number) => `${Math.round(x - far * Math.cos(angle))} ${Math.round(y - far * Math.sin(angle))}`;
    return `M${at(near)}L${at(near + 12)}`;
  };
  // The rays of all three books have to stay inside SPEAKERS, which spans 330 to 694 across. The
  // tightest is the last ray of kind 3, which ends at x = 691.
  return glimpse(line('#ffe9a8', each(7, ray), 4.4), SPEAKERS);
};

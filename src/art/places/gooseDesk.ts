/*
 * Paints the space behind an inn's counter: a rainy window at the left, a shelf of scrolls at the
 * right, a lantern between them, and a goose among papers on the desk. The order of the parts is
 * their depth. The desk begins at y 326 and so covers the bottom of the shelf, and papers and
 * goose come last because they stand on it. One footprint shape serves for the stamps on the
 * papers and for the goose's medal, turned and scaled in each place.
 */
import { fade, shine } from '../grounds/parts';
import { all, at, form, line, type Part, patch } from '../ink/marks';
import { each, oval } from '../shapes';
import { gold, shades } from '../theme';

/**
 * The middle tone is the brightest here, while the other palettes run from light to dark.
 */
const room = shades(0x3c2634, 0x5c3638, 0x3a2233);
const board = shades(0x7a4a3c, 0x54303a, 0x38202f);
const desk = shades(0xf0b478, 0xb87048, 0x84483a);
const post = shades(0xd89a64, 0x8e5438, 0x4a2830);
const paper = shades(0xfffdf2, 0xf6e6c2, 0xc9a981);
const dish = shades(0x8fc3ab, 0x3f8074, 0x204a50);
const light = shades(0xfffbd0, 0xffd070, 0xf0843c);
const feet = shades(0xffc870, 0xf08a34, 0xa84c1c);
const down = shades(0xffffff, 0xfbf8f0, 0xc8c4dc);
const wing = shades(0xffffff, 0xf2eef4, 0xb4aed0);
const sash = shades(0xf07a55, 0xc4382f, 0x7a1c28);
const beak = shades(0xffd884, 0xf08a34, 0xa84c1c);
const ears = shades(0x4a4464, 0x37304c, 0x241c34);
const cap = shades(0x5a5478, 0x2c2440, 0x181022);
const jade = shades(0xb8f0d8, 0x4fa890, 0x20605c);
const INK = '#2a1f26';

/** Where its foot was, on (0, 0). */
const FOOTPRINT =
  'M0 12C-5 10-5 4-3 0L-17-13C-14-17-9-15-7-13L-3-20C-1-24 3-24 4-20L7-13C10-16 15-17 17-13L4 0C5 4 5 10 0 12z';

/**
 * The frame is one path drawn three times: 15 wide in ink, 9 wide in wood, which leaves 3 of ink
 * on each side, then a thin gleam. The view ends at x 330 and y 306, just under the inner edges of
 * the frame at 328.5 and 304.5, so keep that overlap when moving either.
 */
const rainyWindow: Part = all(
  fade('evening', [0x232a50, 0x343a66, 0x5a4c76, 0x84627e], 'M-40 84H330V306H-40z'),
  patch(
    '#3a3358',
    'M-40 236C0 220 50 224 80 238C110 222 130 226 150 236C190 204 220 210 250 232C280 222 310 222 330 230V306H-40z',
    0.8,
  ),
  patch('#2a2848', 'M-40 274C90 256 200 268 330 258V306H-40z', 0.9),
  line(
    '#b9c8e4',
    'M40 100l-6 30M96 126l-6 30M150 98l-6 30M206 132l-6 30M262 104l-6 30M310 140l-6 30M66 186l-6 30M126 180l-6 30M180 196l-6 30M236 186l-6 30M290 206l-6 30M44 240l-5 24M110 236l-5 24M160 250l-5 24M216 244l-5 24M274 254l-5 24',
    1.8,
    0.25,
  ),
  line(INK, 'M12 80V312H336V80', 15),
  line('#9c6040', 'M12 80V312H336V80', 9),
  line('#e0a068', 'M15 84V308H332', 2, 0.7),
);

/** Scrolls in each pigeonhole of the shelf, by row. */
const SCROLLS = [
  [1, 3, 1, 3],
  [4, 2, 4, 3],
  [3, 1, 3, 1],
];
/**
 * `step` runs from one hole to the next and `size` is only the height; the width of 62 is written
 * into the path below. That leaves boards of 12 between rows and 10 between columns.
 */
const HOLE = { left: 364, top: 104, step: 72, size: 60 } as const;

const shelf: Part = all(
  form(board, 'M352 70H720V330H352z', { shade: 0, ink: 2.6 }),
  ...SCROLLS.flatMap((row, down) =>
    row.map((count, across) => {
      // Row 1, column 2 gives 364 + 144 = 508 and 104 + 72 = 176. Inside this callback `down` is
      // the row number and hides the palette of that name.
      const [x, y] = [HOLE.left + across * HOLE.step, HOLE.top + down * HOLE.step];
      // The fourth lies on the others.
      const ends = (radius: number) =>
        each(count, index => oval(x + 13 + (index % 3) * 18, y + (index < 3 ? 50 : 33), radius));
      // The same centres are drawn twice, first as paper and then as a dark core. Ends stand 18
      // apart and are 17.2 across, so three fill the floor of a hole; the fourth has remainder 0
      // and lies 17 above the first. Six is the most a hole can show: a seventh would fall exactly
      // on the fourth.
      return all(
        patch('#2c1828', `M${x} ${y}h62v${HOLE.size}h-62z`, 0.85),
        patch('#b08a70', ends(8.6), 0.9),
        patch('#6a4644', ends(3.4)),
      );
    }),
  ),
);

/**
 * Hangs across the gap between window and shelf, so it must be drawn after both. The glow stays
 * outside the scaled group and keeps its full radius of 120, whereas the lantern shrinks to 0.78.
 */
const lantern: Part = all(
  shine('lamplight', 0xffcf7a, 352, 146, 120, 120, 0.75),
  at(
    340,
    146,
    { scale: 0.78 },
    line(INK, 'M0-90V-38', 5),
    form(light, 'M-32 0C-32-28-20-38 0-38C20-38 32-28 32 0C32 28 20 38 0 38C-20 38-32 28-32 0z', {
      shade: 0,
      ink: 2.8,
    }),
    line(INK, 'M-14-36C-22-16-22 16-14 36M14-36C22-16 22 16 14 36M0-38V38', 1.4, 0.6),
    form(gold, 'M-18-44H18V-35H-18zM-18 35H18V44H-18z', { shade: 0, ink: 2.4 }),
    line('#d0402f', 'M0 44V66M-6 44V60M6 44V60', 3.4),
  ),
);

/** It has signed each errand since the board was put up. */
const goose: Part = at(
  516,
  346,
  { scale: 1.04 },
  patch('#3a1a28', oval(10, 4, 74, 9), 0.45),
  form(feet, 'M14-50L30-50L26-8L52 0L48 7L8 7L-8 3L14-8z', { shade: 0, ink: 2.4 }),
  form(feet, 'M-34-70L-16-62C-24-50-34-46-46-46L-46-34L-58-16L-66-28L-80-18L-78-36L-94-40L-80-52C-60-60-44-58-34-70z', {
    shade: 0,
    ink: 2.4,
  }),
  patch('#d0402f', 'M-50-40L-58-18L-66-30L-79-20L-77-37L-92-41L-76-46z'),
  line('#d0402f', 'M-62-12v8M-80-12v5', 4),
  form(
    down,
    'M-58-92C-66-60-40-34 0-34C50-34 76-56 86-84C94-104 108-116 118-132C92-134 84-122 66-124C40-130 10-122-10-118C-16-140-22-160-24-178C-26-196-36-208-52-206C-72-204-78-186-68-174C-56-160-54-120-58-92z',
    {
      shade: 0,
      on: all(
        patch('#8f88b8', 'M-60-70C-20-40 50-46 84-90L130-130V-20H-70z', 0.38),
        patch('#8f88b8', 'M-30-180C-30-150-20-120-8-112L6-124L-10-190z', 0.3),
      ),
      ink: 2.8,
    },
  ),
  form(wing, 'M4-104C30-118 62-110 96-122C90-84 62-62 30-64C10-66-4-84 4-104z', { shade: 0, ink: 2.4 }),
  line(INK, 'M34-70C50-74 64-84 74-98M22-78C40-82 56-92 66-104', 1.4, 0.6),
  form(sash, 'M-58-128L-24-138C-8-112 8-82 30-48L8-36C-20-60-44-90-58-128z', { shade: 0, ink: 2.4 }),
  line(INK, 'M-46-122C-28-92-8-64 16-46', 1.4, 0.6),
  form(gold, oval(-12, -80, 13), { shade: 0, ink: 2.2 }),
  at(-12, -78, { scale: 0.5 }, patch('#94601f', FOOTPRINT)),
  form(
    beak,
    'M-70-192C-92-190-108-182-118-172C-104-170-98-168-92-168C-100-164-106-160-108-156C-92-156-74-162-66-172z',
    { shade: 0, ink: 2.4 },
  ),
  line(INK, 'M-92-168L-72-174', 1.4, 0.6),
  patch('#2a1f26', oval(-56, -188, 4.8)),
  patch('#ffffff', oval(-57.5, -190, 1.6)),
  line(INK, 'M-68-198L-48-194', 4),
  form(
    ears,
    'M-22-206C4-214 20-206 26-200C18-192 0-192-22-198zM-72-206C-96-220-114-214-120-208C-112-198-94-196-72-198z',
    { shade: 0, ink: 2.2 },
  ),
  form(cap, 'M-76-198C-76-212-70-218-64-220C-62-236-34-238-30-222C-22-220-18-212-20-198C-36-206-60-206-76-198z', {
    shade: 0,
    ink: 2.4,
  }),
  line(INK, 'M-64-218C-52-224-40-224-30-220', 1.4, 0.6),
  form(jade, oval(-48, -211, 5), { shade: 0, ink: 1.8 }),
);

/**
 * The pile is built from the bottom up, from y 334 to 298. Each sheet is 9 high and the next
 * starts 9 higher, so they meet without a gap; odd ones shift by 6 to look loosely stacked. Stamps
 * follow the sheet they mark, or the paper would hide them.
 */
const papers: Part = all(
  form(paper, 'M336 332L470 324L490 366L344 374z', { shade: 0, ink: 2.4 }),
  line(INK, 'M354 340L404 337M356 349L396 346M358 358L390 356', 1.4, 0.6),
  at(432, 349, { turn: -80, scale: 1.2 }, patch('#c4382f', FOOTPRINT)),
  ...[334, 325, 316, 307, 298].map((y, index) =>
    form(paper, `M${60 + (index % 2) * 6} ${y}h96l6 9h-108z`, { shade: 0, ink: 2 }),
  ),
  form(paper, 'M62 289L150 285L164 298L58 300z', { shade: 0, ink: 2.2 }),
  at(110, 293, { turn: 84, scale: 0.5 }, patch('#c4382f', FOOTPRINT)),
  form(dish, 'M556 338C556 326 624 326 624 338V350C624 362 556 362 556 350z', { shade: 0, ink: 2.4 }),
  patch('#d0402f', oval(590, 338, 28, 7)),
);

/** Behind the counter of an inn, on a wet evening; the planks of the counter go on below the list. */
export const gooseDesk: Part = at(
  40,
  0,
  {},
  form(room, 'M-40 0H680V420H-40z', { shade: 0, ink: 0 }),
  rainyWindow,
  shelf,
  lantern,
  form(desk, 'M-50 326H690L700 372H-60z', {
    shade: 'M420 320H700V380H380z',
    folds: 'M40 338H240M300 352H420M500 340H600',
    ink: 2.8,
  }),
  fade('planks', [0x643a38, 0x4a2a34, 0x38202f, 0x2a1828, 0x221424], 'M-40 372H680V1400H-40z'),
  patch('#1c0f1e', 'M-40 372H680V392H-40z', 0.45),
  line('#1c0f1e', 'M80 392V1400M240 392V1400M400 392V1400M560 392V1400', 2.4, 0.5),
  form(post, 'M-10 392H16V1400H-10z', { shade: 0, ink: 2.6 }),
  form(post, 'M624 392H650V1400H624z', { shade: 0, ink: 2.6 }),
  papers,
  goose,
);

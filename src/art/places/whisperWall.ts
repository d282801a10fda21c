/*
 * Lines up four whisperers and a sleeping cat behind a garden wall, under a sky with a piece
 * missing. Each figure is drawn around its own origin and then scaled into place. The wall, its
 * ears and the coping are painted after the figures, so everything below about y = 220 disappears
 * and the bodies need no lower end. Glances lead along the row: iris, pupil and glint of an eye
 * are shifted together, while the white and the lid stay where they are. The whole scene is moved
 * right by 40, so its own x values start below zero.
 */
import { fade, shine } from '../grounds/parts';
import { skins } from '../ink/face';
import { all, at, form, line, type Part, patch } from '../ink/marks';
import { felt, linen, red } from '../ink/stuffs';
import { each, oval } from '../shapes';
import { shades } from '../theme';

/**
 * Dresses the woman with the headscarf. Her raised sleeve is drawn outside her scaled group, in
 * the coordinates of the scene, so it does not follow if that group is moved.
 */
const orange = shades(0xf4b05a, 0xcc7432, 0x7c3c24);
/**
 * For the coat of the man in the middle and for both his sleeves, which are separate pieces and
 * have to match it.
 */
const green = shades(0x7cc49c, 0x3f8468, 0x20504c);
const violet = shades(0xb89adc, 0x6e5299, 0x3c2c62);
/**
 * The fallen piece on the hat and the two splinters beside it share this set. The gap it left
 * overhead has darker colours of its own.
 */
const sky = shades(0xa8e8f8, 0x54b0e0, 0x2c68ac);
/**
 * Face and hands of the man in the middle only; the other faces take their colours from skins.
 */
const pale = shades(0xfff6ee, 0xf8e0d2, 0xd0a498);
/**
 * The tail repeats the middle colour and the stripes the darkest one as text values. The tail is
 * drawn as two lines on the same curve, 15 wide in ink and 10 wide in fur, which leaves an outline
 * of 2.5 on either side.
 */
const fur = shades(0xffd08a, 0xec9a4c, 0xa8582c);
/**
 * The middle colour is also the first colour of the wall, so the ears seem to grow out of it.
 * Change one and the other has to follow.
 */
const plaster = shades(0xb8dcd0, 0x7fb4ac, 0x4e8488);
/**
 * Colours both the flat band on top of the wall and the row of rounded tiles, so the two read as
 * one piece.
 */
const coping = shades(0x6a8c94, 0x3c5c6c, 0x28404e);
const INK = '#2a1f26';

/** One of many eyes. Each looks where the next one is. */
const eye = (x: number, y: number, iris: string, aside = 0, up = 0): Part =>
  all(
    patch('#ffffff', oval(x, y, 9.5, 9.2)),
    patch(iris, oval(x + aside, y + up, 6, 6.6)),
    patch('#1c1218', oval(x + aside, y + up, 3, 3.6)),
    patch('#ffffff', oval(x + aside - 2, y + up - 3, 2, 2.2)),
    line(INK, `M${x - 11} ${y - 2}C${x - 8} ${y - 11} ${x + 7} ${y - 12} ${x + 11} ${y - 3}`, 3.8),
  );

/** Three fingers over the coping. */
const fingers = (x: number): Part =>
  all(
    ...[10.3, 13, 12.7].map((long, finger) =>
      form(skins.rosy, `M${x + finger * 8.6} 205v${long}c0 6 8 6 8 0v-${long}c0-5-8-5-8 0z`, { shade: 0, ink: 1.9 }),
    ),
  );

/**
 * The head is mirrored, so an eye shifted by -3 looks right in the scene, towards the whispering
 * neighbour. The fingers stay outside that group: they are given in scene coordinates, keep their
 * size and are painted over the head. Each hand starts at the x passed in and takes about 25 to
 * the right, three fingers of 8 at steps of 8.6.
 */
const girl: Part = all(
  at(
    92,
    211,
    { scale: 0.66, isMirrored: true },
    form(skins.rosy, 'M48-22C58-26 64-14 58-2C54 8 48 8 44 4z', { shade: 0, ink: 2.8 }),
    form(skins.rosy, 'M-48-16C-52 24-34 56 0 58C34 56 50 24 46-16C40-56-40-56-48-16z', { shade: 0, ink: 3 }),
    patch('#f0907a', oval(-30, 12, 8, 5) + oval(24, 12, 9, 5), 0.6),
    eye(-24, -6, '#5a3424', -3, -3),
    eye(14, -6, '#5a3424', -3, -3),
    line(INK, 'M-36-26C-30-30-22-30-16-27M4-28C12-32 20-31 26-26', 4.4),
    form(felt, oval(-34, -66, 17) + oval(36, -66, 17), { shade: 0, ink: 2.8 }),
    line('#d0402f', 'M-44-53H-24M26-53H46', 6),
    form(
      felt,
      'M-52-10C-60-50-30-62 0-62C34-62 58-46 50-8C44-14 40-22 38-32C26-30 14-34 6-42C-6-32-24-30-38-34C-42-26-46-18-52-10z',
      { shade: 0, ink: 2.8 },
    ),
  ),
  fingers(48),
  fingers(116),
);

/**
 * Centres of the spots on the headscarf, in the same coordinates as its outline, so they shrink
 * and turn round with the head. The spot at -24, -50 ends up near 250, 142 in the scene. The
 * outlines are joined into a single patch, and as const keeps every entry a pair of two numbers.
 */
const dots = [
  [-24, -50],
  [2, -46],
  [26, -38],
  [44, -20],
  [18, -56],
  [-42, -28],
  [48, 4],
] as const;

/** Whispers behind a hand what everybody knows. */
const gossip: Part = all(
  at(
    232,
    180,
    { scale: 0.76, isMirrored: true },
    form(orange, 'M-60 84C-58 60-40 54-18 50H26C56 54 78 62 82 84z', {
      shade: 0,
      ink: 2.8,
      folds: 'M40 60C46 66 50 74 50 84',
    }),
    form(skins.rosy, 'M-50-10C-58 22-42 54-8 58C28 56 48 32 48-6C44-50-40-52-50-10z', {
      shade: 'M24-50C36-20 30 40 0 60H70V-50z',
      ink: 2.6,
    }),
    patch('#ee8068', oval(-34, 22, 9, 6) + oval(20, 22, 11, 6), 0.55),
    line(INK, 'M-42 4C-38-5-26-5-20 3M2 3C8-6 20-6 27 3', 4),
    line('#4a2c22', 'M-42-12C-36-20-26-20-20-15M2-16C10-22 20-20 26-13', 4),
    line(INK, 'M-12 10C-17 18-19 24-12 26', 2),
    form(shades(0x8c2a2c, 0x8c2a2c, 0x6a1c24), 'M-32 36C-28 30-14 30-10 37C-12 48-28 48-32 36z', { shade: 0 }),
    form(red, 'M-54 2C-64-42-34-66 4-64C44-62 64-32 52 18C46 10 42-6 36-22C14-24-10-28-26-38C-36-28-46-14-54 2z', {
      shade: 0,
      ink: 2.6,
      on: patch('#ffe3b0', dots.map(([x, y]) => oval(x, y, 4.4)).join('')),
    }),
    form(red, 'M48-14C62-26 78-20 76-8C74 2 60 0 50-4zM48-4C62 2 70 16 62 22C54 24 48 10 46 2z', { shade: 0 }),
  ),
  form(
    skins.rosy,
    'M262 232L258 214C250 206 250 198 256 195L259 184C260 178 267 178 267 184L268 180C270 174 277 176 276 182C281 178 286 182 284 188L280 212L278 232z',
    { shade: 0, ink: 2, folds: 'M267 184L265 196M276 182L273 196' },
  ),
  form(orange, 'M246 240C248 222 258 216 284 218L290 240z', { shade: 0, ink: 2.2 }),
);

/**
 * Only the left sleeve is written down; the right one is the same path mirrored. Both are moved by
 * -2 and 40, so they reach from -72 to -16 and from 12 to 68. The folded hands are painted after
 * them and fill the space in the middle.
 */
const sleeve = 'M-70 60C-62 36-48 22-30 14L-14 36C-26 46-34 56-38 72z';

/** 方正言, of whom it is said that what he says comes true. He keeps his mouth shut, since a piece of the sky fell on his hat. */
const truthful: Part = at(
  325,
  176,
  { scale: 0.75 },
  form(green, 'M-72 90C-70 62-50 54-24 50H26C56 54 72 64 76 90z', { shade: 0, ink: 2.8 }),
  form(pale, 'M46-8C58-14 64 0 58 12C54 20 48 18 44 14z', { shade: 0 }),
  form(pale, 'M-44-20C-50 24-38 50-6 60C28 52 46 24 44-20C38-46-38-46-44-20z', {
    shade: 'M24-60C36-20 30 40 0 60H70V-50z',
    ink: 2.6,
  }),
  eye(-24, 0, '#3a2a30'),
  eye(15, 0, '#3a2a30'),
  line(INK, 'M-38-20C-32-28-24-28-17-24M4-25C12-31 22-30 30-22', 4.6),
  form(felt, 'M-48-22C-46-34-44-40-40-44H40C46-40 48-32 48-18C30-30-30-32-48-22z', { shade: 0, ink: 2.6 }),
  form(felt, 'M-40-38L-44-76H44L40-38C20-44-20-44-40-38z', {
    shade: 0,
    ink: 2.6,
    on: patch('#9a94c0', 'M-36-72L-32-44L-24-46L-26-72z', 0.5),
  }),
  line('#e8bc62', 'M-40-52L0-42L40-52', 3.4),
  patch('#4fa890', oval(0, -44, 5, 6)),
  at(
    4,
    -84,
    { turn: -9 },
    form(sky, 'M-74 4L-62-16L-34-12L-18-30L6-20L30-32L44-14L72-16L62 6L70 18L36 12L16 22L-6 10L-36 18L-46 6z', {
      shade: 'M-74 4L-46 6L-36 18L-6 10L16 22L36 12L70 18V30H-74z',
      ink: 2.8,
      on: patch('#ffffff', 'M-46 0C-46-10-34-12-30-6C-24-14-10-10-12 0zM16 4C16-8 30-12 36-4C44-10 54-4 50 4z'),
    }),
  ),
  form(sky, 'M62-60L72-66L78-56L68-50zM-66-52L-58-60L-52-50z', { shade: 0, ink: 2 }),
  at(-2, 40, {}, form(green, sleeve, { shade: 0, ink: 2.6 })),
  at(-2, 40, { isMirrored: true }, form(green, sleeve, { shade: 0, ink: 2.6 })),
  form(
    pale,
    'M-38 34C-36 22-26 18-14 20L24 22C32 22 34 30 26 32L30 34C36 38 32 44 26 43C26 50 18 52 12 50L-18 52C-30 52-38 46-38 34z',
    { shade: 0, ink: 2.6, folds: 'M26 32L0 31M26 43L0 41' },
  ),
  form(pale, 'M36 36C36 24 26 18 16 22L-10 34C-16 38-12 44-6 42C-10 48-4 52 2 50L18 54C30 52 36 46 36 36z', {
    shade: 0,
    ink: 2.6,
    folds: 'M-6 42L10 36',
  }),
);

/** He has not understood a word, and will pass it on. */
const grandfather: Part = at(
  422,
  194,
  { scale: 0.74 },
  form(violet, 'M-70 84C-66 62-46 54-22 50H26C56 54 74 64 78 84z', { shade: 0, ink: 2.8 }),
  form(skins.tan, 'M-46-14C-52 24-40 54-8 60C28 56 48 28 46-14C40-60-40-60-46-14z', {
    shade: 'M24-60C40-20 30 40 0 60H70V-60z',
    ink: 2.6,
    on: patch('#fff6ea', 'M-30-36C-24-46-10-48-2-46C-14-42-22-36-26-30z', 0.7),
  }),
  form(skins.tan, 'M44-8C58-18 68-4 62 12C58 24 48 22 44 16z', { shade: 0, folds: 'M50-2C56-4 58 4 53 10' }),
  form(linen, 'M30-34C44-38 54-28 50-12C46-6 40-10 38-18z', { shade: 0, ink: 2.2 }),
  eye(-26, 4, '#4a3a40', -4),
  eye(12, 4, '#4a3a40', -4),
  form(
    linen,
    'M-40-14C-34-26-22-24-16-14C-24-16-34-14-46-2C-46-8-44-12-40-14zM0-16C8-26 24-26 30-14C36-8 38 0 36 8C30-6 16-14 0-16z',
    { shade: 0, ink: 2 },
  ),
  form(skins.rosy, 'M-18 8C-26 18-28 28-18 30C-10 32-4 28-6 22', { shade: 0, ink: 2.2 }),
  form(linen, 'M-14 32C-30 30-44 40-50 54C-38 52-30 50-22 46C-24 62-16 78-6 86C10 80 30 62 40 30C28 36 6 30-14 32z', {
    shade: 0,
    folds: 'M-4 44C-4 58 0 68 0 76M12 42C14 52 12 60 10 66',
  }),
  form(
    skins.tan,
    'M58 64L52 34C50 18 58-8 66-18C72-22 76-16 74-8C80-14 86-8 82 0C88-2 92 4 88 10C92 12 92 18 88 22L80 42L82 66z',
    { shade: 0, folds: 'M74-8L68 8M82 0L75 14M88 10L80 22' },
  ),
  form(violet, 'M48 88C48 62 56 52 88 54L98 88z', { shade: 0, ink: 2.6 }),
);

/** Knows all of it, and sleeps. */
const cat: Part = at(
  566,
  222,
  { scale: 0.9 },
  line(INK, 'M46-8C78-2 92-18 82-34', 15),
  line('#ec9a4c', 'M46-8C78-2 92-18 82-34', 10),
  form(fur, 'M-46 2C-52-26-26-44 6-42C44-40 62-24 60 2z', {
    shade: 0,
    on: patch('#a8582c', 'M10-46L18-26L26-44zM32-40L36-20L46-36z', 0.8),
  }),
  form(
    fur,
    'M-74-22C-78-34-78-50-74-60C-66-58-60-54-56-48C-48-51-40-51-33-48C-28-54-22-58-15-60C-12-50-13-36-18-24C-24-6-66-4-74-22z',
    {
      shade: 0,
      on: all(
        patch('#a8582c', 'M-48-52L-44-38L-40-52z', 0.8),
        patch('#fff4e0', 'M-56-18C-52-26-40-26-36-18C-38-8-54-8-56-18z'),
      ),
    },
  ),
  patch('#f4a0a0', 'M-71-52L-69-40L-61-46zM-19-52L-21-41L-29-46z'),
  line(INK, 'M-65-29C-62-25-57-25-54-29M-38-29C-35-25-30-25-27-29', 2.8),
  patch('#c04848', 'M-49-23h7l-3.5 4z'),
  line(
    INK,
    'M-45-19C-46-15-50-14-52-16M-45-19C-44-15-40-14-38-16M-70-20L-84-22M-70-16L-83-13M-22-20L-9-23M-22-16L-10-13',
    1.5,
  ),
  form(linen, 'M-44 2C-46-8-30-10-28 2zM-22 2C-22-8-8-8-6 2z', { shade: 0, ink: 2 }),
);

/**
 * Both hills go down to 260, far below the top of the wall. A paler strip painted after them
 * covers their feet from 204 onwards, so only the outline above that height matters.
 */
const hill = (outline: string): Part => patch('#8cc4b8', outline);

/**
 * Hangs from y = 88, where the branches are, and grows by 8 for each pair of leaves, while the
 * pairs themselves are 9 apart. With two pairs the stem ends at 104 and the right-hand leaves
 * begin at 92 and 101, the left-hand ones 3 lower. Each leaf is closed by a curve back to its
 * start, so it can be filled.
 */
const vine = (x: number, leaves: number): Part =>
  all(
    line('#5a9c78', `M${x} 88q5 ${leaves * 4} 0 ${leaves * 8}`, 2.4),
    patch(
      '#5a9c78',
      each(
        leaves,
        index => `M${x + 1} ${92 + index * 9}q9 1 11 10q-10 0-11-10M${x + 1} ${95 + index * 9}q-9 2-10 10q9-1 10-10`,
      ),
    ),
  );

/** The piece that is missing up there. */
const hole: Part = all(
  form(
    shades(0x2c3c84, 0x243070, 0x1c2458),
    'M196 92L214 84L240 88L262 82L286 96L268 104L280 116L250 110L230 120L222 106L204 108z',
    {
      shade: 0,
      ink: 2,
      line: '#5c8cb4',
    },
  ),
  patch('#fff4c0', oval(236, 97, 2.4) + oval(256, 101, 1.8) + oval(220, 95, 1.6)),
);

/** An ear on the wall. Walls have them. */
const ear = (x: number, isMirrored: boolean): Part =>
  at(
    x,
    330,
    { scale: 1.1, isMirrored },
    form(plaster, 'M30-30C16-66-44-56-42-8C-40 22-26 26-22 44C-18 62 6 64 10 46C14 28 30 26 26 8C22-4 34-14 30-30z', {
      shade: 0,
      ink: 2.6,
      folds: 'M14-30C-8-46-30-30-28-6C-26 10-16 14-12 28M8-18C-6-24-16-14-12 0C-2 0 4 8-2 20',
    }),
  );

/**
 * Half circles 32 wide at steps of 40, which leaves gaps of 8. The first begins at -40 and the
 * last ends at 672, inside the width of the wall. The arc flags make them hang downwards, to 246,
 * so they reach 4 below the edge of the coping.
 */
const tiles = each(18, index => `M${index * 40 - 40} 230a16 16 0 0 0 32 0z`);

/** Behind a garden wall everybody whispers about everybody. */
export const whisperWall: Part = at(
  40,
  0,
  {},
  fade('morning', [0x8fd0cc, 0xc4e8d4, 0xfff0c4, 0xffe0a8], 'M-44 0H684V260H-44z'),
  shine('sun', 0xfff8d0, 320, 150, 250, 130),
  hole,
  hill('M-44 204L-10 190C30 150 70 140 104 116L110 108L118 116C150 140 186 150 216 168V260H-44z'),
  hill('M430 178C470 160 510 142 540 116L546 108L554 116C580 140 610 152 650 164L684 174V260H430z'),
  patch('#b8dcc8', 'M-44 204H684V260H-44z'),
  patch('#a6d6bc', 'M260 200C250 176 276 166 290 174C296 152 332 150 338 172C356 164 378 178 366 200V260H260z'),
  line('#4c8a70', 'M-44 80C20 90 110 84 170 92M684 80C600 92 540 84 470 92', 5),
  vine(14, 7),
  vine(4, 5),
  vine(160, 2),
  vine(630, 7),
  vine(618, 3),
  vine(486, 2),
  girl,
  gossip,
  truthful,
  grandfather,
  cat,
  fade('wall', [0x7fb4ac, 0x5c948f, 0x41727a, 0x2e5464, 0x243f54], 'M-44 222H684V1400H-44z'),
  line(
    '#24485a',
    'M30 300H120M70 340H160M520 300H600M470 350H540M20 900H120M500 890H610M90 944H240M420 946H560',
    2,
    0.3,
  ),
  ear(150, false),
  ear(490, true),
  form(coping, 'M-44 220H684V242H-44z', { shade: 0 }),
  line('#b8d8d4', 'M-44 226H684', 2, 0.7),
  form(coping, tiles, { shade: 0, ink: 2 }),
);

/*
 * Draws a waterfall between two cliffs, with a rope bridge, a tea table and a great sword in front
 * of it. The scene is 720 wide, and one cliff serves for both sides by being mirrored about the
 * middle, x 360. The bridge, table and sword form beforeFall, which is exported for use without
 * the scenery, as is the table. Order matters: the pool begins at 640 and follows beforeFall, so
 * the water covers the foot of the blade, which reaches 704. The foam, the spray and the stage
 * come after that.
 */
import { azure, crimson, fade, flag, mist, puddle, ridge, shine } from '../grounds/parts';
import { all, at, cord, form, line, type Part, patch } from '../ink/marks';
import { fluffy } from '../ink/wear';
import { each, oval } from '../shapes';
import { gold, shades } from '../theme';

/**
 * Used for the cliffs and for the stage in the pool, which keeps them one kind of stone.
 */
const rock = shades(0xe4dca0, 0x7a9474, 0x2c4c4c);
const wood = shades(0xf0bc84, 0xa8683c, 0x5c3428);
const clay = shades(0xe89c74, 0xa8503c, 0x5c2430);
const china = shades(0xffffff, 0xe8f0ec, 0x9cb8c0);
const steel = shades(0xffffff, 0xb4c8d4, 0x54707c);
const silk = shades(0xf49a78, 0xb8403c, 0x6c1c2c);
/**
 * The foam is drawn with an ink of 0, unlike the other forms here, so these pale colours alone
 * have to set it off from the pool.
 */
const foam = shades(0xffffff, 0xf0faf4, 0xb0d8d0);

/**
 * The left side; the right one is the same part mirrored at 720. Its uneven edge covers the
 * straight sides of the fall, which begin at 214. The ledge comes last because it hides the gap
 * between the upper and the lower rock, from 440 to 470. Its top is near 424, the height at which
 * both flags are planted, so the ledge and the flags have to move together.
 */
const cliff: Part = all(
  form(rock, '-30,0! 214,0! 238,60 216,130 252,210 232,300 254,380 236,430! -30,440!', {
    shade: 44,
    ink: 3,
    folds: 'M170 0L184 90L150 170L176 270L150 360M100 40L90 160L116 250L96 400',
  }),
  line('#fff0b0', 'M218 6C250 60 206 120 220 136C270 210 224 280 236 300C262 370 250 400 240 424', 4, 0.85),
  form(rock, '-30,470! 226,450! 216,520 180,580 196,660 150,760 -30,800!', {
    shade: 40,
    ink: 3,
    folds: 'M120 470L104 560L130 640',
  }),
  form(rock, '-30,424! 236,418! 264,434! 238,458! -30,468!', { shade: 'M-30 440L264 434L238 470H-30z', ink: 3 }),
);

/** The sword that they came to talk about. The water makes way for it. */
const sword: Part = at(
  360,
  204,
  {},
  form(steel, 'M-38 96H38V500H-38z', { shade: 'M2 90H44V506H2z', ink: 3 }),
  line('#ffffff', 'M-26 110V490', 5, 0.9),
  form(gold, '-104,58! -92,84 -52,104 0,112 52,104 92,84 104,58! 60,72 0,66 -60,72', { shade: 8, ink: 3 }),
  form(silk, 'M-14 14H14V70H-14z', { shade: 6, ink: 2.8, folds: 'M-14 30L14 22M-14 44L14 36M-14 58L14 50' }),
  form(gold, oval(0, 6, 19), { shade: 5, ink: 2.8 }),
  form(silk, oval(0, 88, 12), { shade: 0, ink: 2.2 }),
  line('#ffffff', 'M-110 52C-124 76-122 110-126 140M110 52C124 76 122 110 126 140', 7, 0.9),
);

/**
 * Seventeen boards along a sagging curve, centred on x 360. The 124 is half the span, 16 * 15.5 /
 * 2, and must follow a change of count or spacing. At index 0, x is 236 and the bracket is 0, so y
 * is 438; at index 8, x is 360 and y is 472. Each board is 12 wide on a step of 15.5, which leaves
 * a narrow gap. The rope and its posts have formulas of their own that follow a similar sag, and
 * the small table stands at about (287, 458), where this curve gives 460. A new sag means
 * adjusting those too.
 */
const planks = each(17, index => {
  const x = 236 + index * 15.5;
  const y = Math.round(438 + 34 * (1 - ((x - 360) / 124) ** 2));
  return `M${Math.round(x - 6)} ${y - 5}h12v9h-12z`;
});

/** They fight until it has cooled down. */
export const table: Part = at(
  360,
  468,
  {},
  form(wood, 'M-50-34H50V-25H40V0H31V-25H-31V0H-40V-25H-50z', { shade: 0, ink: 2.6 }),
  form(clay, '-20,-36! -26,-54 -14,-66 10,-66 22,-54 16,-36!', { shade: 5 }),
  line('#2a1f26', 'M18-58L34-68M-22-58C-38-62-38-42-22-44M-4-66V-72', 4),
  form(china, 'M-46-48H-32L-34-35H-44zM34-48H48L46-35H36z', { shade: 0, ink: 2 }),
  line('#ffffff', 'M0-78C-8-90 8-98 0-112M14-80C8-90 20-96 14-106', 3.4, 0.9),
);

/** Where the first three stand, a little lower on long phones. */
const stage: Part = all(
  patch('#163a42', puddle(360, 756, 330), 0.4),
  form(rock, '40,700! 74,664 180,646 360,640 540,646 646,664 680,700! 660,752 560,784 360,796 160,784 60,752', {
    shade: 26,
    ink: 3,
    folds: 'M90 744L104 768M250 764L262 790M470 766L460 790M620 744L606 768',
  }),
  patch('#f4ecc0', puddle(360, 696, 296), 0.55),
  line('#7a9474', puddle(360, 696, 250), 3, 0.6),
);

/** What stands in front of the water. */
export const beforeFall: Part = all(
  cord('#a8683c', 'M226 398Q360 462 494 398', 4),
  line(
    '#5c3428',
    each(
      9,
      index =>
        `M${252 + index * 27} ${Math.round(430 - ((index - 4) / 4) ** 2 * 22)}V${Math.round(470 - ((index - 4) / 4) ** 2 * 28)}`,
    ),
    3,
  ),
  form(wood, planks, { shade: 0, ink: 2 }),
  at(64, 168, { scale: 0.62 }, table),
  // Nothing crosses that.
  sword,
);

/** Two platforms at a waterfall, late in the afternoon. */
export const teaBridge: Part = all(
  fade('sky', [0x4f9488, 0xb4cc9c, 0xffe8a4], 'M0 0H720V300H0z'),
  ridge(0x9cc0a0, '-20,160! 120,90 240,150 360,100 480,150 620,90 740,150!', 0.9, 420),
  fade('gorge', [0x8cb498, 0x3c6c64, 0x284c4c], 'M0 300H720V690H0z'),
  fade('fall', [0xffffff, 0xd8f0e8, 0x94ccc8, 0xc8ece4], 'M214 0H506V680H214z'),
  line(
    '#6fb0b4',
    'M262 0C256 160 270 320 258 660M318 0C326 200 310 400 322 660M398 0C390 180 406 380 396 660M452 0C462 220 446 400 458 660',
    5,
    0.55,
  ),
  line('#ffffff', 'M290 0C284 200 300 400 290 660M356 0C364 180 350 420 360 660M426 0C418 240 434 420 424 660', 9, 0.9),
  shine('sun', 0xffe890, 610, 150, 260, 260, 0.6),
  cliff,
  at(720, 0, { isMirrored: true }, cliff),
  flag(84, 424, 104, 1, azure),
  flag(636, 424, 104, -1, crimson),
  beforeFall,
  fade('pool', [0xe4f4ec, 0x8cc0b4, 0x3f7874, 0x1f4c50, 0x163a42], 'M0 640H720V1386H0z'),
  mist(0xffffff, 636, 70, 0.8),
  form(foam, fluffy('-10,664 60,650 140,664 230,648 330,664 430,648 520,662 610,648 730,664 730,704 -10,704', 48), {
    shade: 0,
    ink: 0,
  }),
  fade(
    'spray',
    [
      [0xe4f4ec, 0],
      [0xe4f4ec, 1],
      [0xc4e4d8, 0],
    ],
    'M0 660H720V760H0z',
  ),
  stage,
);

/*
 * Draws a mountain top with a huge sword in it, as a full scene 720 wide and 1386 high, and again
 * as a smaller piece set around its own origin. The constants are built once from shades, paths
 * and placed groups, and both exports reuse the same peak and greatSword. Neither part knows of
 * the other: the blade meets the rock because both pictures move the peak by -132 and leave the
 * sword where it is. The parts are listed from back to front, so the sea and the clouds have to
 * follow the peak to cover its foot.
 */
import { billow, fade, shine } from '../grounds/parts';
import { all, at, cord, form, line, type Part, patch } from '../ink/marks';
import { fluffy } from '../ink/wear';
import { gold, shades } from '../theme';

/**
 * Each palette goes from its lightest colour to its darkest. A form takes the whole palette, while
 * patch and line take one flat colour, so the two kinds can't be swapped.
 */
const steel = shades(0xffffff, 0xd4e4de, 0x6f9aa0);
const wood = shades(0xf4c890, 0xb87444, 0x6e4228);
/**
 * Shared by the scarf, the back of the chair and the band below it, so a change of colour here
 * keeps the three matched.
 */
const silk = shades(0xf49a78, 0xc8492f, 0x7a2420);
const grip = shades(0x7fb49c, 0x2f5f54, 0x183a38);
const rock = shades(0xd4dab4, 0x74988a, 0x2c5a60);
/**
 * For the clouds in both pictures. In the full scene the bank ends in a straight edge at 540,
 * which the veil covers. The veil takes its colour, 0xf2f2dc, from the top of the sea, and its own
 * straight edge at 590 stays hidden as long as those two colours match.
 */
const white = shades(0xffffff, 0xf6f6e6, 0xa4cec6);

/**
 * A small sword in one path, with its hilt up. The origin lies near the low end of the blade,
 * which goes on to y 12, while the pommel reaches up to -95. Placing it at a point of the ground
 * therefore sinks the tip a little below that point. A neighbour with half 56 draws it at scale 56
 * / 80 = 0.7, so the guard, 60 wide here, becomes 42 wide.
 */
const SWORD =
  'M-7 12V-44H7V12zM-30-42C-20-56 20-56 30-42L18-36H-18zM-5-50V-80H5V-50zM-9-86a9 9 0 1 0 18 0a9 9 0 1 0-18 0z';

/** Others have left theirs, too. They are further down. */
const neighbour = (x: number, top: number, half: number, turn: number): Part =>
  all(
    patch(
      '#a9d2c8',
      `M${x - half} 430C${x - half * 0.7} ${top + 60} ${x - half * 0.5} ${top} ${x} ${top}S${x + half * 0.7} ${top + 60} ${x + half} 430z`,
    ),
    at(x, top + 2, { scale: half / 80, turn }, patch('#8fbfba', SWORD)),
  );

/** The one seat. It is roped down because of the wind. */
const chair: Part = at(
  2,
  -122,
  {},
  line('#2a1f26', 'M-30-40L-40 8M30-34L42 8', 4.6),
  line('#f6efdf', 'M-30-40L-40 8M30-34L42 8', 2.4),
  form(wood, 'M-17-112H-10V-44H-17zM25-112H32V-44H25z', { shade: 0 }),
  form(silk, 'M0-108H15V-46H0z', { shade: 0 }),
  form(wood, 'M-28-112C-24-122-6-120 8-120C22-120 40-122 44-112C32-108 20-110 8-110C-4-110-16-108-28-112z', {
    shade: 0,
  }),
  form(wood, 'M-30-38L-16-50H32L22-38V4H14V-28H-22V4H-30z', { shade: 0 }),
  line('#f6efdf', 'M-31-34H23', 3.4),
);

/** It blows over the names of the grades, not behind them. */
const scarf: Part = at(
  0,
  -62,
  { turn: 14, scale: 0.8 },
  form(silk, 'M0-56C-40-60-70-10-120-20C-160-28-180-50-214-36L-204-24L-218-12C-180-14-160 0-120 4C-66 8-40-30 0-42z', {
    shade: 6,
  }),
  form(
    silk,
    'M0-60C-50-84-90-40-140-56C-190-72-220-110-280-92C-320-82-350-60-392-80L-376-60L-396-44C-350-30-310-56-272-62C-226-72-190-36-140-26C-90-18-50-50 0-42z',
    { shade: 8, ink: 3 },
  ),
  line('#ffd0b0', 'M-10-52C-54-68-92-34-140-44C-190-56-222-92-278-80C-310-72-340-56-370-62', 3, 0.85),
);

/** The names of the grades begin below its guard, and its blade stands between the first two. */
const greatSword: Part = at(
  186,
  204,
  { scale: 0.46 },
  scarf,
  form(steel, 'M-32 0H32V180H-32z', { shade: 'M6-4H40V190H6z', ink: 3 }),
  form(
    gold,
    'M-118-18C-112-44-84-40-60-34C-40-30-20-34 0-34C20-34 40-30 60-34C84-40 112-44 118-18C106-22 96-10 78-6C50 0 24 2 0 12C-24 2-50 0-78-6C-96-10-106-22-118-18z',
    { shade: 8, ink: 3 },
  ),
  form(grip, 'M-17-34H17V-112H-17z', {
    shade: 8,
    ink: 3,
    hem: 'M-17-64L17-78M-17-82L17-96M-17-98L17-112',
    hemWidth: 4,
  }),
  form(gold, 'M-46-118C-46-132 46-132 46-118C46-104 26-102 0-102C-26-102-46-104-46-118z', { shade: 5, ink: 3 }),
  chair,
  form(silk, 'M-21-108H21V-86H-21z', { shade: 5 }),
);

/**
 * Drawn from x 120 to 520, with its top near (300, 272). After the move by -132 the top is near x
 * 168 and the flat part around it runs from about 100 to 248, which leaves room for the great
 * sword at 186. The base at 480 is a plain cut, so whoever uses this part has to cover it. The two
 * gold swords belong to the group and move with the rock.
 */
const peak: Part = all(
  form(rock, '120,480! 170,390 206,340 232,300! 262,280 300,272! 344,270 380,288! 412,344 444,400 520,480!', {
    shade: 40,
    ink: 3,
    folds: 'M262 282L250 330L214 390M300 330L288 380L296 430M380 290L372 350L420 420',
  }),
  line('#fff3c8', 'M130 460C170 380 200 350 234 302L262 284', 4, 0.9),
  at(232, 356, { scale: 0.34, turn: -14 }, form(gold, SWORD, { shade: 0, ink: 5 })),
  at(402, 372, { scale: 0.34, turn: 16 }, form(gold, SWORD, { shade: 0, ink: 5 })),
);

/**
 * The strokes beside it are in the same group, so they tilt with the umbrella. Only the full scene
 * has it; it comes after the great sword and before the sea.
 */
const umbrella: Part = at(
  286,
  128,
  { turn: -24, scale: 0.66 },
  line('#fffbe8', 'M52-6C70-8 86-4 100-8M50 12C66 12 76 14 90 12', 3, 0.9),
  line('#2a1f26', 'M0 8V42C0 52 12 52 12 44', 3),
  form(shades(0xfff0c8, 0xe6bf7c, 0xa8743a), 'M-44 8C-30-4-14-22 0-26C14-22 30-4 44 8C20 16-20 16-44 8z', {
    shade: 6,
    folds: 'M0-26L-22 10M0-26V13M0-26L22 10',
  }),
);

/** They hold on to the rock where nothing else does. */
const pines: Part = all(
  cord('#4a3a34', 'M16 612C24 602 30 600 34 588M30 792C36 780 40 776 42 764', 4),
  billow(shades(0x9cc08c, 0x4f8a6c, 0x1f4f4c), '20,590,12 36,582,15 52,590,10 30,766,10 44,758,13 56,766,9', 2),
);

/**
 * One wall of rock for both sides. The local x of -40 has to meet the edge of the picture: with
 * way 1 the origin is at 40, so the edge falls on 0, and with -1 it is mirrored at 680, so the
 * edge falls on 720. The rock goes down to 1400, past the scene's end at 1386, so that no gap
 * shows at the bottom. The pines are inside the group and are mirrored too.
 */
const cliff = (way: 1 | -1): Part =>
  at(
    way < 0 ? 680 : 40,
    0,
    { isMirrored: way < 0 },
    patch('#1c4450', 'M-40 1400V520L8 512L24 560L18 620L34 690L28 800L40 900L30 1040L44 1400z'),
    patch(
      '#2f6468',
      'M-40 520L8 512L24 560L18 620L34 690L28 800L12 730L16 650L-2 590L4 548zM-40 640L-14 700L-22 800L-4 880L-40 960zM28 800L40 900L30 1040L18 930z',
      0.8,
    ),
    line('#e9dcae', 'M-10 516L8 512L24 560L18 620', 3, 0.8),
    line('#0f3440', 'M-28 560L-18 640M-8 700L-2 780M14 840L8 960M-24 900L-30 1010', 3, 0.7),
    pines,
  );

/** The peak by itself, over a piece of the cloud sea. */
export const lonePeak: Part = at(
  -186,
  -470,
  {},
  at(-132, 0, {}, peak),
  greatSword,
  billow(white, '-8,476,26 40,482,34 96,476,32 150,486,40 206,478,34 262,486,38 318,478,32 370,480,28', 2),
);

/** A peak with a giant's sword in it, on a clear morning in a gale. */
export const swordPeak: Part = all(
  fade('sky', [0x2f7f92, 0x7fc0bc, 0xd8ead0, 0xfff0c4], 'M0 0H720V440H0z'),
  shine('morning', 0xfff8d8, 60, 330, 260, 190, 0.9),
  neighbour(418, 276, 56, -6),
  neighbour(534, 244, 64, 4),
  neighbour(654, 226, 80, 10),
  line('#f4faf0', 'M56 122C84 130 104 118 132 124C142 128 138 136 130 134M360 112C390 106 410 116 440 110', 3, 0.8),
  at(-132, 0, {}, peak),
  greatSword,
  umbrella,
  fade('sea', [0xf2f2dc, 0xf2f2dc, 0x8fbcb4, 0x4f8486, 0x24525c, 0x1a3e4a], 'M0 430H720V1386H0z'),
  form(
    white,
    fluffy(
      '-10,440 60,424 150,452 210,438 300,458 344,444 440,460 500,440 590,428 640,446 740,420 740,540 -10,540',
      66,
    ),
    { shade: 0, ink: 2 },
  ),
  line('#8fb8a8', 'M66 446C76 432 96 440 92 454M276 470C284 456 302 462 300 474M574 452C584 434 608 444 602 460', 3),
  fade(
    'veil',
    [
      [0xf2f2dc, 0],
      [0xf2f2dc, 1],
      [0xf2f2dc, 1],
    ],
    'M0 450H720V590H0z',
  ),
  cliff(1),
  cliff(-1),
);

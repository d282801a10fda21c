/*
 * Paints a snowy cave mouth lit from within, with firs and a pair of huge slippers outside, and
 * separately a gong on its stand. The cave is one finished part, and its sleeping variant reuses
 * it whole and just lays two closed eyes over the dark opening. Slippers and firs come from
 * helpers that draw around a local zero and are then placed. The falling snow ends the list of the
 * cave, so it drifts in front of everything there.
 */
import { fade, falling, puddle, shine } from '../grounds/parts';
import { all, at, form, line, type Part, patch } from '../ink/marks';
import { each, oval } from '../shapes';
import { shades } from '../theme';

const rock = shades(0xa4b8d8, 0x566c98, 0x243358);
const snow = shades(0xffffff, 0xecf3fc, 0xb0c6e4);
/**
 * Colors the slippers and the head of the gong's beater alike.
 */
const felt = shades(0xf49a92, 0xc04a58, 0x6a2038);
const wool = shades(0xffffff, 0xfff0dc, 0xd8bc9c);
/**
 * The gong's stand and the beater's handle use it too, so a new doormat color changes them as
 * well.
 */
const mat = shades(0xe8c88c, 0xb08a50, 0x64482c);

/** A slipper as large as a boat. He is particular about his floors. */
const slipper = (x: number, y: number, turn: number): Part =>
  at(
    x,
    y,
    { turn },
    patch('#34508a', puddle(4, 6, 92), 0.4),
    form(felt, '-84,4! -86,-30 -64,-52 -20,-48 30,-46 76,-30 88,4! 0,14', { shade: 12, ink: 3 }),
    form(wool, '-84,-22 -76,-54 -40,-66 -6,-54 -10,-38 -40,-32 -66,-26', { shade: 4 }),
    patch('#4a1a30', '-70,-40 -44,-52 -20,-46 -42,-38'),
    form(wool, 'M36-46a15 15 0 1 0 30 0a15 15 0 1 0-30 0z', { shade: 4, ink: 2.4 }),
  );

/**
 * The two rings on the disc have a color of their own and do not follow this one.
 */
const bronze = shades(0xffe4a0, 0xc88c3c, 0x6c3c20);

/** For whoever wants to wake him. */
export const gong: Part = all(
  patch('#142448', puddle(0, 2, 100), 0.45),
  form(mat, 'M-84 4V-146H-72V4zM72 4V-146H84V4zM-96-160H96V-144H-96zM-100 8V-4H-56V8zM56 8V-4H100V8z', {
    shade: 0,
    ink: 2.6,
  }),
  line('#f6e8cc', 'M-30-146L-22-116M30-146L22-116', 4),
  form(bronze, oval(0, -76, 54), { shade: 9, ink: 3 }),
  line('#8c5426', `${oval(0, -76, 40)}${oval(0, -76, 16)}`, 3, 0.8),
  at(
    58,
    -10,
    { turn: 24 },
    form(mat, 'M-4 6V-86H4V6z', { shade: 0, ink: 2.4 }),
    form(felt, oval(0, -92, 14), { shade: 4 }),
  ),
  patch('#f4f8ff', 'M-96-160C-60-172 60-172 96-160z'),
);

/**
 * Zero is the foot of the trunk and the tip lies at -190, so fir(62, 352, 0.9) is 171 high and
 * ends at 181. The snow repeats the tip and several notches of the outline, which means that a
 * changed outline needs its snow changed too.
 */
const fir = (x: number, foot: number, size: number): Part =>
  at(
    x,
    foot,
    { scale: size },
    form(
      shades(0x5f8ca0, 0x2c5068, 0x142c44),
      'M-12 0V-20H-66L-32-70H-52L-20-122H-34L0-190L34-122H20L52-70H32L66-20H12V0z',
      { shade: 12, ink: 2.4 },
    ),
    patch(
      '#f4f8ff',
      'M0-190L20-150L4-158L-8-146L-18-154zM-20-122L-34-100L-14-108L6-98L24-110L34-100L20-122L4-116zM-32-70L-52-42L-24-54L4-42L28-54L52-42L32-70L10-62z',
    ),
  );

/** A cave at the mountain's root, in a winter night. */
export const kingsCave: Part = all(
  fade('sky', [0x0e1836, 0x223664, 0x4f70a8], 'M0 0H720V330H0z'),
  form(rock, '-20,340! 10,230 70,150! 150,110 220,40! 360,10 520,44! 590,120 650,140! 700,230 740,340!', {
    shade: 30,
    ink: 3,
    folds: 'M90 160L120 220L96 300M230 60L200 110M520 70L540 120M640 160L610 230L640 310',
  }),
  patch(
    '#f4f8ff',
    '-20,250 10,216 70,140! 150,100 220,30! 360,0 520,34! 590,108 650,128! 710,210 740,250 690,216 640,156 580,146 520,92 440,76 360,62 270,82 210,96 150,136 84,168 30,236',
  ),
  form(shades(0x3c3050, 0x1c1834, 0x0e0c20), 'M176 340V236C176 60 544 60 544 236V340z', {
    shade: 0,
    ink: 3,
    on: shine('fire', 0xff9a48, 360, 330, 190, 170, 0.95),
  }),
  line('#cfe0f8', 'M180 330V236C180 66 540 66 540 236V330', 5, 0.6),
  form(
    snow,
    each(9, index => {
      const x = 204 + index * 36;
      // The tops sink away from the middle in a parabola: 112 for the fifth icicle, 196 for the
      // first and the last.
      const top = Math.round(112 + ((index - 4) * 5.6) ** 2 / 6);
      // The remainder makes the lengths look uneven, yet they are the same at each drawing: 40,
      // 69, 64, 59 and so on, between 40 and 73. Each icicle is 26 wide in a step of 36, which
      // leaves gaps of 10.
      return `M${x} ${top}h26l-12 ${40 + ((index * 29) % 34)}z`;
    }),
    { shade: 0, ink: 2 },
  ),
  fade(
    'floor',
    [0xf8fbff, 0xc0d2ee, 0x4a66a0, 0x2c4478, 0x263c70, 0x22386a, 0x1f3464, 0x1c3060, 0x1a2c58, 0x182a54],
    '0,330! 170,316 360,322 550,316 720,330! 720,1386! 0,1386!',
  ),
  patch('#ffb878', '200,326! 520,326! 580,430 360,456 140,430', 0.42),
  form(mat, 'M256 346H464L490 392H230z', { shade: 6, folds: 'M250 360H470M242 376H480' }),
  patch(
    '#5a7cbc',
    `${puddle(140, 640, 170)}${puddle(620, 730, 150)}${puddle(210, 900, 190)}${puddle(560, 1010, 180)}${puddle(160, 1150, 170)}`,
    0.28,
  ),
  fir(62, 352, 0.9),
  fir(672, 350, 0.8),
  slipper(132, 440, -5),
  slipper(592, 436, 8),
  line('#ffffff', falling(6, 60, [0, 60, 720, 560], [0, 0.1]), 8, 0.9),
  line('#ffffff', falling(7, 60, [0, 60, 720, 600], [0, 0.1]), 5, 0.7),
);

/** The same while its owner snores. */
export const sleepingCave: Part = all(
  kingsCave,
  line('#ffc070', 'M262 232Q296 262 330 232M390 232Q424 262 458 232', 9),
  line('#ffe4b0', 'M262 232Q296 262 330 232M390 232Q424 262 458 232', 3),
);

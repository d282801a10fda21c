import { billow, fade, puddle, ridge, shine } from '#art/grounds/parts';
import { all, at, cord, flat, form, line, type Part, patch } from '#art/ink/marks';
import { each, oval } from '#art/shapes';
import { gold, type Shades, shades } from '#art/theme';

// Other people's homes: by night, while nobody is in, and under the thunder.

const plaster = shades(0xd8cce8, 0x9c90c4, 0x5c5490);
const tiles = shades(0x88a8d8, 0x4c649c, 0x28305c);
const wood = shades(0xd8a484, 0x94604c, 0x4c2c3c);
const clay = shades(0xd4a494, 0x985c58, 0x4c2840);
const fur = shades(0xfce0b0, 0xd4985c, 0x845034);
const earth = shades(0x9c7c84, 0x64485c, 0x342440);
const leaves = shades(0x94d0a8, 0x4c8c80, 0x244c5c);
const steel = shades(0xf0f0ff, 0xa8acd0, 0x5c5c8c);
const dark = shades(0x3c3c74, 0x24244c, 0x141430);
const grass = shades(0xd0e8a0, 0x84b478, 0x3f7468);
const rock = shades(0xb8b0d4, 0x746c9c, 0x38345c);

const roof = (half: number, ridgeHalf: number, high: number, colors: Shades = tiles): Part =>
  form(
    colors,
    `M${-half} 0C${-half * 0.74} -8 ${-ridgeHalf * 1.2} ${-high * 0.5} ${-ridgeHalf} ${-high}H${ridgeHalf}C${ridgeHalf * 1.2} ${-high * 0.5} ${half * 0.74} -8 ${half} 0L${half * 0.95} ${Math.round(high * 0.2)}H${-half * 0.95}z`,
    {
      shade: 10,
      ink: 2.8,
      folds: [-0.8, -0.4, 0, 0.4, 0.8]
        .map(share => `M${ridgeHalf * share} ${4 - high}L${half * share * 0.86} -2`)
        .join(''),
      hem: `M${-half} 0L${-half * 0.95} ${Math.round(high * 0.2)}H${half * 0.95}L${half} 0`,
      hemColor: '#d8b468',
      hemWidth: 7,
    },
  );

const shutter = (x: number, way: 1 | -1): Part =>
  form(wood, `M${x} 640l${way * 26} -12v88l${-way * 26}-8z`, { shade: 0, ink: 2.2 });

/** The lock is as large as the door; the window beside it stands open. */
const house: Part = all(
  form(plaster, 'M146 786V580H574V786z', { shade: 22, ink: 3 }),
  form(wood, 'M292 786V636H428V786z', { shade: 0, ink: 2.6, folds: 'M360 640V786M314 646V780M406 646V780' }),
  line('#d8dcf4', 'M338 706V682a22 22 0 0 1 44 0V706', 11),
  form(gold, 'M320 700H400V758H320z', { shade: 8, ink: 3 }),
  patch('#4c2c3c', 'M360 718a8 8 0 0 1 5 14l4 14h-18l4-14a8 8 0 0 1 5-14z'),
  form(flat(0x241c4c), 'M186 640H262V708H186z', { shade: 0, ink: 2.6 }),
  shutter(186, -1),
  shutter(262, 1),
  form(flat(0x3c3474), 'M466 640H536V708H466z', { shade: 0, ink: 2.6 }),
  line('#9c90c4', 'M501 640V708M466 674H536', 4),
  at(360, 586, {}, roof(274, 150, 128)),
  form(plaster, 'M258 462V372H462V462z', { shade: 16, ink: 3 }),
  form(flat(0x241c4c), 'M322 384H398V446H322z', { shade: 0, ink: 2.6 }),
  at(360, 384, {}, roof(164, 70, 84)),
  form(gold, oval(360, 290, 10), { shade: 0, ink: 2.4 }),
);

/** He watches the house in his dreams. */
const kennel: Part = at(
  566,
  800,
  {},
  patch('#141430', puddle(0, 2, 96), 0.5),
  form(wood, 'M-66 0V-70H66V0z', { shade: 12, ink: 2.8 }),
  form(flat(0x241830), 'M-38 0V-40a38 30 0 0 1 76 0V0z', { shade: 0, ink: 2.4 }),
  at(0, -66, {}, roof(84, 30, 42, clay)),
  form(fur, '-40,4! -44,-18 -20,-34 14,-32 36,-16 34,4! 0,10', { shade: 5, ink: 2.4 }),
  form(fur, '-36,-22! -50,-12 -46,8 -34,6 -28,-16!', { shade: 2, ink: 2.2 }),
  form(shades(0xa8c8ff, 0x5c84d0, 0x30488c), '-24,-20 2,-26 26,-18 24,-6 0,-4 -22,-8', { shade: 0, ink: 2.2 }),
  line('#2a1f26', 'M-12-15l8 4M20-13l-8 4M-2 2l4 3 4-3', 2.6),
  line('#f0e8ff', 'M56-92h14l-14 16h14M76-124h18l-18 20h18', 4, 0.9),
);

const jar: Part = at(
  150,
  802,
  {},
  patch('#141430', puddle(0, 0, 70), 0.5),
  form(clay, '-30,0! -58,-40 -46,-86 -32,-92! 32,-92! 46,-86 58,-40 30,0!', { shade: 16, ink: 2.8 }),
  form(wood, 'M-44-92H44V-104H-44z', { shade: 0, ink: 2.4 }),
  line('#e8c0b0', 'M-38-46C-40-60-34-72-28-76', 5, 0.6),
);

/** Something was buried here not long ago. */
const bed: Part = at(
  360,
  916,
  {},
  form(earth, '-124,0! -90,-26 -30,-20 0,-40 36,-22 92,-26 124,0! 60,18 -60,18', { shade: 8, ink: 2.6 }),
  form(
    leaves,
    each(3, index => `M${-96 + index * 26} -8q-12-18 0-26q12 8 0 26z`),
    { shade: 0, ink: 2 },
  ),
  cord('#b07858', 'M76-14L104-96', 6),
  form(steel, 'M62-20L88-12L80 16Q66 18 58 4z', { shade: 3, ink: 2.4 }),
  line('#b07858', 'M94-100L114-92', 7),
);

/** By the neighbour's wall, over which one has just come. */
export const raidedYard: Part = all(
  fade('night', [0x16164a, 0x30307c, 0x6458a4, 0xc888a4], 'M0 0H720V720H0z'),
  patch(
    '#fff4d8',
    each(30, index => oval((index * 211) % 720, 60 + ((index * 97) % 360), 1.4 + (index % 3) * 0.6)),
    0.9,
  ),
  shine('glow', 0xfff0c0, 566, 232, 190, 190, 0.7),
  patch('#fff8e0', oval(566, 232, 46)),
  patch('#e8d8b8', oval(552, 222, 9) + oval(578, 246, 6) + oval(580, 216, 4), 0.8),
  ridge(0x6c5ca0, '-20,560! 100,470 220,530 340,450 470,520 600,460 740,540!', 0.9, 760),
  form(plaster, 'M-10 700V640H730V700z', { shade: 0, ink: 2.6 }),
  form(tiles, `M-10 644H730V620H-10z${each(19, index => oval(index * 40, 644, 12, 7))}`, { shade: 0, ink: 2 }),
  fade('yard', [0x7470a8, 0x4c4c88, 0x2c2c60, 0x1c1c44, 0x141434], 'M0 698H720V1386H0z'),
  patch(
    '#9894c8',
    each(9, index => puddle(360 + ((index * 137) % 300) - 150, 836 + index * 38, 34 + index * 4)),
    0.28,
  ),
  house,
  kennel,
  jar,
  bed,
  form(dark, `M-10 1400V1240H730V1400z${each(15, index => oval(10 + index * 50, 1240, 25, 15))}`, { shade: 0, ink: 3 }),
  line('#8c84c8', 'M-10 1222H730', 3, 0.6),
);

/** What the thunder leaves of it. The watchdog sleeps on. */
export const scorched: Part = all(
  shine('soot', 0x14101c, 440, 540, 150, 110, 0.85),
  form(
    flat(0x1a1222),
    '356,574! 364,540 352,524! 384,514 392,490! 428,498 450,480! 476,500 508,494! 512,526 540,540! 526,562 532,580! 480,572 440,584! 396,574',
    {
      shade: 0,
      ink: 4,
      // The rafters still stand, if not for long.
      on: all(
        shine('embers', 0xff7c2c, 452, 582, 84, 34, 0.95),
        line('#54383c', 'M384 498L378 590M420 478L418 590M458 470L462 590M498 480L508 590', 12),
        line('#8c5c50', 'M381 498L375 590M417 478L415 590M455 470L459 590M495 480L505 590', 3),
        line('#54383c', 'M350 548L544 536', 10),
        line('#ff9c3c', 'M412 556h12M454 566h14M500 552h14M376 570h8M440 540l8-1', 4),
      ),
    },
  ),
  line('#ff9c3c', 'M362 572Q396 572 440 582Q478 570 528 578', 3.4, 0.9),
  form(tiles, 'M330 440l22-10 8 18-20 8zM520 424l24 4-4 20-22-6zM560 480l18 12-10 16-18-10z', { shade: 0, ink: 2.4 }),
);

const ash = shades(0xb0a8c8, 0x746c90, 0x443c5c);

/** It rises, spreads, and gets lost on its way to the moon. */
export const plume: Part = all(
  billow(ash, '590,196,34 636,170,26 672,206,20 548,170,18', 0),
  billow(
    ash,
    '444,524,16 436,498,22 458,476,26 440,448,30 476,430,36 452,392,40 504,384,42 476,336,46 534,332,48 500,284,46 562,276,50 610,252,36 536,236,34',
    2.4,
  ),
  line(
    '#443c5c',
    'M440 470q12-12 22 2M462 418q18-14 30 4M498 360q20-16 34 4M520 300q24-18 38 4M574 262q16-12 28 4',
    3,
    0.5,
  ),
);

/** A cloth full of something, which wants to be opened. */
export const bundle: Part = all(
  form(shades(0xf8a088, 0xd0503c, 0x84243c), '-4,-28! -40,-44 -46,-60 -24,-56 0,-34 24,-56 46,-60 40,-44 4,-28!', {
    shade: 3,
    ink: 2.6,
  }),
  form(shades(0xf8a088, 0xd0503c, 0x84243c), '-12,-34! -44,-16 -52,14 -34,40 34,40 52,14 44,-16 12,-34!', {
    shade: 10,
    ink: 2.8,
    folds: 'M-8-28C-24-16-32-4-36 8M8-28C24-16 32-4 36 8',
  }),
  patch('#fff0d0', oval(0, 8, 31)),
);

const bolt = 'M0-70L-34 6H-8L-24 70L40-16H10L28-70z';

/** The cloud has only one, and no patience. */
export const thunderer: Part = all(
  billow(
    shades(0x8c8cd0, 0x4c4c94, 0x24245c),
    '-150,26,44 -104,-12,58 -40,-40,70 40,-40,72 108,-10,58 152,28,42 -60,30,60 60,30,62 0,34,60',
    3,
  ),
  line('#14102c', 'M-62-34L-26-20M62-34L26-20', 8),
  patch('#ffffff', 'M-60-14H-22C-22 10-60 10-60-14zM60-14H22C22 10 60 10 60-14z'),
  patch('#14102c', oval(-36, -6, 6) + oval(36, -6, 6)),
  line('#14102c', 'M-20 34Q0 20 20 34', 6),
  at(178, -4, { turn: 14, scale: 0.86 }, form(gold, bolt, { shade: 4, ink: 3 })),
);

/** High above the clouds; rain falls from left to right. */
export const stormSky: Part = all(
  fade('storm', [0x10143c, 0x24346c, 0x3c6488, 0x6c9ca0, 0x3c6c84, 0x1c3c5c, 0x102440], 'M0 0H720V1386H0z'),
  shine('flash', 0xd4ecff, 360, 270, 400, 260, 0.55),
  line(
    '#c4e0f0',
    each(60, index => `M${(index * 173) % 740} ${360 + ((index * 251) % 760)}l-12 40`),
    2,
    0.28,
  ),
  billow(shades(0x4c5c98, 0x2c3870, 0x181c48), '10,150,70 90,120,64 640,120,70 716,160,74 -10,90,70 730,80,80', 2.6),
  billow(
    shades(0x5c84a0, 0x305474, 0x1c3858),
    '20,1130,80 130,1150,84 250,1126,90 380,1156,84 510,1130,92 640,1146,84 730,1130,90',
    2.6,
  ),
  fade(
    'deep',
    [
      [0x284c6c, 0],
      [0x284c6c, 1],
      [0x142848, 1],
    ],
    'M0 1130H720V1386H0z',
  ),
  billow(shades(0x4c7090, 0x244464, 0x142c4c), '60,1290,100 200,1270,96 350,1300,100 490,1274,96 640,1290,104', 2.6),
);

const isle: Part = all(
  form(rock, '-112,0! -84,44 -52,50 -30,84 0,64 26,92 50,52 88,44 112,0!', {
    shade: 12,
    ink: 2.8,
    folds: 'M-56 14L-48 44M0 18L-4 54M52 14L46 46',
  }),
  form(grass, oval(0, 0, 114, 20), { shade: 0, ink: 2.8 }),
);

const lit = '#ffd884';

const homes: readonly Part[] = [
  // Everything of gold, and a chest that no longer closes.
  all(
    form(shades(0xfff0dc, 0xecc8a8, 0xa87c74), 'M-50 4V-42H50V4z', { shade: 8, ink: 2.6 }),
    patch(lit, 'M-14 4V-30H14V4zM-40-14V-32H-24V-14zM40-14V-32H24V-14z'),
    at(0, -40, {}, roof(72, 40, 32, gold)),
    form(shades(0xfff0dc, 0xecc8a8, 0xa87c74), 'M-30-72V-100H30V-72z', { shade: 5, ink: 2.6 }),
    patch(lit, 'M-8-76V-94H8V-76z'),
    at(0, -98, {}, roof(50, 22, 28, gold)),
    form(wood, 'M60 10V-14H96V10z', { shade: 3, ink: 2.4 }),
    form(gold, `${oval(68, -16, 7)}${oval(80, -20, 8)}${oval(90, -15, 6)}`, { shade: 0, ink: 2 }),
  ),
  // A roof of straw, and washing that nobody takes in.
  all(
    form(shades(0xf4dcc0, 0xc89c80, 0x80585c), 'M-56 4V-40H30V4z', { shade: 7, ink: 2.6 }),
    patch(lit, 'M-38 4V-26H-16V4zM0-10V-28H18V-10z'),
    form(shades(0xffe8a8, 0xd8a854, 0x8c6038), '-78,-34! -58,-84 -10,-98 36,-82 54,-34! 30,-28 -12,-32 -54,-28', {
      shade: 8,
      ink: 2.8,
      folds: 'M-40-80L-52-40M-12-90V-40M18-82L28-40',
    }),
    cord('#a8745c', 'M96 8V-60M46-30Q70-18 96-54', 3),
    form(shades(0xffffff, 0xd8e4f4, 0x94a4c8), 'M56-26l16 3-4 28-14-4zM76-28l14-8v26l-12 6z', { shade: 0, ink: 2 }),
  ),
  // A tower on stilts: whoever lives so high has something to hide.
  all(
    cord('#b07c60', 'M-30 6L-22-50M30 6L22-50M-28-8L24-38M28-8L-24-38', 5),
    form(shades(0xd8ecd8, 0x84b4a4, 0x3f6c74), 'M-40-46V-96H40V-46z', { shade: 8, ink: 2.6 }),
    patch(lit, 'M-24-60V-84H-6V-60zM8-60V-84H26V-60z'),
    form(wood, 'M-50-42H50V-52H-50z', { shade: 0, ink: 2.4 }),
    at(0, -92, {}, roof(62, 14, 44, shades(0xf0988c, 0xb8485c, 0x64243c))),
    line('#d8a484', 'M54 6L46-46M66 6L58-46M52-6H64M51-18H63M49-30H61', 3.4),
  ),
];

/** One of the three under the thunder. */
export const homeOnIsle = (index: number): Part => all(isle, homes[index]);

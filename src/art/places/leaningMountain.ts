import { billow, each, fade, falling, mist, ridge, shine } from '../grounds/parts';
import { all, at, form, line, type Part, patch } from '../ink/marks';
import { type Shades, shades } from '../theme';

const wood = shades(0xf0c48e, 0xb47c4c, 0x63402e);
const paper = shades(0xffffff, 0xf6edd0, 0xc9b48c);
const step = shades(0xf4ecd8, 0xd4c8ac, 0x9a8f80);
const snow = shades(0xffffff, 0xf4f8fa, 0xc4d4e0);

const hail = (seed: number): Part =>
  all(
    line('#ffffff', falling(seed, 36, [0, 60, 720, 900], [10, 22]), 2, 0.35),
    line('#ffffff', falling(seed + 1, 30, [0, 60, 720, 1000], [0, 0.1]), 5, 0.7),
  );

/** Late in the afternoon, under a hailstorm. Everything here has been leaning for ten thousand years. */
export const leaningRange: Part = all(
  fade('sky', [0x35527c, 0x6a90b8, 0xd4c8ac, 0xffd98c, 0xffe8b8], 'M0 0H720V640H0z'),
  shine('gleam', 0xfff0b8, 120, 500, 380, 170, 0.9),
  billow(
    shades(0x8c98ac, 0x5c687e, 0x3c465c),
    '60,96,54 150,84,60 250,100,54 350,82,62 450,98,56 550,84,60 660,96,60',
    0,
  ),
  ridge(
    0xb4b09c,
    '-20,520! 60,440! 130,330! 160,440 240,500! 330,400! 420,270! 452,420 520,490! 610,380! 640,470 740,520!',
    0.8,
    700,
  ),
  ridge(0x9a9c98, '-20,640! 100,560! 190,450! 226,580 330,620! 470,540! 560,430! 600,570 740,630!', 0.9, 800),
  fade('valley', [0xfce8bc, 0xccd8cc, 0x8cb4bc, 0x5c8ca4, 0x3a5c7c], 'M0 640H720V1386H0z'),
  mist(0xfff2d0, 640, 90, 0.9),
  ridge(0x8498a0, '-20,900! 120,800! 210,720! 250,860 380,900! 520,820! 620,730! 660,860 740,890!', 0.5, 1000),
  mist(0xd8dcd8, 960, 80, 0.8),
  ridge(0x4a7490, '-20,1150! 90,1070! 170,1010! 220,1110 380,1140! 530,1060! 640,1000! 690,1100 740,1130!', 0.6, 1386),
  hail(3),
);

const cloudAt = (places: string): Part => billow(snow, places, 2);

/** One of the mountains, 280 wide and 300 high, with the stairs up to what stands on its top. It leans to the right. */
export const peak = (rock: Shades, top: Part): Part =>
  all(
    form(rock, '10,274! 40,220 62,164! 104,122 122,72! 160,48! 214,42! 218,96 194,136! 220,178 214,226! 236,274!', {
      shade: 26,
      ink: 2.8,
      folds: 'M162 60L148 112L112 156M204 100L168 146L172 196M66 170L88 214L62 262M208 190L190 244',
    }),
    patch('#f4f8fa', '122,72! 160,48! 214,42! 217,66 200,60 186,82 168,66 146,90 134,76', 0.95),
    line('#2a1f26', 'M112 268L160 244L92 214L170 184L116 156L176 128L146 102L182 74', 9),
    line('#f6ecd0', 'M112 268L160 244L92 214L170 184L116 156L176 128L146 102L182 74', 5),
    top,
    cloudAt('26,268,20 58,262,26 92,272,20 176,274,18 210,264,26 246,270,20'),
  );

/** Nobody has dared to find out whether the mountain still needs it. */
export const prop: Part = all(
  form(wood, '274,284! 214,112! 226,106! 290,280!', { shade: 5, ink: 2.6 }),
  form(wood, 'M198 108L240 90L246 102L204 120z', { shade: 2, ink: 2.4 }),
  at(256, 196, { turn: 16 }, form(paper, 'M-13-11H13V12H-13z', { shade: 2, ink: 1.8, folds: 'M-8-4H8M-8 3H4' })),
);

/** A hall that has been built askew, so that it stands upright. */
export const summitHall: Part = at(
  190,
  50,
  { turn: 10 },
  form(shades(0xffe9b8, 0xe8c080, 0xb08048), 'M-20-24H20V0H-20z', { shade: 5, ink: 2 }),
  patch('#7a3a30', 'M-6-16H6V0H-6z'),
  form(shades(0x8fbcc0, 0x426c7a, 0x1f3848), '-36,-22! -24,-30 -14,-46! 14,-46! 24,-30 36,-22! 0,-20', {
    shade: 4,
    ink: 2,
  }),
);

/** The mountain from close by: it hangs over whoever climbs it. */
export const mountainSide = (rock: Shades): Part =>
  all(
    fade('sky', [0x5c687e, 0x98a0a8, 0xd8cca8, 0xf4e2b0, 0xd0cab4, 0x98a4a8], 'M0 0H720V1386H0z'),
    ridge(0xa8a898, '200,900! 330,760! 440,620! 470,760 560,840! 640,700! 740,800!', 0.6, 1100),
    form(wood, '720,960! 430,70! 476,56! 750,900!', { shade: 14, ink: 3, folds: 'M480 130L560 380M500 110L640 560' }),
    at(
      524,
      176,
      { turn: 16 },
      form(paper, 'M-30-24H30V28H-30z', { shade: 4, folds: 'M-20-10H20M-20 2H16M-20 14H8' }),
      patch('#c0443c', 'M0-28a5 5 0 1 0 .1 0z'),
    ),
    form(
      rock,
      '-40,0! 460,0! 440,96 396,170 376,290! 300,400 290,560! 252,700 262,860! 226,1020 232,1200! 206,1400! -40,1400!',
      {
        shade: 40,
        ink: 3,
        folds:
          'M420 30L380 120L300 190L270 300M300 20L260 130L180 200M240 420L180 520L190 640M120 700L90 820L130 940M200 760L170 880M60 300L40 420L80 520M180 1040L150 1160',
      },
    ),
    patch('#ffffff', '470,0! 440,96 396,170 376,290! 384,180 424,90 440,0!', 0.5),
    hail(7),
  );

/** A ledge of the side, 200 wide; the stairs behind it lead up to the next one, 196 higher. People stand at y = 196. */
export const ledge = (rock: Shades): Part =>
  all(
    form(
      step,
      each(9, index => `M${148 - index * 13} ${196 - index * 20}h40v-20h-40z`),
      { shade: 0, ink: 2 },
    ),
    line(
      '#c9b48c',
      each(9, index => `M${150 - index * 13} ${192 - index * 20}h36`),
      4,
    ),
    form(rock, '4,200! 24,190 160,188 194,198! 184,214 150,222 128,250! 96,234 62,246! 36,222 12,214!', {
      shade: 12,
      ink: 2.6,
      on: patch('#ffffff', '0,180! 200,180! 194,200 150,204 120,198 80,206 40,199 4,206!', 0.55),
    }),
  );

/*
 * Paints the same landscape in three ages, chosen by number. An entry of the table supplies the
 * colours and whatever fills the air; ridge, volcanoes, furrows, tortoise, ferns and hatchling are
 * shared, so a change to them shows in all three. The air is painted after the land but before the
 * tortoise and the nearer ferns, which therefore stand in front of it. Ferns right of x 360 are
 * mirrored to lean in from their side.
 */
import { pick } from '../chance';
import { fern, tortoise } from '../grounds/giantRoots';
import { billow, fade, falling, mist, puddle, ridge, scattered, shine } from '../grounds/parts';
import { all, at, form, line, type Part, patch } from '../ink/marks';
import { each } from '../shapes';
import { shades } from '../theme';

const lava = shades(0xfff0a0, 0xff9a3c, 0xd0442c);
/**
 * Used for the smoke above the craters and also for the pieces of eggshell round the hatchling.
 */
const steam = shades(0xffffff, 0xfff6dc, 0xe8d0b0);

/** They grow at both sides of the screen. */
const ferns = (x: number, y: number, leaf: number): Part =>
  at(x, y, { isMirrored: x > 360 }, ...[-52, -14, 24].map(turn => at(0, 0, { turn, scale: 0.8 }, fern(0, 0, 1, leaf))));

/** Out since breakfast. Only long phones reach down to it. */
const hatchling: Part = at(
  440,
  1070,
  { scale: 0.94 },
  patch('#1c3830', puddle(0, 2, 96), 0.4),
  form(
    shades(0xd8f0a0, 0x84b85c, 0x3c7048),
    '-26,-8! -30,-46 -26,-76 -4,-88 22,-82 44,-70 46,-58! 20,-52! 24,-30 28,-8!',
    {
      shade: 7,
      ink: 2.6,
    },
  ),
  patch('#2a1f26', 'M8-74a4 4 0 1 0 .1 0z'),
  line('#2a1f26', 'M24-60Q34-58 42-63', 2.4),
  form(steam, 'M-28-74C-26-104 22-108 26-80L18-72L8-82L-2-72L-12-82L-20-70z', { shade: 4, ink: 2.4 }),
  form(steam, 'M-44-30L-32-18L-20-32L-8-18L6-32L18-18L30-32L44-20C46 8-46 10-44-30z', { shade: 6, ink: 2.4 }),
  form(
    steam,
    'M-88 0C-98-24-84-46-72-46C-58-46-46-22-56 0C-64 8-80 8-88 0zM58 2C50-20 62-40 74-40C88-40 98-18 90 2C82 9 66 9 58 2z',
    { shade: 6, ink: 2.4 },
  ),
  line('#b08848', 'M-104 2C-60 22 60 22 106 4M-96 12C-50 28 50 28 98 12M-92-2L-108-10M92 0L110-10', 5),
);

/** It went that way. It is coming back. */
const footprints = each(4, index => {
  // Odd prints lie 26 higher, for the other foot, and the whole trail climbs by 5 a step:
  // 140,1064, then 202,1033, then 264,1054, then 326,1023. It ends short of the nest at 440.
  const [x, y] = [140 + index * 62, 1064 - (index % 2) * 26 - index * 5];
  // Three toes in one closed outline, 24 wide and centred on x. The relative moves add up to zero,
  // so the last curve returns exactly to the start; lengthen one toe and another move has to make
  // up for it.
  return `M${x - 12} ${y}q-4-12 2-20l6 10l4-14l5 14l7-9q5 8 0 19q-12 8-24 0z`;
});

/**
 * What differs between the ages. Sky and land go to the fades as lists of colours from top to
 * bottom, rock tints the ridge and the cones, and leaf colours both the ferns and the faint spots
 * on the field.
 */
interface Age {
  readonly sky: readonly number[];
  readonly land: readonly number[];
  readonly rock: number;
  readonly leaf: number;
  readonly air: Part;
}

/**
 * Foot is the base line and the cone rises about 150 above it, 170 to either side, before scaling:
 * at size 0.86 on 126,400 it spans -20 to 272. The lava starts with the same five points as the
 * crater's rim, so the two must change together. The smoke is part of the volcano and turns with
 * it.
 */
const volcano = (x: number, foot: number, size: number, rock: number): Part =>
  at(
    x,
    foot,
    { scale: size },
    form(
      shades(0xf4e4b8, rock, 0x4a4438),
      '-170,0! -104,-66 -62,-150! -30,-142 0,-152 30,-142 62,-150! 100,-70 170,0!',
      {
        shade: 26,
        ink: 2.6,
        folds: 'M-70-100L-90-40M-20-120L-30-30M40-110L60-40',
      },
    ),
    form(
      lava,
      '-62,-150! -30,-142 0,-152 30,-142 62,-150! 52,-120 56,-84 40,-70 34,-110 14,-100 8,-60 -10,-54 -12,-110 -34,-104 -44,-124',
      {
        shade: 0,
        ink: 2,
      },
    ),
    billow(steam, '-10,-186,24 18,-214,30 -14,-246,34 24,-280,28', 2),
  );

/**
 * The order is the order of the ages, and it is the index that counts. The first entry calls
 * volcano while the module loads, so that function has to be defined above this table. Its hanging
 * ground repeats the rock colour, to be changed along with it.
 */
const ages: readonly Age[] = [
  {
    sky: [0x8a9ac0, 0xd8b4b8, 0xffe0a0, 0xfff0c4],
    land: [0xe4d88c, 0xb4b06a, 0x6f8454, 0x3a5644, 0x2c443c],
    rock: 0xa08c70,
    leaf: 0x4c7048,
    // Heaven and earth have not settled yet which of them is above.
    air: all(
      patch('#a08c70', '-20,0! 740,0! 740,104! 600,118 420,104 240,124 90,106 -20,116!'),
      at(300, 108, { turn: 180, scale: 0.62 }, volcano(0, 0, 1, 0xa08c70)),
    ),
  },
  {
    sky: [0x33506c, 0x6f90a8, 0xb4ccd0, 0xd8e4dc],
    land: [0xa8ccc8, 0x669aa8, 0x3a7088, 0x214c68, 0x18384f],
    rock: 0x64788c,
    leaf: 0x2f5f68,
    air: line('#e8f4f4', falling(5, 90, [0, 90, 760, 940], [-12, 38]), 2.2, 0.5),
  },
  {
    sky: [0x6abcd8, 0xb8e8dc, 0xf4f8cc, 0xfff8d8],
    land: [0xc4e88c, 0x88c868, 0x4c9c5c, 0x28704c, 0x20563f],
    rock: 0x8aa07c,
    leaf: 0x2f7f4c,
    air: scattered(0xfff0f4, 0.95, [
      'M70 520a9 9 0 1 0 .1 0zM120 548a7 7 0 1 0 .1 0zM640 590a9 9 0 1 0 .1 0zM590 480a7 7 0 1 0 .1 0zM330 470a8 8 0 1 0 .1 0zM250 690a10 10 0 1 0 .1 0zM420 720a10 10 0 1 0 .1 0zM90 760a11 11 0 1 0 .1 0z',
    ]),
  },
];

/** The first morning of the world, the first rain, and the first spring: always the same furrow. */
export const firstMorning = (age: number): Part => {
  // Ages count from 1 and the table from 0: firstMorning(2) asks for index 1, the rain.
  const { sky, land, rock, leaf, air } = pick(ages, age - 1);
  return all(
    fade('sky', sky, 'M0 0H720V420H0z'),
    shine('sun', 0xffffff, 420, 360, 300, 160, 0.8),
    ridge(rock, '-20,370! 60,320! 120,350 200,300! 280,356 420,350 520,290! 600,344 660,310! 740,360!', 0.45, 440),
    volcano(126, 400, 0.86, rock),
    volcano(440, 384, 0.46, rock),
    mist(0xfff8e0, 392, 40, 0.7),
    fade('land', land, '0,394! 160,380 360,396 560,380 720,394! 720,1386! 0,1386!'),
    line(
      '#4a3a2c',
      'M0 470C200 440 500 440 720 470M0 570C200 530 500 530 720 570M0 700C200 650 500 650 720 700M0 980C200 944 400 950 460 964',
      11,
      0.2,
    ),
    scattered(leaf, 0.35, [puddle(200, 520, 40), puddle(560, 620, 52), puddle(110, 690, 56), puddle(420, 800, 70)]),
    air,
    at(112, 272, {}, tortoise),
    ferns(44, 640, leaf),
    ferns(690, 560, leaf),
    patch('#2c3c34', footprints, 0.35),
    hatchling,
    ferns(40, 1130, leaf),
    ferns(696, 1150, leaf),
  );
};

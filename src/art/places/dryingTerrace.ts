/*
 * Hangs five inked clouds on a line between two bamboo posts, while a sixth flies off. The far sky
 * comes first, then a row of clouds over the foot of the ridge, and then the floor from y 392,
 * which cuts both off in a straight edge. Railing, posts, line and laundry stand on top of that,
 * so the order of the list is what makes the terrace look near.
 */
import { billow, fade, puddle, ridge, scattered } from '../grounds/parts';
import { all, at, cord, form, line, type Part, patch } from '../ink/marks';
import { each } from '../shapes';
import { shades } from '../theme';

const paper = shades(0xffffff, 0xf4f8f6, 0xb4d0e4);
const bamboo = shades(0xe4e89a, 0xa4b858, 0x5c7a38);
const basket = shades(0xf6d89a, 0xc99a54, 0x7a5430);

/**
 * One outline for the hanging clouds and the runaway, drawn round the origin so that it can be
 * turned and scaled in place. The swirls and pegs are written to fit it and have to follow any
 * change of shape.
 */
const CLOUD = 'M-44 18C-60 16-58-8-40-8C-38-32-8-38 2-22C16-34 40-26 36-8C56-10 58 18 40 18z';

/** Painted this morning; the ink still drips. */
const drawnCloud = (x: number, y: number, size: number, turn: number): Part =>
  at(
    x,
    y,
    { scale: size, turn },
    form(paper, CLOUD, { shade: 7, shadeOpacity: 0.14 }),
    line('#4a78a8', 'M-34 4C-30-8-14-8-14 2C-14 10-26 8-24 2M0 4C4-12 24-10 24 0C24 8 12 8 14 0', 3),
    patch('#4a78a8', 'M-20 24C-14 33-14 39-20 41C-26 39-26 33-20 24z'),
    form(basket, 'M-24-24H-16V0H-24zM18-26H26V-2H18z', { shade: 0, ink: 1.8 }),
  );

/** This one is dry, and off. The peg will be missed. */
const runaway: Part = at(
  584,
  316,
  { turn: -8 },
  line('#ffffff', 'M-110 6H-64M-124-10H-72M-100 22H-58', 4, 0.9),
  form(paper, CLOUD, { shade: 7, shadeOpacity: 0.14 }),
  line('#4a78a8', 'M-34 4C-30-8-14-8-14 2C-14 10-26 8-24 2', 3),
  form(basket, 'M18-32H26V-8H18z', { shade: 0, ink: 1.8 }),
);

/**
 * The six joints run from 160 to 420 in steps of 52, inside the post's 108 to 452. The washing
 * line is written apart, with its ends at 66 and 654, the same x the two posts are given.
 */
const post = (x: number): Part =>
  all(
    form(bamboo, `M${x - 7} 108H${x + 7}V452H${x - 7}z`, {
      shade: 5,
      folds: each(6, index => `M${x - 7} ${160 + index * 52}H${x + 7}`),
    }),
    cord('#a4b858', `M${x - 26} 128H${x + 26}`, 7),
  );

/**
 * The clouds are painted before the basket, so its front hides their lower halves and they seem to
 * lie inside.
 */
const laundry: Part = at(
  120,
  470,
  {},
  patch('#3f5c7c', puddle(0, 2, 86), 0.35),
  billow(paper, '-34,-66,22 0,-78,26 34,-64,22'),
  form(basket, '-62,-58! 62,-58! 52,-14 44,6! -44,6! -52,-14', {
    shade: 12,
    folds: 'M-58-40H58M-54-22H54M-50-6H50M-30-56L-24 4M0-56V4M30-56L24 4',
  }),
);

/**
 * Takes groups of x, y and size in one string, so a single call draws many clouds. It serves both
 * the specks high in the sky and the big row along the cliff.
 */
const small = (places: string): Part => billow(shades(0xffffff, 0xf8fcfc, 0xc4e0ee), places, 0);

/** A terrace on a cliff, in the forenoon: clouds are hung out to dry. */
export const dryingTerrace: Part = all(
  fade('sky', [0x3f94d4, 0x8ecaec, 0xdcf2f2, 0xfff8e0], 'M0 0H720V420H0z'),
  small('86,246,13 106,240,18 128,248,12 300,118,12 322,110,18 346,118,12 566,118,12 586,110,17 608,120,10'),
  line('#ffffff', 'M40 250H66M250 120H284M520 120H548', 4, 0.8),
  ridge(0xb8dcea, '-20,370! 60,300 110,330 180,270 240,350 330,320 430,350 500,284 560,340 640,296 740,360!', 1, 440),
  small('20,386,40 90,392,34 160,384,42 240,394,32 320,386,40 410,392,34 490,384,42 570,392,34 650,386,40 710,392,30'),
  fade('floor', [0xf6efd8, 0xd4d6cc, 0x98acbc, 0x587090, 0x33496a], 'M0 392H720V1386H0z'),
  scattered(0x6a88a4, 0.35, [
    'M0 452H720V455H0zM0 540H720V543H0zM0 680H720V684H0z',
    each(7, index => `M${360 + (index - 3) * 130} 392h3L${360 + (index - 3) * 330} 900h-4z`),
  ]),
  cord('#a4b858', `M0 352H720${each(9, index => `M${20 + index * 85} 346V396`)}`, 7),
  post(66),
  post(654),
  line('#5c4a3a', 'M66 132C200 168 520 168 654 132', 3),
  drawnCloud(122, 178, 0.92, -4),
  drawnCloud(224, 192, 1, 3),
  drawnCloud(340, 196, 0.94, -2),
  drawnCloud(450, 194, 1, 4),
  drawnCloud(548, 180, 0.9, -3),
  runaway,
  laundry,
);

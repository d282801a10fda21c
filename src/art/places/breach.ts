/*
 * Paints a broken town wall with a table wedged into the rubble, in the colours of whoever came
 * through. `Invasion` gives the sky, the stone and one relic; nearly every other tone of wall and
 * ground is mixed from these. The ridge is painted before the two halves of the wall, as it shows
 * through the hole, and the ground after them, as it covers their feet.
 */
import { fade, falling, puddle, ridge, scattered, shine } from '../grounds/parts';
import { all, at, cord, form, line, type Part, patch } from '../ink/marks';
import { each } from '../shapes';
import { css, mix } from '../svg';
import { shades } from '../theme';

const wood = shades(0xf0c08a, 0xb8783f, 0x6a4028);
const china = shades(0xffffff, 0xe4ecf4, 0x94acc8);

/**
 * `breach` reads `sky[1]` to `sky[3]` and also the last entry as the colour of the fires, so `sky`
 * needs at least four colours, which the type doesn't enforce.
 */
export interface Invasion {
  /** From above to the horizon. */
  readonly sky: readonly number[];
  readonly stone: number;
  /** What lies about there, 100 wide and 100 high. */
  readonly relic: Part;
}

/**
 * Four teeth, 240 across in all, back at the starting height. `way` gives the direction: the left
 * wall runs from -20 to 220, the right one from 740 back to 500.
 */
const crenels = (way: 1 | -1): string => `h${way * 30}v-26h${way * 30}v26`.repeat(4);
/**
 * Five courses, 42 apart, with the joints of every second one shifted by 28. From -20, the joints
 * stand at 6, 66, 126 and 186, then at 34, 94, 154 and 214. `to` ends only the horizontal lines.
 */
const courses = (from: number, to: number): string =>
  each(
    5,
    row =>
      `M${from} ${232 + row * 42}H${to}${each(4, joint => `M${from + 26 + joint * 60 + (row % 2) * 28} ${232 + row * 42}v42`)}`,
  );

/** It was the largest thing that the neighbours could spare. */
const kitchenTable: Part = at(
  566,
  404,
  { turn: -9 },
  patch('#1c1418', puddle(0, 70, 92), 0.5),
  form(wood, 'M-82-62H82V66H-82z', { shade: 14, ink: 3, folds: 'M-82-20H82M-82 24H82' }),
  form(wood, 'M-66-46H66V50H-66zM-52-32V36H52V-32z', { shade: 0, ink: 2 }),
  form(wood, 'M-66-46L-88-92H-68L-46-46zM66-46L88-92H68L46-46zM-66 50L-92 22V2L-66 30zM66 50L92 22V2L66 30z', {
    shade: 4,
    ink: 2.6,
  }),
  at(
    -8,
    70,
    { turn: 9 },
    form(china, 'M-26-16H26C24 6 14 12 0 12C-14 12-24 6-26-16z', { shade: 6, ink: 2 }),
    cord('#c0443c', 'M-8-14L10-46M4-14L22-42', 3),
  ),
);

/** The town wall in the last red of dusk, with the hole that the invaders have made. */
export const breach = ({ sky, stone, relic }: Invasion): Part => {
  const wall = shades(mix(stone, 0xffe0c0, 0.45), stone, mix(stone, 0x120c18, 0.6));
  // The shaded stone from which the ground darkens further towards the foot of the sheet.
  const near = mix(stone, 0x120c18, 0.72);
  // The relic is drawn from 0 to 100, so the inner shift by -50 puts its middle on the point about
  // which the outer `at` turns it.
  return all(
    fade('sky', sky, 'M0 0H720V440H0z'),
    shine('fires', sky[sky.length - 1], 360, 330, 260, 170, 0.95),
    ridge(
      mix(sky[1], sky[2], 0.4),
      '150,330! 240,270! 270,300 300,236! 330,290 400,296 430,220! 450,280 500,264! 560,330!',
      0.85,
      400,
    ),
    form(wall, `M-20 452V196${crenels(1)}L238 214L214 262L242 300L208 350L224 400L196 452z`, {
      shade: 20,
      ink: 3,
      folds: courses(-20, 200),
    }),
    form(wall, `M740 452V176${crenels(-1)}L488 200L520 250L496 300L536 340L522 400L550 452z`, {
      shade: 20,
      ink: 3,
      folds: courses(530, 740),
    }),
    fade(
      'ground',
      [mix(stone, sky[3], 0.3), mix(stone, 0x120c18, 0.3), near, mix(near, 0x0c0810, 0.5), mix(near, 0x0c0810, 0.6)],
      '0,440! 90,430 170,396 230,344! 300,316 400,314 490,340! 540,392 620,428 720,440! 720,1386! 0,1386!',
    ),
    shine('embers', sky[sky.length - 1], 360, 436, 230, 76, 0.8),
    scattered(mix(stone, 0x120c18, 0.45), 0.7, [
      '196,410! 214,386 246,392 250,414!',
      '300,352! 316,334 340,340 344,358!',
      '452,366! 470,344 500,352 498,374!',
      '60,476! 84,450 124,458 128,484!',
      '330,470! 356,446 396,452 400,476!',
    ]),
    line(css(mix(stone, sky[3], 0.7)), 'M236 342C300 314 400 312 488 338', 4, 0.8),
    at(214, 392, { turn: -14, scale: 1.02 }, at(-50, -50, {}, relic)),
    kitchenTable,
    line('#ffe4c8', falling(8, 60, [0, 90, 720, 760], [-3, 4]), 4, 0.5),
    line('#1c1018', falling(9, 40, [0, 90, 720, 760], [-3, 4]), 5, 0.5),
  );
};

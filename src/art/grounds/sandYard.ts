/*
 * Builds the sand yard as one Ground record. In back the hall is drawn before the floor, which
 * then covers the foot of its low wall, and the raked rings, straw men and bare post follow on top
 * of the sand. The straw men come in two rows of four that mirror each other about x 360, each man
 * further in being smaller and standing higher. Two movers in life add a bell and a drift of dust;
 * the front pieces get no tracks and stand still.
 */
import { all, at, cord, flat, form, line, type Part, patch } from '../ink/marks';
import { css } from '../svg';
import { shades } from '../theme';
import type { Ground } from './Ground';
import { fade, floor, lane, many, mist, ridge, scattered, shine } from './parts';

/**
 * The middle tone comes back as '#dfb95e' in the wisps that the runaway left behind, so the two
 * should change together.
 */
const straw = shades(0xfff0b4, 0xdfb95e, 0x9b7331);
/**
 * Shared by the posts of the straw men, the bare post and the signboard of the hall.
 */
const wood = shades(0xe8c090, 0xa87448, 0x5f3f2a);
const wall = shades(0xfff8e4, 0xead8b8, 0xb89c7c);
const tile = shades(0x9ab4b8, 0x56727c, 0x2c404c);
/**
 * Given to patches and cords through css and to forms through flat, which is why it is held as a
 * plain number.
 */
const night = 0x33262a;

/** Eight men of straw. Each has somebody's hat. */
const strawMan = (x: number, foot: number, size: number, hat: string): Part =>
  at(
    x,
    foot,
    { scale: size },
    form(wood, 'M-5-40H5V0H-5zM-52-104H52V-95H-52z', { shade: 2, ink: 1.8 }),
    form(straw, '-26,-120! -30,-80 -24,-36! -12,-44 0,-34 12,-44 24,-36! 30,-80 26,-120!', {
      shade: 0,
      ink: 1.8,
      folds: 'M-12-112V-50M2-114V-46',
    }),
    patch('#5a2318', '10,-42! 24,-36! 30,-80 26,-120! 14,-120! 16,-80', 0.28),
    cord('#b23430', 'M-27-80Q0-72 27-80', 4),
    form(straw, 'M0-164a24 24 0 1 0 .1 0z', { shade: 0, ink: 1.8 }),
    line('#4a2f2a', 'M-12-146L-4-142M12-146L4-142M-8-130Q0-136 8-130', 2.6),
    patch(hat, '-32,-152! -18,-164 -14,-184 14,-184 18,-164 32,-152! 0,-160'),
  );

/** The ninth got away. */
const runaway: Part = at(
  360,
  690,
  {},
  form(wood, 'M-6-84H6V0H-6z', { shade: 2, ink: 1.8 }),
  patch('#dfb95e', 'M-4-84L-16-96L0-90L14-100L6-84zM22-4L40-14L34-2zM54 2L72-6L66 6zM88 6L104 0L98 12z'),
  cord('#b23430', 'M0-60Q22-50 18-26', 4),
);

/**
 * The low side wall and its roof come first, then the taller middle part over them, whose roof
 * hides the top edge of its wall. The low wall ends at 660, just below the floor's edge at 656, so
 * that no gap can show. The bars split the door, 136 wide, into four leaves of 34. The strokes on
 * the signboard have fixed coordinates inside its box of 316 to 404 by 416 to 450 and must move
 * with it. So must the bell in life, which hangs from this roof at 236, 404.
 */
const drillHall: Part = all(
  form(wall, 'M-20 520H740V660H-20z', { shade: 0, ink: 2, folds: 'M120 520V660M240 520V660M480 520V660M600 520V660' }),
  form(tile, '-20,524! -20,484! 360,470 740,484! 740,524! 360,512', { shade: 0, ink: 2 }),
  form(wall, 'M236 648V398H484V648z', { shade: 16, ink: 2 }),
  form(tile, '196,404! 236,390 280,336! 440,336! 484,390 524,404! 440,398 360,392 280,398', {
    shade: 12,
    ink: 2.2,
    folds: 'M262 394L300 338M320 390L336 338M400 390L384 338M458 394L420 338',
  }),
  patch('#5a3028', 'M292 648V470H428V648z'),
  line('#e2b458', 'M360 470V648M326 470V648M394 470V648M292 530H428M292 590H428', 3, 0.7),
  form(wood, 'M316 416H404V450H316z', { shade: 3, ink: 1.8 }),
  line(
    '#5a3028',
    'M326 426h14M324 432h18M333 422v20M328 442l4-6M338 442l-4-6M352 425h16v15h-16zM352 432h16M360 421v23M380 424h14M387 424v8M378 432h18M381 438h12M379 444h16',
    2,
  ),
);

/**
 * Seven rings round 360, 1010, joined into one path where back draws them. The numbers are bound
 * to the floor: the last ring has the radii 638 and 332 and so reaches up to y 678, just short of
 * the floor's edge at 656. An eighth would reach 632 and be drawn across the hall.
 */
const rake = [0, 1, 2, 3, 4, 5, 6].map(index => {
  const half = 110 + index * 88;
  // The factor 0.52 flattens the circle into the plane of the sand, and rounding keeps the path
  // short: index 0 gives the radii 110 and 57. Two half arcs are needed, as a single arc back to
  // its own start would not be drawn.
  return `M${360 - half} ${1010}a${half} ${Math.round(half * 0.52)} 0 1 0 ${2 * half} 0a${half} ${Math.round(half * 0.52)} 0 1 0 ${-2 * half} 0`;
});

/** 演武场: a sand yard with men of straw, and the post that the ninth ran away from. */
export const sandYard: Ground = {
  back: all(
    fade('sky', [0xa8c4d8, 0xd4dce0, 0xf8e8d4, 0xfbe4c8, 0xfbe4c8]),
    shine('sun', 0xfff4e0, 520, 380, 260, 220),
    ridge(0xb4c4c8, '-20,420! 80,350 190,400 300,330 430,390 560,340 660,390 740,360!', 0.85),
    mist(0xfdf0e0, 460, 70, 0.7),
    drillHall,
    floor([0xf8e8c8, 0xe8cfa4, 0xc4a07c, 0x77584c], '0,656! 720,656!'),
    line('#a8845f', rake.join(''), 5, 0.28),
    scattered(0xffffff, 0.35, ['M40 690Q120 676 200 692Q120 700 40 690z', 'M520 690Q600 678 690 692Q600 702 520 690z']),
    lane(0xfffaec, 0.55),
    many(4, index =>
      strawMan(
        [70, 150, 222, 286][index],
        704 - index * 8,
        0.86 - index * 0.12,
        ['#4f8f88', '#b8503f', '#6f5a94', '#3f6a9a'][index],
      ),
    ),
    many(4, index =>
      strawMan(
        [650, 570, 498, 434][index],
        704 - index * 8,
        0.86 - index * 0.12,
        ['#c08a3c', '#5f7a4c', '#a8446a', '#56727c'][index],
      ),
    ),
    runaway,
  ),
  life: [
    {
      draw: all(
        line('#5a3028', 'M236 404V430', 3),
        patch('#e2b458', '226,430! 246,430! 250,452 254,458! 218,458! 222,452'),
      ),
      joint: [236, 404],
      seconds: 4,
      turn: 9,
    },
    {
      draw: patch('#ffffff', '80,600 160,584 260,604 380,588 500,606 620,588 680,604 560,620 380,612 200,620', 0.45),
      joint: [360, 600],
      seconds: 12,
      x: 60,
      fade: 0.6,
    },
  ],
  front: [
    all(
      patch(css(night), 'M0 0H170L180 24H0zM20 24H46V300H20z'),
      cord(css(night), 'M120 24V84', 5),
      patch(css(night), 'M98 84H142L136 128H104z'),
    ),
    all(
      patch(css(night), 'M720 0H550L540 24H720zM700 24H674V300H700z'),
      cord(css(night), 'M600 24V84', 5),
      patch(css(night), 'M578 84H622L616 128H584z'),
    ),
    all(
      form(flat(night), 'M0 1250H120V1264H0zM14 1264H28V1340H14zM96 1264H110V1340H96z', { shade: 0, ink: 0 }),
      line(css(night), 'M30 1250L44 1150M62 1250L66 1130M92 1250L88 1160', 8),
    ),
    patch(css(night), '600,1340! 596,1290 620,1262 690,1258 724,1270! 724,1340!'),
  ],
};

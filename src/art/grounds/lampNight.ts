/*
 * Builds a night scene round a burning lamp that stands between the posts of a gate. The gate is
 * painted before the lamp, and both have their feet at y 700. The small lights come before the
 * floor, so its haze softens the lowest of them. The flickering glow of the moving layer sits at
 * 360, 524, which is the flame's own place, 700 - 176; if the lamp moves, the glow must follow.
 * Stars are placed by remainders of their index, so the sky is the same each time.
 */
import { all, at, flat, form, glow, line, type Part, patch } from '../ink/marks';
import { each } from '../shapes';
import { shades } from '../theme';
import type { Ground } from './Ground';
import { fade, floor, lane, lying, mist, ridge, scattered, shine, slab } from './parts';

/**
 * For the foot, shaft and roof of the lamp. The two bars across its flame repeat the dark tone as
 * text, so change them together.
 */
const stone = shades(0xd4deec, 0x7f93b8, 0x34446e);
/**
 * Used for the posts and the crossbeam, while the roof above them has the blue of tile.
 */
const beam = shades(0xc98a6a, 0x8a4a48, 0x44243c);
const tile = shades(0x6f8cc0, 0x2f4a80, 0x142448);
/**
 * The near shapes are forms with neither shade nor ink, filled through flat, so they stay plain
 * silhouettes.
 */
const night = 0x0b1733;

/** The first lamp, on the first night. It came with a bowl of rice. */
const lamp: Part = at(
  360,
  700,
  {},
  form(stone, 'M-66 0L-54-20H54L66 0z', { shade: 7, ink: 2.2 }),
  form(stone, '-22,-20! -16,-120! 16,-120! 22,-20!', { shade: 7, ink: 2.2 }),
  form(stone, 'M-50-120H50L42-138H-42z', { shade: 5, ink: 2.2 }),
  glow(0xffc860, 0, -176, 150, 0.85),
  form(shades(0xfffbe0, 0xffd468, 0xe88a34), 'M-36-138V-212H36V-138z', { shade: 6, ink: 2.2 }),
  patch('#fffef4', '0,-202 12,-172 0,-150 -12,-172'),
  line('#34446e', 'M-18-138V-212M18-138V-212', 4),
  form(stone, '-66,-210! -40,-232 -10,-250 0,-262! 10,-250 40,-232 66,-210!', { shade: 8, ink: 2.2 }),
  at(
    94,
    0,
    {},
    form(shades(0xffffff, 0xdfe8f6, 0x8a9cc4), '-26,-24! 26,-24! 16,0! -16,0!', { shade: 5, ink: 2 }),
    patch('#fffdf4', '-22,-24! -10,-38 8,-40 22,-24!'),
    line('#c8846a', 'M-12-30L28-60M-4-30L34-54', 3),
  ),
);

/** Everybody who passes takes some of the fire along. */
const lights = (count: number): Part =>
  all(
    ...Array.from({ length: count }, (_, index) => {
      // The square makes the trail climb faster the further it gets: it starts at 470, 640, passes
      // 538, 596 and ends for seven lights at 674, 412, close to the slope of the nearer ridge.
      // Each light is also smaller than the last, with a glow of 20 shrinking to 11.6. A ninth
      // would be at x 742, beyond the right edge at 720.
      const [x, y] = [470 + index * 34 - (index % 2) * 8, 640 - index * index * 4 - index * 14];
      return all(
        glow(0xffb850, x, y, 20 - index * 1.4, 0.8),
        patch('#fff2b8', `M${x} ${y - 7 + index * 0.5}q5 7 0 11q-5-4 0-11z`),
      );
    }),
  );

/**
 * The posts leave x 222 to 498 open, which is enough for the lamp and the bowl beside it, whose
 * right edge is at 480. The sheet of paper hangs at x 209, the middle of the left post, and is
 * drawn after the post so that it lies on it. The crossbeam is wider than the posts by 36 on each
 * side.
 */
const gate: Part = all(
  form(beam, 'M196 700V318H222V700zM498 700V318H524V700z', { shade: 6, ink: 2.2 }),
  form(beam, 'M160 356H560V380H160z', { shade: 5, ink: 2.2 }),
  form(tile, '118,322! 160,300 210,262! 510,262! 560,300 602,322! 580,332 540,318! 180,318! 140,332', {
    shade: 8,
    ink: 2.2,
    folds: 'M240 264L226 318M290 264L284 318M360 264V318M430 264L436 318M480 264L494 318',
  }),
  at(
    209,
    520,
    { turn: -4 },
    form(shades(0xffffff, 0xf4ead0, 0xc0ac90), 'M-30-44H30V40L16 46L4 38L-30 42z', {
      shade: 4,
      ink: 1.8,
      folds: 'M16-32V22M2-32V10M-12-32V26',
    }),
  ),
);

/** 纪元时空: the mountain's gate three hundred years ago, on the night when the lamp was lit. */
export const lampNight: Ground = {
  back: all(
    fade('sky', [0x0c1c48, 0x1c3f80, 0x3f74b0, 0x9ac4d8, 0x9ac4d8]),
    patch(
      '#f4f8ff',
      each(
        34,
        index =>
          `M${16 + ((index * 163) % 690)} ${20 + ((index * 89) % 330)}a${1.4 + (index % 3)} ${1.4 + (index % 3)} 0 1 0 .1 0z`,
      ),
      0.85,
    ),
    ridge(0x2f5c98, '-20,560! 80,470 150,400 230,500 330,590 430,560 540,410 610,330 690,420 740,470!', 0.8),
    ridge(0x234a80, '-20,640! 100,590 220,640 420,650 540,560 640,470 740,400!', 0.9),
    mist(0xa8cfe0, 650, 70, 0.5),
    lights(7),
    floor([0x9fbcd4, 0x6f90b8, 0x41609a, 0x142650], '0,694! 180,682 360,694 540,682 720,694!'),
    scattered(0x2c4880, 0.3, lying(37, 34, slab)),
    shine('pool', 0xffd98a, 360, 730, 250, 110, 0.7),
    lane(0xffe2a0, 0.5),
    gate,
    lamp,
  ),
  life: [
    { draw: glow(0xffb040, 360, 524, 130, 0.6), joint: [360, 524], seconds: 2, fade: 0.5 },
    {
      draw: line('#ffffff', 'M444 648C434 632 456 622 446 604M460 650C452 636 470 628 462 612', 4, 0.6),
      joint: [452, 650],
      seconds: 4,
      y: 12,
      fade: 0.7,
    },
    {
      draw: at(0, 0, {}, glow(0xffb850, 250, 640, 16, 0.9), patch('#fff2b8', 'M250 632q6 8 0 13q-6-5 0-13z')),
      joint: [250, 640],
      seconds: 24,
      x: -210,
      y: 150,
      fade: 0.6,
    },
  ],
  front: [
    all(
      form(flat(night), '0,0! 210,0! 170,30 120,40 96,90 60,96 44,170 16,190 0,250!', { shade: 0, ink: 0 }),
      line('#ffca6a', 'M70 96V130', 3),
      glow(0xffb040, 70, 150, 44, 0.8),
      form(shades(0xffe9a0, 0xf0a040, 0xa85a28), '56,132! 84,132! 90,150 84,170! 56,170! 50,150', { shade: 4, ink: 2 }),
    ),
    form(flat(night), '720,0! 510,0! 550,30 600,40 624,90 660,96 676,170 704,190 720,250!', { shade: 0, ink: 0 }),
    all(
      form(flat(night), 'M0 1340V1240H36V1212H78V1240H104V1276H134V1340z', { shade: 0, ink: 0 }),
      line('#3f5c98', 'M36 1214H76M80 1242H102M106 1278H132', 4),
    ),
    all(
      form(flat(night), 'M720 1340V1236H690V1208H648V1236H620V1272H588V1340z', { shade: 0, ink: 0 }),
      line('#3f5c98', 'M650 1210H688M622 1238H646M590 1274H618', 4),
    ),
  ],
};

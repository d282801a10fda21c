/*
 * Builds the scaffold in the surf as one Ground record. The back goes from the sky with its
 * lightning over ridge, waves and mist to the floor, then the block, and last the chains and
 * talismans that hang on its posts. The axe and a row of four talismans are movers instead, with
 * their joint at 360, 276, the underside of the crossbeam, so they swing from it. A third mover is
 * a glow with fade 1: it sinks from full opacity to none and returns, twice in the 24-second
 * round.
 */
import { all, at, cord, flat, form, glow, line, type Part, patch } from '../ink/marks';
import { each } from '../shapes';
import { css } from '../svg';
import { shades } from '../theme';
import type { Ground } from './Ground';
import { fade, floor, lane, lying, many, mist, puddle, ridge, scattered, shine } from './parts';

/**
 * Used for the whole wooden frame, while the base between the posts and the axe share iron.
 */
const wood = shades(0xa8967c, 0x64564c, 0x2c2830);
const iron = shades(0xb4bcc4, 0x68727e, 0x2e3440);
/**
 * The front pieces share this near-black; the talismans hung on them keep their own bright colours
 * and so stand out.
 */
const night = 0x14151f;

/**
 * Lays links of 24 units end to end between two points, with a sag added. From 190, 300 to 20, 640
 * the distance is about 380, which gives 16 links. Ends less than 12 apart round to 0 links and
 * leave nothing to draw.
 */
const chain = (from: readonly [number, number], to: readonly [number, number]): Part => {
  const links = Math.round(Math.hypot(to[0] - from[0], to[1] - from[1]) / 24);
  return many(links, index => {
    // The half step puts each link at the middle of its share, so the first and last keep half a
    // link away from the ends. Five links stand at 0.1, 0.3, 0.5, 0.7 and 0.9.
    const share = (index + 0.5) / links;
    // Nothing at the ends and 26 units in the middle, whatever the length. On an upright chain,
    // such as the axe's, it merely moves the links a little down.
    const sag = Math.sin(share * Math.PI) * 26;
    const [x, y] = [from[0] + (to[0] - from[0]) * share, from[1] + (to[1] - from[1]) * share + sag];
    // All links take the angle of the straight line between the ends, not of the sagging curve. An
    // upright chain gives 90 degrees, the one from 190, 300 to 20, 640 about 117.
    return at(
      Math.round(x),
      Math.round(y),
      { turn: (Math.atan2(to[1] - from[1], to[0] - from[0]) * 180) / Math.PI },
      line(index % 2 ? '#4a525e' : '#8a94a0', 'M-12-5H12V5H-12z', 4),
    );
  });
};

/**
 * The origin is the middle of the upper edge, so x and y name the point where the paper hangs. At
 * y 276 it hangs from the crossbeam, at y 22 from the dark eaves in front.
 */
const talisman = (x: number, y: number, turn: number, size = 1): Part =>
  at(
    x,
    y,
    { turn, scale: size },
    form(shades(0xfff0a8, 0xf0c450, 0xb07a2c), 'M-13 0H13V62H-13z', { shade: 3, ink: 1.6 }),
    line('#b8342f', 'M0 8V26M-7 16H7M-6 34Q6 30 0 44T4 54', 3),
  );

/** A block that has been struck so often that a sticking plaster had to be put on it. */
const block: Part = all(
  form(wood, 'M150 700H570L598 722H122z', { shade: 4, ink: 2 }),
  form(wood, 'M176 690V260H204V690zM516 690V260H544V690z', {
    shade: 5,
    ink: 2,
    folds: 'M184 300V660M196 340V600M524 300V660M536 360V620',
  }),
  form(wood, 'M140 246H580V276H140z', { shade: 5, ink: 2.2, folds: 'M170 256H380M420 264H560' }),
  form(wood, 'M206 380L290 276H316L206 414zM514 380L430 276H404L514 414z', { shade: 3, ink: 1.8 }),
  form(iron, '286,700! 280,640 296,606! 424,606! 440,640 434,700!', {
    shade: 14,
    ink: 2.2,
    folds: 'M300 620L330 606M420 640L396 606',
  }),
  at(
    372,
    652,
    { turn: -14 },
    form(shades(0xffe2c0, 0xf0b890, 0xc4805c), '-44,-13! 44,-13! 54,0 44,13! -44,13! -54,0', { shade: 4, ink: 1.6 }),
    patch('#fff4e4', 'M-15-10H15V10H-15z'),
  ),
);

/**
 * The chain is drawn before the blade, which then covers the end of the last link at about y 400.
 * At rest the blade spans 234 to 486, which leaves 30 units to the posts on either side; a larger
 * turn in life has to allow for that.
 */
const axe: Part = all(
  chain([360, 276], [360, 392]),
  form(iron, '342,392! 378,392! 384,420 470,440 486,500! 360,520 234,500! 250,440 336,420', { shade: 16, ink: 2.4 }),
  line('#e8f0f8', 'M244 500Q360 532 476 500', 4, 0.8),
);

/**
 * The crests rise up to 30 above y and the body goes 90 below it. The two waves in back depend on
 * this: the one at 560 reaches down to 650 and the next begins no lower than 620, so no sky shows
 * between them.
 */
const wave = (y: number, color: string, opacity: number): Part =>
  patch(
    color,
    `0,${y} 60,${y - 22}! 110,${y} 190,${y - 30}! 240,${y} 330,${y - 18}! 390,${y} 470,${y - 30}! 530,${y} 610,${y - 20}! 660,${y} 720,${y - 26}! 720,${y + 90}! 0,${y + 90}!`,
    opacity,
  );

/** 斩妖台: a scaffold on a rock in the surf, hung with talismans. */
export const scaffold: Ground = {
  back: all(
    fade('sky', [0x181a2c, 0x343a54, 0x5f6478, 0x9a94a0, 0x9a94a0]),
    shine('flash', 0xd4dcff, 520, 180, 260, 190, 0.6),
    line('#f0f4ff', 'M540 0L510 90L546 104L496 210L524 216L480 320', 5, 0.85),
    ridge(0x3a3f54, '-20,240! 60,200 150,230 260,180 400,216 520,170 640,210 740,190!', 0.35, 300),
    wave(560, '#4a566c', 1),
    wave(620, '#5f6e82', 1),
    mist(0xb4b8c8, 640, 60, 0.5),
    floor(
      [0x8f8c92, 0x6a6a78, 0x454858, 0x1c1e2c],
      '0,712! 60,690! 140,706 240,690! 360,700 480,690! 580,706 660,690! 720,712!',
    ),
    scattered(0xc4ccdc, 0.22, lying(12, 24, puddle)),
    scattered(
      0x2c2e3c,
      0.3,
      lying(27, 18, (x, y, half) =>
        each(
          1,
          () =>
            `M${x - half} ${y}l${half * 0.7} ${-half * 0.24}l${half * 0.5} ${half * 0.2}l${half * 0.8} ${-half * 0.1}l${-half * 0.9} ${half * 0.3}z`,
        ),
      ),
    ),
    lane(0xdce0f0, 0.4),
    block,
    chain([190, 300], [20, 640]),
    chain([530, 300], [700, 640]),
    talisman(190, 440, 4, 0.9),
    talisman(530, 430, -5, 0.9),
    talisman(190, 540, -3, 0.8),
  ),
  life: [
    { draw: axe, joint: [360, 276], seconds: 4, turn: 3 },
    {
      draw: all(...[240, 300, 430, 484].map((x, index) => talisman(x, 276, index * 4 - 6, 0.9))),
      joint: [360, 276],
      seconds: 3,
      turn: 1.2,
    },
    { draw: glow(0xd4dcff, 480, 200, 260, 0.5), joint: [480, 200], seconds: 12, fade: 1 },
  ],
  front: [
    all(patch(css(night), 'M0 0H160L150 22H64V240L0 280z'), talisman(110, 22, 6, 1.3)),
    all(patch(css(night), 'M720 0H560L570 22H656V240L720 280z'), talisman(612, 22, -6, 1.3)),
    all(
      form(flat(night), '0,1340! 0,1250! 40,1214! 70,1256! 110,1240! 140,1340!', { shade: 0, ink: 0 }),
      cord(css(night), 'M70 1256V1180', 8),
    ),
    form(flat(night), '720,1340! 720,1236! 690,1206! 650,1260! 620,1250! 590,1340!', { shade: 0, ink: 0 }),
  ],
};

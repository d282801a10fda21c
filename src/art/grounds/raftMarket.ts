/*
 * Builds the raft market's scenery as one Ground record of drawings. The back is listed from far
 * to near: sky, sun, ridge, mist and clouds, then the stalls, the floor with its boards, and the
 * mast last, so that sail and ropes lie over the stalls. Goods are passed into a stall as a ready
 * drawing. The two movers in life are drawn at their resting place in sheet coordinates, because
 * cutOut in puppets.ts measures them there and makes joint their turning point. Their 6 and 24
 * seconds divide the 24-second round, so the loop closes without a jump.
 */
import { all, at, cord, flat, form, glow, line, type Part, patch } from '../ink/marks';
import { css } from '../svg';
import { shades } from '../theme';
import type { Ground } from './Ground';
import { fade, floor, lane, many, mist, ridge, scattered, shine } from './parts';

/**
 * Three tones from light to dark. The darkest is written out again as 0x7a5238 or '#7a5238' in the
 * scales, the mast's ropes, the pennant cords and the board seams, so a new wood colour has to be
 * changed there too.
 */
const plank = shades(0xf0cf9a, 0xc08f5c, 0x7a5238);
/**
 * Kept as a number because the front pieces need it in two forms: css(night) for patches and
 * cords, flat(night) for forms.
 */
const night = 0x3a2a44;

/** A striped roof over a counter. Each sells something that nobody has asked for yet. */
const stall = (x: number, foot: number, colour: number, size: number, goods: Part): Part =>
  at(
    x,
    foot,
    { scale: size },
    form(plank, 'M-62-152H-52V0H-62zM52-152H62V0H52z', { shade: 2, ink: 1.8 }),
    form(plank, 'M-70-56H70V-44H-70zM-62-44H62V0H-62z', { shade: 10, ink: 1.8, folds: 'M-30-44V0M2-44V0M34-44V0' }),
    at(0, -56, {}, goods),
    form(
      shades(0xfffaf0, 0xf3e4cc, 0xc4a58a),
      '-82,-146! -60,-190! 60,-190! 82,-146! 54,-136 27,-146 0,-136 -27,-146 -54,-136',
      {
        shade: 8,
        ink: 2,
        on: patch(css(colour), 'M-62-192H-34L-48-134H-78zM-12-192H12L14-134H-16zM36-192H62L82-134H46z'),
      },
    ),
  );

/**
 * Goods stand on y 0 of their own drawing, since stall sets that origin on the counter top at -56.
 * They must fit between the roof posts, whose inner edges are at -52 and 52, and under the roof's
 * fringe at about -136, which leaves some 80 units of height.
 */
const jars: Part = all(
  form(shades(0x9ad0c4, 0x4f8f88, 0x275258), '-40,0! -46,-18 -36,-34! -18,-34! -8,-18 -14,0!', { shade: 4, ink: 1.6 }),
  form(shades(0xf0b08a, 0xb85f48, 0x6b2c30), '6,0! 0,-14 8,-26! 26,-26! 34,-14 28,0!', { shade: 4, ink: 1.6 }),
);
const clouds: Part = patch('#ffffff', '-44,-4 -40,-20 -26,-26 -14,-18 -2,-26 12,-22 18,-10 36,-16 44,-2', 0.95);
const scales: Part = all(
  line('#7a5238', 'M0 0V-42M-34-36H34M-34-36l-8 20h16zM34-36l-8 20h16z', 3),
  patch('#e2b458', 'M-44-16H-24L-28-10H-40zM24-16H44L40-10H28z'),
);

/**
 * Drawn straight in sheet coordinates round x 360. The sail comes after post and yard and covers
 * them, and the two ropes come last so that they run over the sail from the masthead at y 236 down
 * to y 660.
 */
const mast: Part = all(
  form(plank, 'M352 690L355 232H365L368 690z', { shade: 5, ink: 2 }),
  form(plank, 'M254 300H466V310H254z', { shade: 2, ink: 1.8 }),
  form(
    shades(0xfffdf4, 0xf0dfc0, 0xc09a78),
    '262,312! 300,324 360,312 420,324 458,312! 470,400 452,486! 400,470 360,482 320,470 268,486! 250,400',
    { shade: 14, ink: 2, folds: 'M300 324C294 380 296 430 320 470M420 324C426 380 424 430 400 470M262 400H460' },
  ),
  patch('#c8523f', 'M334 372H386V424H334z', 0.75),
  line('#fff4dc', 'M344 384H376M344 398H376M360 384V414', 4),
  line('#7a5238', 'M360 236L120 660M360 236L600 660', 2.4, 0.7),
);

/**
 * The underside is flat at y 18 of its own drawing and the width runs from -130 to 126, so size
 * 0.9 at x 150 covers about 33 to 263. It serves both the still clouds in back and the drifting
 * pair in life.
 */
const cloud = (x: number, y: number, size: number, opacity: number): Part =>
  at(
    x,
    y,
    { scale: size },
    patch('#ffffff', '-130,16 -120,-14 -84,-26 -54,-10 -30,-44 20,-48 44,-18 84,-30 118,-8 126,18! -130,18!', opacity),
  );

/**
 * Seams across the full width of 720. The power 1.75 widens the gaps towards the viewer and each
 * seam is half a unit thicker than the last: index 0 lies at 706 and is 2 high, index 1 at 717,
 * index 2 at 743, index 10 at 1325 and 7 high.
 */
const boards = Array.from(
  { length: 12 },
  (_, index) => `M0 ${706 + Math.round(index ** 1.75 * 11)}H720v${2 + index * 0.5}H0z`,
);

const pennants: Part = all(
  line('#7a5238', 'M70 400Q210 460 352 420M368 420Q510 460 650 400', 2.4),
  many(12, index => {
    // The first six hang on the left cord from x 92 to 312, the other six on the right from 392 to
    // 612. The wider step between 312 and 392 leaves the mast free.
    const [x, left] = [index < 6 ? 92 + index * 44 : 392 + (index - 6) * 44, index < 6];
    // The sine follows the sag of the cord closely enough for the eye. Its argument runs from 0.25
    // to 2.75, inside half a wave, so no pennant rises above its base height: on the left index 0
    // gives 414, index 2 gives 433 and index 5 gives 418.
    const y = left ? 408 + Math.sin(((index + 0.5) / 6) * 3) * 26 : 424 + Math.sin(((index - 5.5) / 6) * 3) * 18;
    return patch(css([0xc8523f, 0xe2a83f, 0x4f8f88][index % 3]), `M${x - 13} ${Math.round(y)}h26l-13 32z`);
  }),
);

/** 浮槎集: stalls and a mast on a raft above the clouds. */
export const raftMarket: Ground = {
  back: all(
    fade('sky', [0x6a8fc0, 0xa8c0dc, 0xf0d8d0, 0xfbe6c0, 0xfbe6c0]),
    shine('sun', 0xfff6dc, 540, 300, 260, 240),
    ridge(0xffffff, '-20,520! 60,470 130,500 190,440 290,470 350,520 440,480 520,440 600,490 680,460 740,500!', 0.55),
    mist(0xfff0dc, 560, 80, 0.7),
    cloud(110, 616, 1.1, 0.9),
    cloud(620, 628, 1.2, 0.9),
    stall(108, 704, 0xc8523f, 0.92, clouds),
    stall(612, 704, 0x4f8f88, 0.92, jars),
    stall(232, 694, 0xe2a83f, 0.62, scales),
    stall(492, 694, 0x7a6aa0, 0.62, jars),
    floor([0xf0cf9c, 0xd9a878, 0xa8785c, 0x5f4450], '0,692! 360,692! 720,692!'),
    scattered(0x7a5238, 0.34, boards),
    patch(
      '#7a5238',
      'M120 706h5v40h-5zM420 728h6v52h-6zM250 790h7v70h-7zM560 870h8v90h-8zM110 980h9v100h-9zM470 1100h10v120h-10z',
      0.3,
    ),
    lane(0xfff0c8),
    mast,
  ),
  life: [
    { draw: pennants, joint: [360, 420], seconds: 6, y: 5, turn: 0.6 },
    { draw: all(cloud(150, 250, 0.9, 0.75), cloud(600, 170, 0.7, 0.7)), joint: [360, 200], seconds: 24, x: 90 },
  ],
  front: [
    patch(css(night), 'M0 0H150L132 58L104 40L84 66L58 44L36 70L14 48L0 62z'),
    patch(css(night), 'M720 0H570L588 58L616 40L636 66L662 44L684 70L706 48L720 62z'),
    all(
      form(flat(night), 'M0 1226H104V1340H0z', { shade: 0, ink: 0 }),
      line('#5f4a6a', 'M8 1234L96 1332M96 1234L8 1332M4 1230H100V1340', 7),
      cord(css(night), 'M52 1226V1160', 6),
      patch(css(night), 'M14 1160H90L80 1172H24z'),
    ),
    all(
      patch(css(night), 'M612 1340L604 1268C604 1236 700 1236 700 1268L694 1340z'),
      line('#5f4a6a', 'M606 1280H700M608 1314H698', 6),
      glow(0xffe0a0, 652, 1244, 30, 0.35),
    ),
  ],
};

/*
 * Builds a street of paper houses that leads to a covered shrine. The wide outer houses are
 * painted first and the narrow inner ones over them, then the floor hides their feet and its haze
 * pales their walls. The shrine follows after the haze and stays clear. Rows of lanterns swing in
 * the moving layer, while two larger lanterns hang in the upper corners in front.
 */
import { all, at, flat, form, glow, line, type Part, patch } from '../ink/marks';
import { css } from '../svg';
import { shades } from '../theme';
import type { Ground } from './Ground';
import { fade, floor, lane, lying, mist, scattered, shine, slab } from './parts';

/**
 * Shared by the house walls and the base of the shrine, so both seem folded from the same sheet.
 */
const paper = shades(0xfffdf0, 0xf1e3c4, 0xc9a984);
/**
 * Only for threads and strings; the near shapes have a darker colour of their own.
 */
const dusk = 0x6a3a4a;

/** A folded house: every wall shows its crease, and the roof is one sheet laid over it. */
const house = (x: number, foot: number, wide: number, high: number, tint: number): Part => {
  // The house is drawn round the middle of its foot, so heights are negative and nearly everything
  // is a share of wide or high. One at 84, 690 that is 150 wide and 190 high has walls from x 9 to
  // 159 and a roof that reaches up to 690 - 190 - 54 = 446.
  const half = wide / 2;
  // The tint is only the middle tone. Light and dark are the same for every house, which keeps the
  // roofs of the street related.
  const roof = shades(0xf6b79a, tint, 0x7d2f3a);
  return at(
    x,
    foot,
    {},
    form(paper, `M${-half} ${-high}H${half}V0H${-half}z`, {
      shade: wide * 0.16,
      ink: 1.6,
      folds: `M0 ${-high}V0M${-half} ${-high * 0.5}H${half}`,
    }),
    form(
      roof,
      `M${-half - 16} ${-high + 6}L${-half * 0.5} ${-high - wide * 0.36}H${half * 0.5}L${half + 16} ${-high + 6}L0 ${-high - 8}z`,
      { shade: wide * 0.1, ink: 1.8, folds: `M0 ${-high - wide * 0.36}V${-high - 8}` },
    ),
    patch('#ffd98a', `M${-wide * 0.12} ${-high * 0.42}h${wide * 0.24}V0h${-wide * 0.24}z`),
    patch(
      '#ffd98a',
      `M${-half + wide * 0.1} ${-high * 0.76}h${wide * 0.16}v${high * 0.18}h${-wide * 0.16}zM${half - wide * 0.26} ${-high * 0.76}h${wide * 0.16}v${high * 0.18}h${-wide * 0.16}z`,
      0.85,
    ),
  );
};

/** Under the red cloth lies the lamp; she would rather not have it lit. */
const shrine: Part = at(
  360,
  668,
  {},
  form(paper, 'M-84-30H84V0H-84zM-66-56H66V-30H-66z', { shade: 12, ink: 1.8 }),
  glow(0xff9a6a, 0, -150, 120, 0.55),
  form(
    shades(0xf0745a, 0xb8342f, 0x6b1a26),
    '-58,-56! -54,-130 -38,-196 0,-214 38,-196 54,-130 58,-56! 30,-66 0,-54 -30,-66',
    {
      shade: 12,
      folds: 'M-30-180C-38-140-42-100-40-72M0-206C-6-150-6-110-4-70M30-180C36-140 40-100 38-72',
      hem: '-58,-58 -30,-68 0,-56 30,-68 58,-58',
    },
  ),
  patch('#ffd27a', '-16,-150 0,-172 16,-150 0,-124', 0.35),
  line('#8a5a3a', 'M-112 0V-268M112 0V-268M-132-262H132', 9),
);

/**
 * The point x, y is the middle of the body, not the upper end of the thread, which is 60 * size
 * above it. At size 1.3 and y 120 the thread starts at 42.
 */
const lantern = (x: number, y: number, size: number): Part =>
  at(
    x,
    y,
    { scale: size },
    line(css(dusk), 'M0-60V-34', 3),
    glow(0xffb060, 0, 0, 70, 0.6),
    form(shades(0xffe9b0, 0xf0944a, 0xa8402f), '-14,-36! 14,-36! 34,0 14,36! -14,36! -34,0', {
      shade: 7,
      ink: 1.8,
      folds: 'M-14-34C-24 0-24 0-14 34M0-36V36M14-34C24 0 24 0 14 34',
    }),
    line('#b8342f', 'M0 38V58', 4),
  );

/**
 * Each lantern has 68 to itself whatever its size, and at size 1 its body is just as wide, so
 * larger ones would overlap. Three from x 56 hang at 90, 158 and 226, every second one 10 lower.
 * The string runs from 56 to 260 and sags by 10, half the distance to its control point. The
 * joints in life are the middle between its two ends, here 158, 340, and have to be worked out
 * again when a row moves.
 */
const row = (x: number, y: number, count: number, size: number): Part =>
  all(
    line(css(dusk), `M${x} ${y - 60}Q${x + count * 34} ${y - 40} ${x + count * 68} ${y - 60}`, 2.4),
    ...Array.from({ length: count }, (_, index) => lantern(x + 34 + index * 68, y + (index % 2) * 10, size)),
  );

/**
 * An uneven flat piece in the form that lying asks for: it gets a place and a half width, and
 * returns a path. With half 40 it reaches from 16 left of x to 20 right of it, and from 7 above y
 * to 8 below, so it seems to lie on the floor.
 */
const scrap = (x: number, y: number, half: number): string =>
  `M${x - half * 0.4} ${y}L${x} ${y - half * 0.18}L${x + half * 0.5} ${y - half * 0.04}L${x + half * 0.1} ${y + half * 0.2}z`;

/** 纸人镇: a street of folded houses, and a shrine under a red cloth. */
export const paperTown: Ground = {
  back: all(
    fade('sky', [0x4a3358, 0x8a4f66, 0xe08a6c, 0xf9cf9a, 0xf9cf9a]),
    shine('sun', 0xffe2b0, 360, 520, 360, 280),
    patch(
      '#b8687a',
      'M0 560L60 470L120 540L170 440L240 540L300 480H420L470 540L540 430L600 530L660 460L720 550V760H0z',
      0.55,
    ),
    mist(0xfbcf9c, 560, 80, 0.65),
    house(84, 690, 150, 190, 0xb8504a),
    house(636, 690, 150, 204, 0xa8446a),
    house(196, 680, 104, 130, 0xc8704a),
    house(526, 680, 104, 138, 0xc05a52),
    floor([0xf3d3a8, 0xe0b08c, 0xb98078, 0x6e4458]),
    scattered(0x9a5a5a, 0.22, lying(9, 30, slab)),
    scattered(0xfff6e0, 0.55, lying(21, 20, scrap, 1.2)),
    lane(0xffe6b8),
    shrine,
  ),
  life: [
    { draw: all(row(56, 400, 3, 0.62)), joint: [158, 340], seconds: 6, turn: 2.5 },
    { draw: all(row(460, 380, 3, 0.62)), joint: [562, 320], seconds: 8, turn: 2.5 },
  ],
  front: [
    all(patch('#33203a', 'M0 0H176L150 22L120 12L92 34L64 20L40 52L0 60z'), lantern(70, 120, 1.3)),
    all(patch('#33203a', 'M720 0H544L570 22L600 12L628 34L656 20L680 52L720 60z'), lantern(652, 120, 1.3)),
    all(
      form(flat(0x33203a), 'M-10 1340L20 1190L88 1176L120 1240L96 1340z', { shade: 0, ink: 0 }),
      patch('#5a3a56', 'M20 1190L88 1176L70 1236z', 0.8),
    ),
    all(
      form(flat(0x33203a), 'M730 1340L700 1200L640 1182L604 1250L630 1340z', { shade: 0, ink: 0 }),
      patch('#5a3a56', 'M700 1200L640 1182L660 1240z', 0.8),
    ),
  ],
};

/*
 * Grows an old man out of bamboo and exports him as a Hero record. One stem builder serves the
 * grove behind him, his legs, trunk, staff and the shoots on his head, while leaf sprays and
 * signboards are set on top. Legs and trunk come from short tables mapped to stems, where table
 * order is also drawing order. The head alone has a second drawing, for hurt.
 */
import { swinging } from '../../figures/poses';
import { faceAt } from '../../ink/face';
import { fist, pointing } from '../../ink/hands';
import { all, at, cord, form, type Part, patch } from '../../ink/marks';
import { shades } from '../../theme';
import type { Hero } from '../Hero';

const skin = shades(0xeef4cc, 0xc4d694, 0x84a058);
const culm = shades(0xc4de8a, 0x6f9e4c, 0x2f5a2e);
const young = shades(0xe4f2a8, 0xa2c45e, 0x5c8434);
/**
 * Sprays turn their leaves about the root at 0,0, so a turn of 0 hangs straight down, 92 units
 * long before scaling. The cape alternates its sprays between y 372 and 386 to break up the edge.
 * The darkest value is repeated as text inside stem.
 */
const leaf = shades(0xa8d27c, 0x4f8a46, 0x1f4c2c);
/**
 * Reaches the face through its hair option; the beard option there picks only the shape.
 */
const beard = shades(0xf2f6dc, 0xc8d8a4, 0x8ca468);
const board = shades(0xe2b47e, 0xa2703e, 0x5c381e);

/** A stem from its foot to its top; the knots sit closer below. */
function stem(x: number, foot: number, top: number, wide: number, lean = 0): Part {
  // One section for about 84 units of height: the staff, 868 to 250, gives 7.36 and so 7 sections.
  // The floor of 2 matters for the short shoots on the head, where 56 units would round to 1 and
  // leave no knot.
  const count = Math.max(Math.round((foot - top) / 84), 2);
  // Part 0 is the foot and 1 the top, and lean is the sideways shift gained on the way. The legs
  // use this backwards: the entry 196 with lean -16 starts at 228 and shifts by -32, so its top
  // arrives at 196.
  const place = (part: number) => [x + lean * part, foot + (top - foot) * part] as const;
  // One knot fewer than sections, so foot and top stay bare. With two sections the single knot
  // sits at 0.5 ** 0.9, about 0.54 of the way up.
  const knots = Array.from({ length: count - 1 }, (_, index) => place(((index + 1) / count) ** 0.9));
  const half = wide / 2;
  return all(
    form(
      culm,
      `M${x - half} ${foot}L${x + lean - half} ${top}Q${x + lean} ${top - 7} ${x + lean + half} ${top}L${x + half} ${foot}z`,
      {
        ink: 2.2,
        shade: 0,
      },
    ),
    patch('#1f4c2c', `M${x} ${foot}L${x + lean} ${top}h${half}L${x + half} ${foot}z`, 0.22),
    cord('#dcecaa', knots.map(([left, y]) => `M${Math.round(left - half)} ${Math.round(y)}h${wide}`).join(''), 3.5),
  );
}

/** Leaves that hang from one place. */
const spray = (x: number, y: number, turns: readonly number[], size = 1): Part =>
  at(
    x,
    y,
    { scale: size },
    ...turns.map(turn => at(0, 0, { turn }, form(leaf, '0,0! 13,28 11,56 0,92! -11,56 -13,28', { ink: 2, shade: 0 }))),
  );

/** Whichever way one asks for, it is his. */
const sign = (x: number, y: number, turn: number): Part =>
  at(
    x,
    y,
    { turn },
    form(board, '-66,-18! 34,-20! 64,0! 34,20! -66,18! -56,0!', {
      shade: 6,
      ink: 2.2,
      folds: '-44,-4 14,-6 / -40,8 20,6',
    }),
    form(young, 'M-6-6a7 7 0 1 0 .1 0z', { ink: 2, shade: 0 }),
  );

/**
 * The shoots pair two lists by index, so both must keep the same length or a stem gets no top.
 * Their lean is 0.3 of x, from -10.2 to 12, which fans them outwards. They precede the face, and
 * the leaf cap follows it to cover the hairline. When he is hurt, the four leaves on top shrink to
 * one.
 */
const head = (isHurt: boolean): Part =>
  at(
    276,
    262,
    { scale: 1.24, turn: isHurt ? 8 : 0 },
    ...[-34, -10, 16, 40].map((x, index) => stem(x, -40, [-96, -150, -124, -84][index], 22, x * 0.3)),
    spray(20, -120, isHurt ? [170] : [-150, -110, 160, 120], 0.6),
    faceAt(0, 0, {
      shape: 'long',
      skin,
      eyes: isHurt ? 'wide' : 'sly',
      iris: ['#2f5a2e', '#86b050'],
      brows: 'bushy',
      browColor: '#6f9e4c',
      nose: 'long',
      mouth: isHurt ? 'frown' : 'smirk',
      age: 'old',
      beard: 'long',
      hair: beard,
      blush: 0.4,
      hasEar: true,
    }),
    form(leaf, '-46,-14! -58,-38 -40,-60 2,-70 44,-58 60,-32 54,0! 44,-24 24,-36! 10,-26 -2,-42! -18,-28 -30,-38!', {
      ink: 2.2,
      shade: 6,
      folds: '-20,-36 -14,-54 / 16,-36 14,-56 / 40,-30 34,-50',
    }),
  );

/** 竹海翁 is every stem of the forest. Whoever asks him the way had better be careful: he points at himself everywhere. */
export const zhuhaiweng: Hero = {
  face: [276, 262],
  idle: swinging(3.4, { lean: -3, flow: -4, nod: 2 }, { lean: 3, flow: 5, nod: -2, breath: 1, offArm: 4 }),
  limbs: [
    {
      name: 'back',
      joint: [300, 860],
      draw: all(
        stem(404, 866, 70, 30, 40),
        stem(470, 866, 230, 24, 34),
        stem(170, 866, 150, 24, -46),
        spray(444, 90, [-70, -30, 20, 60, 100, -110]),
        spray(500, 250, [-60, -10, 40, 90]),
        spray(126, 166, [-40, 10, 60, 110, -90]),
        spray(426, 380, [-60, -90], 0.8),
        spray(498, 470, [-50, -90], 0.8),
      ),
    },
    {
      name: 'skirt',
      joint: [290, 620],
      draw: all(
        ...[
          [196, -16],
          [404, 14],
          [232, -10],
          [368, 8],
          [268, -4],
          [332, 4],
          [300, 0],
        ].map(([x, lean], index) => stem(x - lean * 2, 868 - (index < 2 ? 6 : 0), 520, 42, lean * 2)),
        form(young, '270,868! 258,838 272,800 286,780! 300,806 310,840 302,868!', {
          shade: 6,
          folds: '272,850 284,820 / 298,850 288,812',
        }),
      ),
    },
    {
      name: 'chest',
      joint: [290, 620],
      draw: all(
        ...[220, 368, 254, 334, 294].map(x => stem(x, 640, 372, 46, (294 - x) * 0.1)),
        cord('#b98c4c', '190,600 250,618 340,618 398,600 / 192,614 250,632 340,632 398,614', 9),
        cord('#b98c4c', '262,626 248,664 256,690 / 272,628 284,672', 6),
        // A cape of leaves.
        ...[206, 240, 350, 384, 274, 316].map((x, index) => spray(x, 372 + (index % 2) * 14, [14, -14, 0], 0.92)),
      ),
    },
    {
      name: 'offHand',
      joint: [488, 356],
      draw: all(at(478, 336, { turn: -62, scale: 1.14 }, pointing(skin))),
    },
    {
      name: 'offArm',
      joint: [384, 404],
      draw: all(
        form(culm, '376,400,44 446,452,42 490,452,40!', { shade: 10 }),
        form(culm, '480,468,42 498,410,40 490,356,38!', { shade: 10 }),
        cord('#dcecaa', '420,452 442,420 / 480,410 516,408', 4),
        spray(452, 470, [10, -26, 40], 0.8),
        sign(458, 522, 168),
      ),
    },
    {
      name: 'hand',
      joint: [148, 476],
      draw: all(stem(92, 868, 250, 26), sign(92, 330, 8), sign(96, 386, -6), at(92, 464, { scale: 1.16 }, fist(skin))),
    },
    {
      name: 'arm',
      joint: [206, 404],
      draw: all(
        form(culm, '210,400,44 182,470,42!', { shade: 10 }),
        form(culm, '192,476,42 146,476,38!', { shade: 10 }),
        cord('#dcecaa', '178,430 216,442', 4),
        spray(196, 484, [-8, 26, -40], 0.8),
      ),
    },
    { name: 'head', joint: [282, 350], draw: head(false), hurt: head(true) },
  ],
};

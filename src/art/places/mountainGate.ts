/*
 * Draws a mountain stairway with a gate and a rooster, in one of two kinds of light. A table holds
 * the colours and a few heights for either hour, and the exported function reads one entry and
 * paints from sky to stairs. The gate is built for the chosen hour because its posts differ in
 * length; the rooster is a constant and does not move with it. The doormat is exported too, and is
 * part of the picture only where the table gives it a height.
 */
import { fade, mist, ridge, shine } from '../grounds/parts';
import { pine } from '../ink/giants';
import { all, at, cord, form, line, type Part, patch } from '../ink/marks';
import { each, oval } from '../shapes';
import { type Shades, shades } from '../theme';

interface Light {
  readonly sky: readonly number[];
  readonly far: number;
  readonly near: number;
  /**
   * Colours of the stairs from y 410 down. `sky` and this list are plain arrays, so the type does
   * not fix how many colours they hold.
   */
  readonly steps: readonly number[];
  readonly needles: Shades;
  /**
   * One colour for two veils: a thin one between the ridges and a thicker one where the stairs
   * begin.
   */
  readonly mist: number;
  /** Where its mat lies, if no list reaches so far down. */
  readonly mat?: number;
  /** Where the gate's posts stand. */
  readonly foot: number;
}

/** At six the roll is called. Newcomers are there at five. */
const hours = {
  six: {
    sky: [0x8cb0b8, 0xc8d8c4, 0xf8f0d0],
    far: 0xb4ccc4,
    near: 0x84a8a0,
    steps: [0xf4f8e8, 0xa0b4a8, 0x5c7c78, 0x34545a, 0x284048],
    needles: shades(0xb8d0a0, 0x5c8c74, 0x2c5450),
    mist: 0xf8fcec,
    mat: 1277,
    foot: 284,
  },
  five: {
    sky: [0x1c2450, 0x4c5484, 0xb898a8],
    far: 0x6c6c98,
    near: 0x444c7c,
    steps: [0xa4a0c4, 0x585c8c, 0x343c68, 0x20284c, 0x1a203c],
    needles: shades(0x6c8ca0, 0x34506c, 0x1a2848),
    mist: 0xa4a0c4,
    foot: 430,
  },
} satisfies Record<string, Light>;

/**
 * The ridge of this roof lies at y 160 in `gate`, which moves it 20 down to 180. The rooster's
 * feet end near y 184 by its own placement, so a gate that is moved needs the rooster moved as
 * well.
 */
const tile = shades(0x9cc8c0, 0x3f7c7c, 0x1c444c);
const post = shades(0xf49c78, 0xb8403c, 0x641c30);
const plume = shades(0xffd080, 0xe0702c, 0x8c2c24);
const tail = shades(0x8cc8b8, 0x2c6c74, 0x143444);
const straw = shades(0xffeeb4, 0xd8ac5c, 0x8c6034);
const stone = shades(0xf4f4e4, 0xb0bcb4, 0x64787c);

/** The cards of a list stand in front of its posts: they end behind the first one, not between two. */
const gate = (foot: number): Part =>
  at(
    0,
    20,
    {},
    form(post, `M446 176H470V${foot}H446zM614 176H638V${foot}H614z`, { shade: 6, ink: 2.8 }),
    form(stone, `M438 ${foot - 20}H478V${foot + 6}H438zM606 ${foot - 20}H646V${foot + 6}H606z`, { shade: 0 }),
    form(post, 'M424 214H660V232H424z', { shade: 0, ink: 2.8 }),
    form(tile, '396,196! 430,184 460,160! 624,160! 654,184 688,196! 640,204 542,196 444,204', {
      shade: 8,
      ink: 3,
      folds: each(7, index => `M${476 + index * 22} 164L${452 + index * 30} 196`),
    }),
  );

/** Whoever is late stands on his list, too. */
const rooster: Part = at(
  592,
  182,
  { scale: 0.94 },
  form(tail, '26,-24! 48,-40 54,-66 76,-70 70,-56 86,-52 76,-38 84,-26 60,-16 34,-8!', { shade: 0 }),
  line('#e0a03c', 'M-2-6V2M12-6V2M-8 2H4M6 2H18', 3.4),
  form(plume, '-16,-52! -24,-26 -10,-6 18,-4 38,-18 36,-34! 16,-32 6,-52!', { shade: 6 }),
  form(shades(0xfff0c0, 0xf0b850, 0xb0702c), '-18,-46! -18,-66 -6,-74 6,-66 10,-44! 0,-36 -12,-38', { shade: 0 }),
  form(shades(0xf88c74, 0xd43838, 0x8c1c2c), '-14,-72! -18,-86 -8,-80 -4,-92 2,-80 12,-84 6,-70!', {
    shade: 0,
    ink: 2,
  }),
  patch('#d43838', oval(-15, -54, 4, 7)),
  patch('#f0b04c', 'M-17-64L-30-58L-17-56z'),
  patch('#2a1f26', oval(-8, -65, 2.6)),
  form(shades(0xffffff, 0xf8ecd0, 0xd0b088), 'M-66-54H-28L-24 26H-62z', { shade: 0, ink: 2.2 }),
  line(
    '#a05c40',
    each(7, index => `M${-58 + index * 0.6} ${-44 + index * 9}h${22 - (index % 3) * 6}`),
    3,
  ),
  line('#d43838', 'M-38-46l3 4 6-8M-37-28l3 4 6-8M-36-10l3 4 6-8', 2.6),
  form(plume, '-14,-40! -32,-36 -34,-26 -18,-22 2,-26!', { shade: 0, ink: 2 }),
);

/** Nobody has crossed it yet. */
export const doormat = (y: number): Part =>
  at(
    360,
    y,
    {},
    patch('#141830', oval(0, 16, 168, 14), 0.4),
    form(straw, 'M-140-44H116V14H-140C-160 14-160-44-140-44z', {
      shade: 0,
      ink: 3,
      folds: each(10, index => `M${-126 + index * 24}-42V12`),
    }),
    form(straw, oval(118, -15, 22, 30), { shade: 0, ink: 3 }),
    line('#8c6034', 'M118-15C126-24 132-8 120-2C106 4 102-20 116-30C130-36 138-16 132 2', 3),
    cord('#d04840', 'M-70-44V14M50-44V14', 7),
  );

/**
 * A tread centred on x 360. In `mountainGate` the gaps between treads grow from 60 to 160 in steps
 * of 20 and the half width grows by 50 each time, which makes the stairs come nearer. The last
 * two, with halves of 400 and 450, run off both sides of the sheet.
 */
const stairs = (y: number, half: number): string => `M${360 - half} ${y}H${360 + half}`;

/**
 * The order matters at y 410: the stairs are painted after the gate, so with `foot` 430 the posts,
 * which end at y 450, vanish behind them, and the mist at 416 then softens the hard upper edge.
 * The lamp glows at x 542, midway between the posts, and comes before them so that they stand out
 * against it.
 */
export const mountainGate = (hour: keyof typeof hours): Part => {
  // The annotation is needed because `five` has no `mat`: without it the compiler rejects reading
  // that property from the union of both entries. Undefined then means no doormat.
  const { sky, far, near, steps, needles, mist: fog, mat, foot }: Light = hours[hour];
  return all(
    fade('sky', sky, 'M0 0H720V420H0z'),
    ridge(far, '-20,210! 50,120! 90,150 150,100! 220,200 310,160! 380,230 470,190 560,230 740,150!', 0.9, 430),
    mist(fog, 236, 36, 0.5),
    ridge(near, '-20,320! 80,250 180,300 280,270 400,340 740,330!', 1, 430),
    pine(120, 296, 0.9, needles),
    pine(180, 310, 0.7, needles),
    pine(70, 290, 0.6, needles),
    pine(390, 350, 0.8, needles),
    shine('lamp', 0xfff4c8, 542, 290, 110, 120, 0.7),
    gate(foot),
    rooster,
    fade('steps', steps, 'M0 410H720V1386H0z'),
    mist(fog, 416, 70, 0.85),
    line(
      '#ffffff',
      [500, 560, 640, 740, 860, 1000, 1160].map((y, index) => stairs(y, 150 + index * 50)).join(''),
      4,
      0.16,
    ),
    ...(mat ? [doormat(mat)] : []),
  );
};

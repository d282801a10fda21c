/*
 * Sets out a sunny field with an azure camp on the left, a crimson one on the right and a drum
 * between them. Both sides come from the same helpers, mirrored about x 360, so a change to a tent
 * or a camp shows on both. In the back the depth runs from sky and ridges through rows of small
 * flags and the floor to the camps, a thin mist and the drum. The two tall flags are left to life,
 * since they move, and the front joins its own spears and barrel to the shared standards.
 */
import { all, flat, form, line, type Part, patch } from '../ink/marks';
import { each } from '../shapes';
import { css } from '../svg';
import { type Shades, shades } from '../theme';
import type { Ground } from './Ground';
import {
  azure,
  crimson,
  fade,
  flag,
  floor,
  lane,
  lying,
  many,
  mist,
  ridge,
  scattered,
  shine,
  standards,
} from './parts';

const wood = shades(0xe0b080, 0x9a6a44, 0x553628);
/**
 * A number, for flat; patch and line get it through css.
 */
const night = 0x1f2a38;

/**
 * Offsets are scaled about the middle of the foot and rounded to whole units: at x 236, foot 664
 * and size 0.42 the peak, 0,-150, becomes 236,601. The shade grows with the size but the ink does
 * not, so small tents keep a full outline. One replace is enough for the folds, as a pair holds a
 * single comma.
 */
const tent = (x: number, foot: number, size: number, cloth: Shades): Part => {
  const to = (dx: number, dy: number) => `${Math.round(x + dx * size)},${Math.round(foot + dy * size)}`;
  return all(
    patch('#2f4c44', `${to(-104, 2)} ${to(0, -14)} ${to(104, 2)} ${to(0, 18)}`, 0.3),
    form(cloth, `${to(-90, 0)}! ${to(-60, -70)} ${to(0, -150)}! ${to(60, -70)} ${to(90, 0)}! ${to(0, 10)}`, {
      shade: 16 * size,
      ink: 2,
      folds: `M${to(0, -150).replace(',', ' ')}L${to(-40, 0).replace(',', ' ')}M${to(0, -150).replace(',', ' ')}L${to(46, 0).replace(',', ' ')}`,
    }),
    patch('#2a2028', `${to(-18, 8)}! ${to(0, -70)}! ${to(18, 8)}!`, 0.8),
  );
};

/**
 * With way -1 the tents stand at 236, 164 and 60, with 1 at 484, 556 and 660. They overlap, so the
 * largest and nearest has to come last.
 */
const camp = (way: 1 | -1, cloth: Shades): Part => {
  const x = (value: number) => 360 + way * value;
  return all(tent(x(124), 664, 0.42, cloth), tent(x(196), 672, 0.66, cloth), tent(x(300), 684, 1, cloth));
};

/** Nobody has beaten it since a goat moved in below. */
const drum: Part = all(
  patch('#2f4c44', '286,690 360,680 434,690 360,700', 0.3),
  form(wood, 'M300 690L320 560H332L318 690zM420 690L400 560H388L402 690z', { shade: 2, ink: 2 }),
  form(crimson, 'M360 486a70 70 0 1 0 .1 0z', { shade: 12, ink: 2.4 }),
  form(shades(0xfffdf0, 0xf0e0bc, 0xc4a47c), 'M360 500a56 56 0 1 0 .1 0z', { shade: 10, ink: 2 }),
  line('#c0443c', 'M360 528a28 28 0 0 1 0 56a14 14 0 0 1 0-28a14 14 0 0 0 0-28', 5),
  patch(
    '#e2b458',
    each(
      12,
      index =>
        `M${360 + Math.round(63 * Math.cos(index * 0.5236))} ${553 + Math.round(63 * Math.sin(index * 0.5236))}a3.500 3.500 0 1 0 .1 0z`,
    ),
  ),
  patch(
    '#f4efe4',
    '334,690! 332,662 344,650 372,650 384,640 398,644! 392,660 384,690! 376,690! 374,670 346,670 342,690!',
  ),
  patch('#2a1f26', 'M388 648a2.500 2.500 0 1 0 .1 0z'),
);

/**
 * Three blades in one closed zigzag, sized by half: at 20 they rise 10, 14 and about 9 above y. It
 * is handed to lying uncalled, so the order x, y, half must stay.
 */
const tuft = (x: number, y: number, half: number): string =>
  `M${x - half * 0.3} ${y}L${x - half * 0.36} ${y - half * 0.5}L${x - half * 0.08} ${y}L${x + half * 0.04} ${y - half * 0.7}L${x + half * 0.16} ${y}L${x + half * 0.4} ${y - half * 0.44}L${x + half * 0.34} ${y}z`;

/** 盟战: a field between two camps, and the drum that calls them. */
export const warField: Ground = {
  back: all(
    fade('sky', [0x5f94c0, 0xa8cce0, 0xf0ecd0, 0xfbe8c0, 0xfbe8c0]),
    shine('sun', 0xffffe8, 360, 300, 260, 240),
    ridge(0x9fc0b4, '-20,500! 60,440 150,480 250,420 360,470 470,420 570,480 660,440 740,500!', 0.9),
    mist(0xfdf4d8, 520, 80, 0.7),
    ridge(0x8fb47c, '-20,620! 100,590 240,610 360,600 480,610 620,590 740,620!'),
    many(4, index => {
      // Heights alternate between 92 and 118. The second flag's x is 720 less the first's, which
      // keeps the two rows mirrored: 40 and 680, then 120 and 600.
      const high = 92 + (index % 2) * 26;
      return all(flag(40 + index * 80, 660, high, 1, azure), flag(680 - index * 80, 660, high, -1, crimson));
    }),
    floor([0xc4d48c, 0x9cb870, 0x6a8c5c, 0x2f4c44], '0,654! 180,644 360,650 540,644 720,654!'),
    scattered(0x4f7a4c, 0.4, lying(33, 40, tuft)),
    lane(0xfff8cc, 0.5),
    camp(-1, azure),
    camp(1, crimson),
    mist(0xd4e0a0, 684, 44, 0.6),
    drum,
  ),
  life: [
    { draw: flag(112, 690, 340, 1, azure), joint: [112, 690], seconds: 4, turn: 0.9 },
    { draw: flag(608, 690, 340, -1, crimson), joint: [608, 690], seconds: 3, turn: 0.9 },
  ],
  front: [
    ...standards(azure, crimson),
    many(4, index =>
      all(
        patch(
          css(night),
          `M${6 + index * 30} 1400L${14 + index * 30} ${1194 + (index % 2) * 14}L${24 + index * 30} ${1174 + (index % 2) * 14}L${34 + index * 30} 1400z`,
        ),
      ),
    ),
    all(
      form(flat(night), 'M610 1400V1202C610 1178 720 1178 720 1202V1400z', { shade: 0, ink: 0 }),
      patch('#4a5a6a', 'M612 1198a54 15 0 1 0 108 0a54 15 0 1 0-108 0z'),
      line(css(night), 'M630 1194L676 1202M654 1204L700 1192', 6),
    ),
  ],
};

/*
 * Draws a leaning mountain in four views: the range from afar, the summit, the side that climbers
 * pass, and one ledge with stairs. Later parts cover earlier ones, so the range goes from back to
 * front: sky, storm, far crags, mist, nearer crags, more mist, hail. Its pillars are computed from
 * seeded chances and a lean that grows with height, while the other views consist mainly of fixed
 * paths and take the rock's shades from their caller.
 */
import { chances } from '../chance';
import { billow, fade, falling, mist, ridge, shine } from '../grounds/parts';
import { all, at, form, line, type Part, patch } from '../ink/marks';
import { each } from '../shapes';
import { mix } from '../svg';
import { type Shades, shades } from '../theme';

const wood = shades(0xf0c48e, 0xb47c4c, 0x63402e);
const paper = shades(0xffffff, 0xf6edd0, 0xc9b48c);
/**
 * For the nine stairs of `ledge`. Each lies 13 further left and 20 higher than the last, so the
 * ninth spans y = 36 to 16. The next ledge, 196 higher, has its rock from about -8 to 54 in these
 * coordinates and so meets the stairs' end.
 */
const step = shades(0xf4ecd8, 0xd4c8ac, 0x9a8f80);
const snow = shades(0xffffff, 0xf4f8fa, 0xc4d4e0);

/**
 * Thin, pale streaks first, then thick strokes of almost no length. The second pass takes seed +
 * 1, so callers should keep their seeds at least two apart, as 3 and 7 are.
 */
const hail = (seed: number): Part =>
  all(
    line('#ffffff', falling(seed, 36, [0, 60, 720, 900], [10, 22]), 2, 0.35),
    line('#ffffff', falling(seed + 1, 30, [0, 60, 720, 1000], [0, 0.1]), 5, 0.7),
  );

/** How far everything here has leaned to the right in ten thousand years, for each unit of its height. */
const LEAN = 0.24;
/**
 * Intervals, not levels: seven of them make eight levels, counting the top and the foot.
 */
const STEPS = 7;

/**
 * Measures of one pillar. As y grows downwards, `foot` has to be greater than `top`.
 */
interface Crag {
  /**
   * Where the middle of the pillar meets its foot. The top ends up further right: for x = -24, top
   * 300 and foot 720 its middle is at -24 + 420 * 0.24, about 77.
   */
  readonly x: number;
  readonly top: number;
  readonly foot: number;
  /** Half of its width: at the top, and how much more at the foot. */
  readonly half: number;
  readonly spread: number;
}

/** A pillar of rock that widens downwards in ledges, on which snow lies, and fades into the mist. */
const crag = (id: string, { light, base, deep }: Shades, { x, top, foot, half, spread }: Crag): Part => {
  // The seed comes from the position, so moving a crag also changes its ledges, and two crags with
  // the same sum of x and top would get the same seed.
  const chance = chances(x + top);
  const high = foot - top;
  // Leans a point by its height above the foot, where the shift is 0. Outline, spine and snow go
  // through here, so they stay together when LEAN changes.
  const point = (out: number, y: number) => `${Math.round(x + (foot - y) * LEAN + out)} ${Math.round(y)}`;
  // An inner level takes three chances, for y, ledge and spine in that order, and the top and the
  // foot take one. A further call in between would reshape the levels after it.
  const levels = Array.from({ length: STEPS + 1 }, (_, step) => {
    // 0 for the first and the last level, which keeps both exactly at `top` and `foot` and without
    // a ledge.
    const inner = step % STEPS;
    // Moves an inner level by up to a quarter of an interval. With a height of 420 that is 15 of
    // 60, so neighbours stay at least 30 apart and never swap places.
    const y = top + (high * (step + (inner ? chance() * 0.5 - 0.25 : 0))) / STEPS;
    // The power above 1 keeps the upper part slim: with half 16 and spread 90, level 3 is about 46
    // wide to each side, where a straight slope would give 55.
    const out = half + spread * (step / STEPS) ** 1.3;
    return { y, out, ledge: inner ? spread * (0.05 + 0.1 * chance()) : 0, spine: (chance() - 0.35) * out * 0.7 };
  });
  // Two points for each level, the wall and then the ledge's tip 4 lower. Both sides run from top
  // to foot, so the outline reverses the left one to go up there and come down on the right.
  const side = (way: 1 | -1) =>
    levels.flatMap(({ y, out, ledge }) => [point(way * out, y), point(way * (out + ledge), y + 4)]);
  const spine = levels.map(level => point(level.spine, level.y));
  // Hides the shades of the same name inside `crag`. Levels 1 to 5 get snow, on the left side; the
  // two lowest are left out, since the rock fades away there.
  const snow = levels
    .slice(1, -2)
    .map(
      ({ y, out, ledge }) =>
        `M${point(-out - ledge, y + 4)}L${point(-out * 0.8, y - 5)}L${point(-out * 0.3, y + 3)}L${point(-out * 0.7, y + 8)}z`,
    );
  // Measure for the snow cap's ragged lower edge, so that it grows with the pillar: at a height of
  // 420 it is about 67, and the left corner hangs down 1.1 times that.
  const edge = 0.16 * high;
  return all(
    fade(
      `${id}a`,
      [light, base, mix(base, light, 0.4), [light, 0]],
      `M${[...side(-1).toReversed(), ...side(1)].join('L')}z`,
    ),
    fade(`${id}b`, [base, deep, base, [base, 0]], `M${[...spine.toReversed(), ...side(1)].join('L')}z`),
    patch('#ffffff', snow.join(''), 0.7),
    patch(
      '#ffffff',
      `M${point(-half, top)}L${point(half, top)}L${point(half + 3, top + edge * 0.7)}L${point(half * 0.3, top + edge * 0.4)}L${point(0, top + edge)}L${point(-half * 0.5, top + edge * 0.5)}L${point(-half - 5, top + edge * 1.1)}z`,
    ),
  );
};

/**
 * For the three crags at the back, whose feet at 720 to 760 lie behind the first mist. `middle` is
 * for those drawn after it.
 */
const far = shades(0xffeccc, 0xdcccb0, 0xc4c0b4);
const middle = shades(0xfbf0d8, 0xd4d8d0, 0xbccccc);

/** Late in the afternoon: the hailstorm moves off, and light comes in below it. */
export const leaningRange: Part = all(
  fade('sky', [0x4c6484, 0x8ca4b8, 0xe4d4b0, 0xffe2a0, 0xfff4dc, 0xe4ece4, 0xb8d0d4, 0x84a8b8]),
  shine('gleam', 0xfff6cc, 520, 330, 330, 230, 1),
  fade(
    'storm',
    [0x3c4c68, [0x566884, 0.9], [0x8494a4, 0]],
    'M0 0H720V150C650 250 560 190 470 214C390 240 330 190 240 224C160 250 90 204 0 244z',
  ),
  crag('r', far, { x: -24, top: 300, foot: 720, half: 16, spread: 90 }),
  crag('s', far, { x: 236, top: 440, foot: 760, half: 12, spread: 90 }),
  crag('t', far, { x: 590, top: 340, foot: 740, half: 16, spread: 100 }),
  mist(0xfff4d8, 680, 120, 0.8),
  crag('v', middle, { x: 290, top: 690, foot: 1040, half: 12, spread: 100 }),
  crag('w', middle, { x: -40, top: 840, foot: 1160, half: 14, spread: 90 }),
  crag('x', middle, { x: 630, top: 810, foot: 1130, half: 14, spread: 90 }),
  mist(0xffffff, 1000, 120, 0.6),
  hail(3),
);

/**
 * Each place is an x, a y and a size. In `summit` the row is drawn last, to cover the flat base of
 * the rock at y = 316.
 */
const cloudAt = (places: string): Part => billow(snow, places, 2);

/** The top from close by, 440 wide and 350 high, with the flag of whoever has come so far. */
export const summit = (rock: Shades): Part =>
  all(
    line('#2a1f26', 'M352 214V74', 6),
    form(shades(0xffb090, 0xd8443c, 0x84202c), '354,76! 426,92 400,108 422,126! 354,124!', { shade: 6, ink: 2.6 }),
    form(rock, '20,316! 60,250 104,226 140,186! 220,174 310,178! 350,212 392,240 424,316!', {
      shade: 26,
      ink: 2.8,
      folds: 'M146 190L136 236L92 276M300 182L318 230L362 270M226 180L214 232L234 280',
    }),
    patch('#f4f8fa', '140,186! 220,174 310,178! 334,200 306,212 276,198 246,218 212,200 182,220 156,204 124,206', 0.95),
    form(shades(0xffe9b8, 0xe8c080, 0xb08048), 'M166 112H286V192H166z', { shade: 14, ink: 2.8 }),
    patch('#7a3a30', 'M208 140H244V192H208z'),
    patch('#ffd98c', 'M178 138H198V164H178zM254 138H274V164H254z'),
    form(shades(0x8fbcc0, 0x426c7a, 0x1f3848), '110,122! 146,94 176,42! 276,42! 306,94 342,122! 226,126', {
      shade: 12,
      ink: 2.8,
      folds: 'M190 46L166 116M226 44V120M262 46L286 116',
    }),
    cloudAt(
      '34,310,26 70,300,34 112,312,28 156,302,34 204,312,28 250,302,34 298,312,28 342,300,34 384,310,28 414,314,22',
    ),
  );

/** The mountain from close by: it hangs over whoever climbs it. */
export const mountainSide = (rock: Shades): Part =>
  all(
    fade('sky', [0x5c687e, 0x98a0a8, 0xd8cca8, 0xf4e2b0, 0xd0cab4, 0x98a4a8], 'M0 0H720V1386H0z'),
    ridge(0xa8a898, '200,900! 330,760! 440,620! 470,760 560,840! 640,700! 740,800!', 0.6, 1100),
    form(wood, '720,960! 430,70! 476,56! 750,900!', { shade: 14, ink: 3, folds: 'M480 130L560 380M500 110L640 560' }),
    at(
      524,
      176,
      { turn: 16 },
      form(paper, 'M-30-24H30V28H-30z', { shade: 4, folds: 'M-20-10H20M-20 2H16M-20 14H8' }),
      patch('#c0443c', 'M0-28a5 5 0 1 0 .1 0z'),
    ),
    form(
      rock,
      '-40,0! 460,0! 440,96 396,170 376,290! 300,400 290,560! 252,700 262,860! 226,1020 232,1200! 206,1400! -40,1400!',
      {
        shade: 40,
        ink: 3,
        folds:
          'M420 30L380 120L300 190L270 300M300 20L260 130L180 200M240 420L180 520L190 640M120 700L90 820L130 940M200 760L170 880M60 300L40 420L80 520M180 1040L150 1160',
      },
    ),
    patch('#ffffff', '470,0! 440,96 396,170 376,290! 384,180 424,90 440,0!', 0.5),
    hail(7),
  );

/** A ledge of the side, 200 wide; the stairs behind it lead up to the next one, 196 higher. People stand at y = 196. */
export const ledge = (rock: Shades): Part =>
  all(
    form(
      step,
      each(9, index => `M${148 - index * 13} ${196 - index * 20}h40v-20h-40z`),
      { shade: 0, ink: 2 },
    ),
    line(
      '#c9b48c',
      each(9, index => `M${150 - index * 13} ${192 - index * 20}h36`),
      4,
    ),
    form(rock, '4,200! 24,190 160,188 194,198! 184,214 150,222 128,250! 96,234 62,246! 36,222 12,214!', {
      shade: 12,
      ink: 2.6,
      on: patch('#ffffff', '0,180! 200,180! 194,200 150,204 120,198 80,206 40,199 4,206!', 0.55),
    }),
  );

/*
 * Builds two families of figures from templates: dark silhouettes of heroes, and spirits that grow
 * up. `shadeOf` combines one common body with the wear and tool of a `School`, while `spiritOf`
 * hands a `Kin` to one of the `stages` and lays its toy in front. Both go through `grows`, whose
 * callback gets a number starting at 1. The parts use fixed places in the same space, about 112
 * wide with its middle at x = 56, so moving a template's head or body means moving what is fitted
 * to it.
 */
import { all, at, cord, line, type Part, patch } from '../ink/marks';
import { oval } from '../shapes';
import { type Shades, shades } from '../theme';
import {
  azure,
  cloud,
  crimson,
  disc,
  gold,
  grows,
  iron,
  ivory,
  littleFace,
  night,
  red,
  rose,
  solid,
  steel,
  type Things,
  wood,
} from './parts';

// Shades of heroes whom nobody has made out yet, and the spirits that step in for heroes.

const dusk = shades(0x93a8ba, 0x42546a, 0x1c2738);
const ochre = shades(0xffe9a6, 0xe0a33c, 0x8f5a16);
/**
 * Colours both the scholar's cap and the cloth of the ink spirit, so a change here reaches one
 * figure in each family.
 */
const pine = shades(0xc2ecd2, 0x3f9a78, 0x17503f);
const linen = shades(0xfffaf0, 0xd8d0c2, 0x8e8474);

/**
 * `shadeOf` paints `wear` last, over a head that spans x from 39 to 73 and y from 23 to 61, and
 * shows it at every grade. `tool` appears from grade 2 and is painted before the body, so the
 * cloak hides part of its shaft. Neither is moved or scaled to fit: both have to be drawn in the
 * place where they belong.
 */
interface School {
  readonly wear: Part;
  /** What its people carry, upright at x = 92. */
  readonly tool: Part;
}

/**
 * `satisfies` checks every entry against `School` yet keeps the four names known to the compiler.
 * The monk brings a head of his own, slightly larger than the common one, and his ears come before
 * it so that it covers their inner halves. His beads pair up around x = 56, as 30 with 82. The
 * ring on his staff is the same oval drawn twice, 8.4 wide in dark and then 4 in gold, which
 * leaves a dark rim of 2.2 on either side.
 */
const schools = {
  warrior: {
    wear: all(
      solid(crimson, 'M56 16C58 4 70 0 84 4C92 8 94 16 90 24C84 14 70 12 58 20z', { shade: 3 }),
      solid(iron, 'M36 60L35 40C35 24 45 15 56 15S77 24 77 40L76 60L68 54V42L56 36L44 42V54z', { shade: 5 }),
      solid(gold, 'M36 40Q56 24 76 40L74 46Q56 31 38 46z', { shade: 0, ink: 2 }),
    ),
    tool: all(
      cord('#93602f', 'M92 98V32', 4),
      solid(steel, 'M92 4L100 20L94 34H90L84 20z', { shade: 4 }),
      solid(crimson, 'M86 34H98L96 48L92 44L88 48z', { shade: 0, ink: 2 }),
    ),
  },
  monk: {
    wear: all(
      disc(dusk, 39, 46, 5, 9, { shade: 0 }),
      disc(dusk, 73, 46, 5, 9, { shade: 0 }),
      disc(dusk, 56, 38, 18, 22),
      patch('#e8e4ff', [50, 56, 62].map(x => oval(x, 24, 1.8) + oval(x, 30, 1.8)).join('')),
      ...[
        [30, 66],
        [36, 78],
        [48, 86],
        [64, 86],
        [76, 78],
        [82, 66],
      ].map(([x, y]) => disc(ochre, x, y, 7, 7, { ink: 2.2, shade: 3 })),
    ),
    tool: all(
      cord('#93602f', 'M92 98V34', 4),
      line('#2a1f26', oval(92, 20, 10, 12), 8.4),
      line('#e9bf5e', oval(92, 20, 10, 12), 4),
      disc(gold, 92, 36, 5, 4, { ink: 2, shade: 0 }),
    ),
  },
  taoist: {
    wear: all(
      solid(iron, 'M37 44C34 26 46 20 56 20S78 26 75 44C70 34 64 31 56 31S42 34 37 44z', { shade: 0 }),
      disc(iron, 56, 15, 9, 8, { shade: 3 }),
      cord('#f0d488', 'M36 12L78 18', 3.4),
      solid(ivory, 'M47 56Q56 60 65 56C66 70 60 76 56 84C52 76 46 70 47 56z', { shade: 3 }),
    ),
    tool: all(
      cord('#93602f', 'M90 98L94 42', 4),
      solid(ivory, 'M89 40C82 24 90 8 102 10C110 14 110 30 104 46C102 36 98 34 98 42z', {
        shade: 4,
        folds: 'M93 36C90 24 94 18 100 16M98 36C98 28 102 24 104 22',
      }),
    ),
  },
  scholar: {
    wear: all(
      solid(pine, 'M36 28H20C12 28 12 20 20 20H38zM76 28H92C100 28 100 20 92 20H74z', { shade: 0 }),
      solid(pine, 'M37 38V28Q38 20 46 20Q48 10 56 10T66 20Q74 20 75 28V38Q56 30 37 38z', { shade: 4 }),
      disc(gold, 56, 27, 4, 4, { ink: 2, shade: 0 }),
    ),
    tool: all(
      cord('#93602f', 'M92 98V46', 5),
      solid(ivory, 'M87 46C82 34 90 24 92 10C94 24 102 34 97 46z', { shade: 3 }),
      patch('#2a1f26', 'M89 28Q92 20 92 10Q93 20 96 28Q92 31 89 28z'),
      solid(gold, 'M86 44H98V51H86z', { shade: 0, ink: 2 }),
    ),
  },
} satisfies Record<string, School>;

/**
 * A light line over a wider dark one, which leaves a rim of 2.3 on both sides. Radius 35 plus half
 * the outer line makes 40, so from its centre at y = 40 it just touches the top of the picture;
 * anything larger would stick out. It is painted first, behind tool and body, and only at grade 3.
 */
const nimbus = all(line('#2a1f26', oval(56, 40, 35), 10), line('#fffbe8', oval(56, 40, 35), 5.4));

/** The better the hero, the more can be made out: the tool, then the light behind them. */
const shadeOf = ({ wear, tool }: School) =>
  grows(3, grade =>
    all(
      grade > 2 ? nimbus : all(),
      grade > 1 ? tool : all(),
      solid(
        dusk,
        'M44 58C28 60 20 70 17 90C23 84 28 88 30 98C36 88 42 88 46 95C50 102 60 102 64 94C68 87 74 88 80 98C82 88 88 84 95 90C92 70 84 60 68 58z',
      ),
      disc(dusk, 56, 42, 17, 19),
      wear,
    ),
  );

const locks = shades(0x8adcd6, 0x2f8f98, 0x135460);
/**
 * The skin at all four stages. It stays the same for every kin, whose own colour comes in through
 * `cloth` alone.
 */
const mint = shades(0xffffff, 0xc9f3e8, 0x62b3ae);

/**
 * What sets one spirit apart from the next; the figure itself comes from `stages`. The toy is
 * painted after the figure, at the same place in every stage, so it has to suit the smallest and
 * the largest. A spirit without one passes an empty `all()`.
 */
interface Kin {
  readonly cloth: Shades;
  /** What lies in front of its feet, and tells whom it takes after. */
  readonly toy: Part;
  /**
   * Has no effect at the first stage, where the face is given `true` and every spirit sleeps. From
   * the second stage on it is passed to the face as it is.
   */
  readonly isAsleep?: boolean;
}

/**
 * Drawn around x = 0 and then placed at 56, so that mirroring swaps the sides about the middle of
 * the figure: the foot of the pole at -8 lands on 48 or on 64. The general's robe has to follow
 * it, since it hides the ends of both poles.
 */
const banner = (isMirrored: boolean, cloth: Shades): Part =>
  at(
    56,
    0,
    { isMirrored },
    cord('#93602f', 'M-8 66L-38 12', 3),
    solid(cloth, 'M-40 10L-8 16L-24 42z', { shade: 0, hem: 'M-40 10L-8 16L-24 42', hemWidth: 6 }),
  );

/**
 * The order is the order of growth: stage 1 takes the first function, and `stages.length` tells
 * `grows` how many there are, so adding one here adds a stage to every spirit. Within a stage the
 * order of marks matters, too. The blanket of the first comes after the face and covers the body
 * below it, and the lord's board comes last to hide the upper ends of the strings, which start at
 * y = 22 while the board reaches down to 23.
 */
const stages = [
  ({ cloth }: Kin): Part =>
    all(
      solid(mint, 'M56 24C46 20 46 8 56 6C66 4 72 12 66 17C62 14 58 17 62 24z', { shade: 0 }),
      solid(mint, '56,20 78,32 88,58 78,88 56,98 34,88 24,58 34,32'),
      littleFace(54, 48, 1.1, true),
      solid(cloth, 'M23 62Q42 76 62 66Q78 58 89 58C91 84 76 99 56 99C36 99 21 84 23 62z', {
        folds: 'M62 66Q50 82 34 86',
      }),
    ),
  ({ cloth, isAsleep }: Kin): Part =>
    all(
      solid(cloth, 'M44 60H68C84 66 90 82 88 92Q72 100 56 96Q40 100 24 92C22 82 28 66 44 60z', {
        folds: 'M56 64V92',
        hem: 'M44 60L56 72L68 60',
        hemWidth: 6,
      }),
      disc(locks, 34, 19, 9),
      disc(locks, 78, 19, 9),
      disc(mint, 56, 43, 26, 24),
      solid(locks, 'M29 44C27 24 42 15 56 15S85 24 83 44C78 32 68 28 56 30C44 28 34 32 29 44z', { shade: 0 }),
      cord('#f0705a', 'M36 28L42 22M76 28L70 22', 3),
      littleFace(53, 47, 1.2, isAsleep),
    ),
  ({ cloth, isAsleep }: Kin): Part =>
    all(
      banner(false, cloth),
      banner(true, cloth),
      solid(cloth, 'M42 54H70L88 96Q56 104 24 96z', { hem: 'M88 96Q56 104 24 96', hemWidth: 8 }),
      solid(gold, 'M44 53C28 52 18 62 17 78L38 72zM68 53C84 52 94 62 95 78L74 72z', { shade: 4 }),
      disc(steel, 56, 72, 10, 10, { shade: 3 }),
      disc(mint, 56, 40, 17, 17),
      littleFace(54, 42, 0.9, isAsleep),
      solid(gold, 'M38 38C36 22 48 16 56 16S76 22 74 38L64 32L56 36L48 32z', { shade: 4 }),
      solid(red, 'M56 18L51 9L56 1L61 9z', { shade: 0 }),
    ),
  ({ cloth, isAsleep }: Kin): Part =>
    all(
      solid(cloth, 'M42 54H70C90 60 98 80 102 98H10C14 80 22 60 42 54z', {
        hem: 'M10 98H102',
        hemWidth: 12,
        folds: 'M40 64C36 76 34 84 32 92M72 64C76 76 78 84 80 92',
      }),
      disc(mint, 56, 42, 17, 18),
      littleFace(54, 42, 0.9, isAsleep),
      solid(ivory, 'M44 50Q50 56 56 54T68 50Q68 74 56 84Q44 74 44 50z', { shade: 4 }),
      solid(gold, 'M42 22H70V32H42z', { shade: 0 }),
      line('#2a1f26', 'M24 22V40M34 22V38M78 22V38M88 22V40', 2),
      ...[24, 34, 78, 88].flatMap(x => [30, 38].map(y => disc(ivory, x, y, 3.6, 3.6, { ink: 1.8, shade: 0 }))),
      solid(night, 'M16 12H96L92 23H20z', { shade: 0, hem: 'M16 12H96', hemWidth: 6 }),
    ),
];

/** Four stages: curled up, a child, a general, a lord. */
const spiritOf = (kin: Kin) => grows(stages.length, stage => all(stages[stage - 1](kin), kin.toy));

/**
 * Shades have three grades and spirits four stages. Most toys are drawn around (0, 0) and put near
 * the lower left by `at`, so a toy can be turned or moved without touching its outline.
 */
export const ghosts = {
  warriorShade: shadeOf(schools.warrior),
  monkShade: shadeOf(schools.monk),
  taoistShade: shadeOf(schools.taoist),
  scholarShade: shadeOf(schools.scholar),

  /** It has not decided yet whom to become. */
  namelessSpirit: spiritOf({ cloth: linen, toy: all() }),
  ironSpirit: spiritOf({
    cloth: iron,
    toy: at(
      24,
      74,
      { turn: -24 },
      solid(steel, 'M0-30L6-20V6H-6V-20z', { shade: 4 }),
      solid(gold, 'M-12 6H12V12H-12z', { shade: 0 }),
      solid(wood, 'M-3.500 12H3.500V24H-3.500z', { shade: 0 }),
    ),
  }),
  /** Sits down, and sleeps. */
  calmSpirit: spiritOf({
    cloth: wood,
    isAsleep: true,
    toy: at(
      26,
      90,
      {},
      solid(rose, 'M-18-8C-16 6-6 8 0 8S16 6 18-8C12-8 8-6 6-2C8-12 4-18 0-22C-4-18-8-12-6-2C-8-6-12-8-18-8z', {
        shade: 3,
      }),
    ),
  }),
  /** Drifts off when nobody looks. */
  cloudSpirit: spiritOf({ cloth: azure, toy: cloud(32, 100, 0.8) }),
  inkSpirit: spiritOf({
    cloth: pine,
    toy: at(
      24,
      76,
      { turn: -20 },
      solid(wood, 'M-4-8H4V24H-4z', { shade: 2 }),
      solid(ivory, 'M-5-8C-10-18-2-24 0-34C2-24 10-18 5-8z', { shade: 0 }),
      patch('#2a1f26', 'M-4-20Q0-26 0-34Q1-26 4-20Q0-17-4-20z'),
    ),
  }),
} satisfies Things;

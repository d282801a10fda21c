/*
 * Builds the pictures of food and drink, each a stack of shapes on the 112 x 112 tile. The parts
 * are put together once, when the module loads, and none of them comes in grades. Within a
 * picture, what is listed later lies on top, so the order of the arguments decides what is hidden.
 * `blade` supplies the leaves for several of them: it draws upwards from its foot and is then
 * turned, so 180 makes it hang straight down.
 */
import { all, at, cord, line, patch, tilted } from '../ink/marks';
import { oval } from '../shapes';
import { shades } from '../theme';
import {
  blossom,
  blush,
  disc,
  gleam,
  ivory,
  leaf,
  red,
  solid,
  spark,
  steam,
  stone,
  straw,
  type Things,
  wood,
} from './parts';

// What is eaten and drunk.

const sky = shades(0xe2fbff, 0x6fd0ea, 0x1d7fae);
/**
 * The warm counterpart to `sky`: it colours the drop of `insightDew`, whose white spark needs a
 * darker ground to show.
 */
const dawn = shades(0xfffbe0, 0xffdc72, 0xe08e2c);
/**
 * Spout, belly, lid and knob of the teapot share these shades. The handle is a plain line and
 * takes a single colour, so it repeats the middle one as '#b8643c'; whoever changes the clay has
 * to change the handle with it.
 */
const clay = shades(0xf3b48a, 0xb8643c, 0x6a3018);
/**
 * A plain string and not a set of shades, because `cord` takes one colour. Three plants hang from
 * it: the twin fruit and the dews of spring and insight.
 */
const stem = '#5f8f3c';

/** A blade of grass or a leaf of bamboo from (0, 0) to its tip. */
const blade = (x: number, y: number, turn: number, long: number, wide = long / 6) =>
  at(
    x,
    y,
    { turn },
    solid(
      leaf,
      `M0 0C${-wide} ${-long * 0.3} ${-wide} ${-long * 0.6} 0 ${-long}C${wide} ${-long * 0.6} ${wide} ${-long * 0.3} 0 0z`,
      {
        shade: 3,
        ink: 2.2,
      },
    ),
    line('#2f6a38', `M0-4V${-long * 0.75}`, 1.6),
  );

/**
 * Many layers hide the ends of others. The three straws of `resonanceDew` start at y 34, inside
 * the disc that is painted after them and spans 23 to 41, so they seem to stand in the drink. In
 * `twinFruit` the `flatMap` turns the two centres, 34 and 78, into four parts, a heart and a gleam
 * for each, in one flat list that can be spread. `satisfies` checks the entries against `Things`
 * but keeps their exact names, which a type annotation would lose.
 */
export const pantry = {
  /** Hot from its shell of wax, as the recipe asks. */
  breakthroughPill: all(
    steam(46, 30),
    disc(red, 56, 56, 25, 25, { shade: 8 }),
    line('#ffd27a', 'M56 58C56 52 66 52 66 59C66 68 50 69 47 58C45 46 58 40 69 46', 3),
    gleam('M36 54Q37 42 46 36', 3),
    solid(ivory, 'M20 60L30 68L39 60L49 70L58 61L68 70L77 60L92 62C92 84 76 98 56 98C36 98 20 84 20 60z', {
      shade: 9,
    }),
    patch('#c53a2c', 'M46 78H60V90H46z'),
    line('#fff0d8', 'M50 81H56V87H50', 1.8),
  ),

  /** It keeps for a week, and somebody has begun with it. */
  peach: all(
    blade(58, 28, 62, 40, 9),
    blade(54, 28, -74, 34, 8),
    solid(blush, '56,30! 70,20 90,30 96,54 84,82 58,99! 30,84 16,56 22,32 42,20', { shade: 9 }),
    line('#c9485c', 'M56 32C50 48 50 66 57 82', 2.4),
    gleam('M26 52Q26 38 38 30', 3.4),
    cord('#7d4a2a', 'M56 30Q54 20 60 12', 4),
    patch('#5a2318', oval(74, 54, 9, 8)),
    solid(leaf, 'M68 58C66 44 70 36 80 36C90 36 92 46 84 50C80 52 80 56 80 60z', { shade: 2, ink: 2.2 }),
    patch('#2a1f26', oval(80, 43, 2, 2.6) + oval(87, 43, 1.8, 2.4)),
  ),

  /** Grows in the walls of ruins. Two fruits, one stem: what one learns, the other knows. */
  twinFruit: all(
    solid(stone, 'M14 14H98V30L90 40L80 34L64 42L50 34L34 42L24 34L14 38z', { shade: 4 }),
    line('#6a6258', 'M14 26H40M56 26H98M38 14V26M74 14V26M58 26V38', 2),
    patch('#2a1f26', 'M48 20L62 24L58 36L50 34z'),
    cord(stem, 'M55 28C54 46 36 44 34 60M55 28C58 46 78 44 78 62', 4),
    disc(sky, 34, 76, 20, 21, { shade: 6 }),
    disc(sky, 78, 78, 20, 21, { shade: 6 }),
    ...[34, 78].flatMap(x => [
      patch('#fff6c8', `M${x} 86C${x - 12} 78 ${x - 8} 68 ${x} 74C${x + 8} 68 ${x + 12} 78 ${x} 86z`),
      gleam(`M${x - 14} 74Q${x - 14} 64 ${x - 7} 61`, 2.6),
    ]),
    blade(56, 40, 180, 22, 6),
  ),

  /** Makes forget all detours. The shoe remembers. */
  rebirthGrass: all(
    solid(leaf, 'M60 68C58 44 44 32 22 32C38 42 44 54 50 68z', { shade: 3 }),
    solid(leaf, 'M66 68C66 48 80 36 102 38C86 46 80 56 76 68z', { shade: 3 }),
    solid(leaf, 'M58 68C54 46 56 32 62 20L70 22C64 36 64 50 70 68z', { shade: 3 }),
    blossom(68, 18, 7),
    solid(straw, 'M14 84C16 72 26 70 36 68L48 58Q58 66 72 60L90 54C98 66 98 80 96 90H16z', { shade: 6 }),
    patch('#4a2818', 'M52 61Q64 68 86 57Q76 72 60 70z'),
    line('#8c6128', 'M36 69L42 78M43 63L50 72M22 78L30 84', 2.4),
    solid(wood, 'M12 86H98V92Q92 99 84 94Q76 100 68 95Q58 100 50 95Q40 100 32 95Q20 99 14 94z', { shade: 3 }),
  ),

  /** Heals whoever was hurt on the terrace, and has been hurt itself. */
  springDew: all(
    cord(stem, 'M56 38C54 20 40 12 20 16', 3.4),
    blade(46, 18, -160, 26, 5),
    blade(34, 15, -172, 28, 5),
    blade(22, 16, -150, 22, 5),
    blade(54, 28, 120, 24, 5),
    solid(ivory, 'M44 36H68L65 50C86 58 90 82 74 98H38C22 82 26 58 47 50z', { shade: 9 }),
    line('#4aa58a', 'M47 50H65', 4),
    gleam('M32 76Q32 64 42 58', 3),
    tilted(
      -38,
      60,
      76,
      solid(straw, 'M46 70H74Q78 76 74 82H46Q42 76 46 70z', { shade: 0, ink: 2.2 }),
      patch('#fff4d0', 'M55 72H65V80H55z'),
      patch('#8c6128', oval(58, 74, 1) + oval(62, 74, 1) + oval(58, 78, 1) + oval(62, 78, 1)),
    ),
  ),

  /** The first drop of a morning. */
  insightDew: all(
    cord(stem, 'M14 20Q40 14 96 16', 4),
    blade(28, 18, 168, 42, 8),
    blade(80, 16, -156, 40, 8),
    blade(52, 16, 178, 44, 9),
    solid(dawn, 'M54 46C58 58 76 64 76 80C76 92 66 99 54 99S32 92 32 80C32 64 50 58 54 46z', { shade: 7 }),
    gleam('M39 82Q39 72 46 68', 3),
    spark(59, 80, 11, '#ffffff'),
  ),

  /** One drinks, and the whole school has had enough. */
  resonanceDew: all(
    cord('#f0705a', 'M40 34L26 10L16 8', 4),
    cord('#ffd27a', 'M46 34L50 8L60 4', 4),
    cord('#7cba55', 'M54 34L74 12L86 14', 4),
    solid(wood, 'M14 32C12 66 38 98 84 98C98 98 102 84 90 80C72 76 68 56 70 32z', {
      shade: 9,
      hem: 'M13 44Q42 56 69 44',
      hemWidth: 5,
    }),
    disc(sky, 42, 32, 28, 9, { shade: 0 }),
    gleam('M24 60Q32 78 46 86', 3),
    gleam('M26 30Q36 26 46 26', 2.4),
  ),

  /** Half a pot, and nobody knows whose half. */
  coldTea: all(
    line('#2a1f26', oval(86, 60, 13, 16), 10),
    line('#b8643c', oval(86, 60, 13, 16), 5),
    solid(clay, 'M32 74L12 50L8 44L18 40L26 50L36 56z', { shade: 3 }),
    solid(clay, '56,36 80,42 90,64 82,88 56,97 30,88 22,64 32,42', { shade: 9 }),
    solid(clay, 'M36 42Q56 30 76 42Q56 50 36 42z', { shade: 3 }),
    disc(clay, 56, 30, 6, 6),
    gleam('M30 66Q30 54 38 50', 3),
    line('#cdeeff', 'M56 60V84M46 66L66 78M66 66L46 78', 3.4),
    cord('#cdeeff', 'M13 50V62M19 56V64', 3),
  ),
} satisfies Things;

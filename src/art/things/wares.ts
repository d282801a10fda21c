/*
 * Draws the goods of a shop as finished parts, built once when the module loads and without any
 * finish or level. Each drawing is a stack from back to front, and many rely on a front piece to
 * cut off what stands behind it, as the basket does with the buns. Two helpers serve repeated
 * shapes: one draws a bun at any size, the other turns a string of coordinates into a row of
 * pearls. Colours used by a single drawing are mixed here, the rest come from the shared parts.
 */
import { all, at, cord, line, type Part, patch, tilted } from '../ink/marks';
import { oval } from '../shapes';
import { shades } from '../theme';
import {
  coin,
  disc,
  flame,
  gleam,
  gold,
  iron,
  ivory,
  jade,
  paper,
  red,
  rose,
  solid,
  spark,
  steam,
  straw,
  type Things,
  teal,
  wood,
} from './parts';

// What the store sells under a name of its own.

const clay = shades(0xe0a070, 0xa85a34, 0x5a2a1a);
/**
 * The three tones run from light to dark, as in every other call of shades here. Only the mountain
 * of jadeMine uses them; blue is the strongest channel in each, which sets the stone apart from
 * the brown frame of the entrance.
 */
const rock = shades(0xc8c0d0, 0x877d94, 0x4a4258);
/**
 * Body and head of the mule share these tones, so that they read as one animal. Its tail is a cord
 * with a plain colour string, '#5a3e30', equal to the darkest tone here; change both together.
 */
const hide = shades(0xd8b898, 0x9a7458, 0x5a3e30);

/**
 * Line widths are divided by the scale because at enlarges or shrinks them along with the shape:
 * at 0.86 the outline is asked for at about 3.02 and comes out at 2.6 again, so buns of different
 * sizes have equally strong lines. The scale must therefore not be 0. The shape reaches about 24
 * to each side of (x, y), 20 above it and 16 below.
 */
const bun = (x: number, y: number, scale = 1): Part =>
  at(
    x,
    y,
    { scale },
    solid(ivory, 'M-24 12C-26-8-12-20 0-20S26-8 24 12Q0 20-24 12z', { shade: 6, ink: 2.6 / scale }),
    line('#b9a48c', 'M0-18Q-4-10-10-8M0-18Q2-10 9-9M0-18V-11', 2 / scale),
  );

/**
 * Takes pairs written as 'x,y' with exactly one blank between them; '24,48 34,40' gives two pearls
 * of radius 6.5, at (24, 48) and (34, 40). The cast to a pair is not checked at run time: the
 * numbers are spread into the arguments of disc, so a missing or additional one would push the
 * radii out of their places. Later pearls overlap earlier ones.
 */
const pearls = (places: string): Part =>
  all(
    ...places
      .split(' ')
      .map(place => disc(ivory, ...(place.split(',').map(Number) as [number, number]), 6.5, 6.5, { ink: 2 })),
  );

/**
 * Order matters most where something is half hidden. In breakfast the buns reach down to about 60
 * and the basket, painted after them, starts at 52. In keepersDrawer the coins reach 69 or less,
 * and the drawer front covers them from 64 on. In jewelCase the long row of pearls comes before
 * the box, which ends at x = 88, so that its last three, at 92, 96 and 94, hang down beside it;
 * the last pearl and the jade drop follow the box and lie over its edge.
 */
export const wares = {
  breakfast: all(
    steam(44, 26, 0.95),
    bun(36, 46, 0.86),
    bun(76, 46, 0.86),
    bun(56, 44, 0.96),
    solid(straw, 'M12 52H100V74H12z', { shade: 5 }),
    solid(straw, 'M14 74H98V98H14z', { shade: 5 }),
    line('#8c6128', 'M13 58H99M13 68H99M15 80H97M15 92H97', 2.4),
    line('#8c6128', 'M34 53V97M56 53V97M78 53V97', 2),
  ),

  /** Somebody had a bite on the second floor. */
  stairBun: all(
    solid(shades(0xf0ece2, 0xb0a898, 0x6a6258), 'M10 102V84H38V68H68V52H102V102z', { shade: 7 }),
    line('#6a6258', 'M38 84H100M68 68H100', 2.2),
    solid(ivory, 'M22 50C20 24 38 10 54 10C62 10 70 13 75 18A9 9 0 0 0 76 32A9 9 0 0 0 84 44L86 50Q54 62 22 50z', {
      shade: 8,
    }),
    line('#b9a48c', 'M52 13Q46 24 38 26M52 13V26M52 13Q56 22 62 23', 2.4),
  ),

  /** Tea first, then business. */
  teaCard: all(
    tilted(
      -12,
      40,
      40,
      solid(red, 'M18 6H62V62H18z', { shade: 5 }),
      solid(gold, 'M33 16H47V48H33z', { shade: 0, ink: 2 }),
    ),
    steam(68, 34, 0.9),
    solid(jade, 'M32 50H100Q98 82 78 92H54Q34 82 32 50z', { shade: 9 }),
    disc(shades(0xe8d8a0, 0xc8a450, 0x8a6a2a), 66, 50, 34, 9, { shade: 0 }),
    solid(ivory, 'M24 90H108Q98 104 66 104T24 90z', { shade: 4 }),
    gleam('M42 64Q46 78 56 85'),
  ),

  redEnvelope: tilted(
    8,
    56,
    56,
    solid(red, 'M26 10H86V102H26z', { shade: 8 }),
    solid(red, 'M26 10H86V30Q56 54 26 30z', { shade: 0 }),
    line('#ffd27a', 'M32 16V29Q56 46 80 29V16', 2.4),
    coin(56, 48, 15),
    line('#ffd27a', 'M40 80H72M46 90H66', 3),
  ),

  /** Enough for thirty nights, if nobody reads in bed. */
  lampOil: all(
    cord('#5f6a80', 'M40 26Q56 2 72 26', 4),
    solid(clay, 'M40 24H72V38Q98 48 98 74Q98 101 56 101T14 74Q14 48 40 38z', { shade: 10 }),
    solid(iron, 'M36 20H76V30H36z', { shade: 3 }),
    solid(paper, 'M56 48L78 70L56 92L34 70z', { shade: 0, ink: 2.2 }),
    flame(56, 71, 14),
  ),

  wineJar: all(
    solid(clay, 'M38 34H74Q102 48 100 74Q96 101 56 101T12 74Q10 48 38 34z', { shade: 10 }),
    solid(red, 'M28 18Q42 4 56 10Q70 4 84 18L90 42L78 36L67 44L56 36L45 44L34 36L22 42z', { shade: 5 }),
    cord('#f0c460', 'M36 32Q56 38 76 32', 4),
    line('#ffe4c0', `${oval(56, 72, 17)}`, 3.4),
    line('#ffe4c0', 'M46 66Q51 61 56 66M58 66Q63 61 68 66M48 76Q57 85 66 76', 3),
  ),

  /** Carries all of it, and an opinion. */
  mule: all(
    cord('#5a3e30', 'M98 56Q108 64 102 82', 5),
    solid(hide, 'M30 62Q60 52 98 56L100 76L94 104H84L82 82L54 84L50 104H40L38 82Q30 76 30 62z', { shade: 8 }),
    solid(hide, 'M36 70L22 44Q6 50 4 40Q6 30 24 24L20 4L30 18L36 2L40 22Q46 34 54 58z', { shade: 5 }),
    patch('#2a1f26', oval(25, 33, 3.4, 4)),
    line('#2a1f26', 'M19 25L30 27M7 42Q11 45 16 43', 2.6),
    solid(teal, 'M50 40Q72 26 98 40V62Q74 70 50 62z', { shade: 6 }),
    solid(wood, 'M58 16H90V36H58z', { shade: 4 }),
    solid(rose, 'M64 4H84V16H64z', { shade: 3 }),
    cord('#f0c460', 'M74 4V66', 3),
  ),

  /** Nobody said that resting is not part of climbing. */
  chair: all(
    cord('#7d4a2a', 'M30 60L24 102M82 60L88 102', 7),
    cord('#b97a48', 'M12 54Q10 10 56 10T100 54', 8),
    cord('#b97a48', 'M22 30V62M90 30V62', 5),
    solid(wood, 'M46 14H66V62H46z', { shade: 4 }),
    disc(gold, 56, 32, 6, 6, { ink: 2 }),
    solid(red, 'M18 58H94L100 74H12z', { shade: 4 }),
    cord('#b97a48', 'M20 74L14 104M92 74L98 104M18 90H94', 6),
  ),

  /** Behind the third drawer there is a fourth. */
  keepersDrawer: all(
    solid(wood, 'M14 12H98V100H14z', { shade: 7 }),
    line('#4a2818', 'M16 40H96M56 14V40', 3),
    disc(gold, 35, 27, 4, 4, { ink: 1.8, shade: 0 }),
    disc(gold, 77, 27, 4, 4, { ink: 1.8, shade: 0 }),
    patch('#2a1f26', 'M20 46H92V70H20z'),
    coin(38, 58, 11),
    coin(72, 58, 11),
    coin(55, 52, 12),
    solid(wood, 'M8 64H104V96H8z', { shade: 5 }),
    disc(gold, 56, 80, 6, 6, { ink: 2 }),
    spark(92, 50, 10),
  ),

  /** The keeper does not know of it. */
  jewelCase: all(
    solid(red, 'M16 34L24 6H88L96 34z', { shade: 4 }),
    solid(ivory, 'M28 30L33 12H79L84 30z', { shade: 0, ink: 2 }),
    pearls('24,48 34,40 46,36 60,36 74,38 86,44 92,54 96,66 94,78'),
    solid(red, 'M12 54H88V98H12z', { shade: 7, hem: true, hemWidth: 9 }),
    disc(gold, 50, 58, 8, 8, { ink: 2.2 }),
    pearls('94,88'),
    disc(jade, 92, 99, 7, 8, { ink: 2.2 }),
  ),

  /** For seven days. Six, with a good appetite. */
  riceSack: all(
    solid(straw, 'M34 30Q6 54 14 86Q20 101 56 101T98 86Q106 54 78 30z', { shade: 10 }),
    solid(straw, 'M26 10Q36 16 44 8Q56 16 68 8Q76 16 86 10L78 30H34z', { shade: 0 }),
    cord('#c53a2c', 'M32 31Q56 38 80 31', 5),
    solid(teal, 'M34 60H78Q76 86 56 88T34 60z', { shade: 4 }),
    solid(ivory, 'M34 60Q40 44 56 44T78 60z', { shade: 0 }),
  ),

  /** The cart has not been empty since spring. */
  jadeMine: all(
    solid(rock, 'M2 102L12 56L34 40L44 12L66 6L86 32L100 50L110 102z', { shade: 10 }),
    patch('#2a1f26', 'M26 102V72Q28 46 54 46T82 72V102z'),
    cord('#b97a48', 'M25 102V68L36 52H72L83 68V102', 6),
    solid(jade, 'M34 84L40 62L48 72L56 54L64 70L72 62L78 84z', { shade: 4 }),
    solid(iron, 'M30 82H82L76 98H36z', { shade: 4 }),
    disc(gold, 44, 100, 6, 6, { ink: 2 }),
    disc(gold, 68, 100, 6, 6, { ink: 2 }),
    solid(jade, 'M84 40L90 22L98 44L94 54z', { shade: 3 }),
    spark(60, 24, 9),
  ),

  /** A whole mountain of it. Delivery is extra. */
  jadePeak: all(
    solid(jade, 'M8 102L18 58L34 40L42 60L48 102z', { shade: 7 }),
    solid(jade, 'M66 102L72 52L90 34L102 60L106 102z', { shade: 7 }),
    solid(jade, 'M28 102L34 42L56 4L78 40L84 102z', { shade: 'M56 4L80 38L88 104H58L60 46z', shadeOpacity: 0.34 }),
    line('#e9fff2', 'M36 42L60 47L77 41M60 47L58 100', 2.2),
    patch('#ffffff', 'M41 48L50 50L48 86L40 80z', 0.7),
    cord('#ffffff', 'M4 92Q20 82 34 92T64 92T108 90', 6),
    spark(88, 22, 10),
  ),
} satisfies Things;

/*
 * Holds drawings that depend on no finish or level, so they are built once, when the module loads.
 * Later parts cover earlier ones: the wish slips come before the twig, which hides the tops of
 * their cords. A slip is laid out from its middle x, then turned about (x, 34), its upper edge.
 * Its bottom must lie below 78, for the centre line runs from 68 to 10 above the bottom: with 84
 * it ends at 74.
 */
import { all, at, cord, line, type Part, patch, tilted } from '../ink/marks';
import { oval } from '../shapes';
import { blossom, coin, gold, ivory, jade, night, red, solid, spark, type Things, tassel, teal } from './parts';

// What is met everywhere. Other groups are measured by these.

const slip = (turn: number, x: number, long: number, half: number): Part =>
  tilted(
    turn,
    x,
    34,
    cord('#ffe08a', `M${x} 22V40`, 2.4),
    solid(red, `M${x - half} 39L${x - half + 6} 34H${x + half - 6}L${x + half} 39V${long}H${x - half}z`, { shade: 5 }),
    line('#ffd27a', `M${x - half + 4} 42V${long - 4}H${x + half - 4}V42`, 1.8),
    patch('#ffe9b0', `M${x} 47L${x + 6} 55L${x} 63L${x - 6} 55z`),
    line('#ffe9b0', `M${x} 68V${long - 10}`, 3),
  );

/**
 * Centres of the dark pips. The edge at x = 56 parts the faces: three pips lie left of it, with
 * (38, 65) midway between the other two, and four lie right. Each is 4.6 wide to either side, so
 * the nearest, at 46 and 66, stop at 50.6 and 61.4 and leave the edge clear.
 */
const pips = [
  [30, 50],
  [46, 80],
  [66, 62],
  [82, 54],
  [66, 82],
  [82, 73],
  [38, 65],
] as const;

/**
 * The offsets of summonsToken and skyPage undo the shift that comes from turning and scaling about
 * (0, 0): in skyPage the point (56, 56) moves to about (42.6, 58.1), and (13.4, -2) brings it back
 * to about (56, 56). A new turn or scale needs new offsets. The five sparks of skyPage repeat the
 * corners of its constellation line, and its hem repeats the torn edge, so change each pair
 * together.
 */
export const staples = {
  coins: all(coin(71, 37, 20), coin(34, 48, 20), coin(63, 71, 24)),

  /** Spirit energy: a drop with a flame for its tip. */
  spiritDrop: all(
    solid(
      teal,
      'M58 16C62 30 90 38 90 64C90 83 75 95 56 95C36 95 22 82 22 63C22 48 32 42 35 30C42 35 44 40 44 45C52 38 58 28 58 16z',
      {
        shade: 'M64 31C74 38 91 46 91 64C91 83 74 97 56 97C48 97 41 95 36 90C64 91 80 78 79 60C78 48 70 40 64 31z',
      },
    ),
    line('#e9ffff', 'M28 66Q26 52 35 42', 3),
    cord('#f2fffd', 'M56 64C56 58 66 58 66 66C66 76 48 78 46 65C44 50 64 46 73 56C80 66 76 80 64 85', 4),
  ),

  jadeCrystals: all(
    solid(jade, 'M30 88L20 58L29 46L40 54L44 88z'),
    solid(jade, 'M68 88L74 50L85 40L94 54L84 88z'),
    solid(jade, 'M38 92L34 36L54 14L74 34L72 92L55 97z', {
      shade: 'M54 14L74 34L72 92L55 97L57 42z',
      shadeOpacity: 0.4,
    }),
    line('#e9fff2', 'M35 37L57 42L73 35M57 42L55 96', 2),
    patch('#ffffff', 'M40 44L48 46L48 78L43 74z', 0.75),
  ),

  /** Calls heroes. What it calls them stands on it. */
  summonsToken: at(
    14,
    -0.5,
    { turn: 8.4, scale: 0.89 },
    tassel(56, 78, 30, jade),
    solid(gold, 'M56 4Q66 4 68 12Q82 11 84 23Q84 31 79 34V70L68 82H44L33 70V34Q28 31 28 23Q30 11 44 12Q46 4 56 4z', {
      shade: 'M68 13Q86 12 87 23Q87 31 82 33V69L70 86H60L72 68V32Q76 26 68 13z',
    }),
    patch('#33222b', 'M37 27H75V68L66 77H46L37 68z'),
    patch('#33222b', oval(56, 17, 4.6)),
    line('#ffe08a', 'M51 32Q48 42 41 48M48 43V69M63 33V64M56 44V65H71V43', 4.2),
  ),

  /** They hang from a twig of plum. */
  wishSlips: all(
    slip(-10, 76, 84, 11),
    slip(5, 46, 98, 14),
    cord('#8d5731', 'M14 34Q38 20 60 25T98 14', 5),
    blossom(28, 27, 7),
    blossom(82, 20, 6),
  ),

  /** Torn out of a book of the sky: a constellation stands on it. */
  skyPage: at(
    13.4,
    -2,
    { turn: 8.8, scale: 0.91 },
    solid(night, 'M26 12H70L87 29V92L80 87L73 97L62 89L54 99L45 88L34 95L26 86z', {
      hem: 'M87 92L80 87L73 97L62 89L54 99L45 88L34 95L26 86',
      hemColor: '#c9d3f7',
      hemWidth: 9,
    }),
    line('#7f92dc', 'M33 72V19H66', 1.8),
    solid(ivory, 'M70 12V29H87z', { shade: 0 }),
    line('#ffe08a', 'M40 34L56 42L50 58L70 62L62 76', 2.2),
    spark(40, 34, 8),
    spark(56, 42, 7),
    spark(50, 58, 9),
    spark(70, 62, 9),
    spark(62, 76, 7),
  ),

  dice: all(
    solid(ivory, 'M56 16L92 34V76L56 97L20 76V34z', {
      shade: 'M56 53L94 34V78L56 99z',
      shadeOpacity: 0.3,
    }),
    line('#2a1f26', 'M20 34L56 53L92 34M56 53V97', 2),
    patch('#d2302a', oval(56, 34, 11, 6.5)),
    ...pips.map(([x, y]) => patch('#2a1f26', oval(x, y, 4.6, 6))),
  ),
} satisfies Things;

/*
 * Draws each fate as a small picture of layered marks, in a space about 112 wide whose middle is x
 * = 56 and whose ground lies near y = 100. Later marks in a list cover earlier ones, so their
 * order decides what lies in front. The palettes and helpers before the table are shared by its
 * entries and hold no changing state. Entries are fixed parts, except the shard, which `grows`
 * builds from a number of hours and which takes its colours from `faded`.
 */
import { all, at, cord, line, type Part, patch } from '../ink/marks';
import { oval } from '../shapes';
import { type Shades, shades } from '../theme';
import {
  blossom,
  both,
  cloud,
  disc,
  gleam,
  gold,
  grows,
  jade,
  red,
  rose,
  solid,
  spark,
  star,
  steam,
  steel,
  type Things,
  teal,
} from './parts';

// Fates, and what is left of them. They lie on night, too, on the circle of a hero: no large part of them is dark.

const dark = '#2a1f26';
const ox = shades(0xe6b080, 0xb07040, 0x6a3c20);
/**
 * The seams on the turtle's back repeat the darkest of these tones as the literal '#2f6238';
 * change both together, or the seams no longer match the shell.
 */
const shell = shades(0xd6f0a0, 0x74b050, 0x2f6238);
/**
 * Shared by the ox's horns and muzzle, the turtle's skin and the sole in the traveller's bundle,
 * so a new tone here shows in three drawings.
 */
const cream = shades(0xfffbe8, 0xf4dfae, 0xc09a60);
const skin = shades(0xfff1e4, 0xfbdcc6, 0xe8ac8c);
/**
 * The teapot's handle is a cord, which takes a single colour, and repeats the middle tone as
 * '#c06a44'. Keep the two equal, or handle and pot drift apart.
 */
const clay = shades(0xf0a880, 0xc06a44, 0x74341f);
const sky = shades(0xd6f2ff, 0x62b8f0, 0x2a6ab8);

/**
 * The tip lies 8 above y and the sides meet the round base 2 below it. The base is an arc of
 * radius 4.5 across a gap of 8, and its large-arc flag sends it the long way round, underneath.
 * With (12, 18) the tip is at (12, 10), the sides end at (16, 20) and (8, 20), and the base
 * reaches down to about 26.6.
 */
const drop = (x: number, y: number): Part =>
  patch('#bfeaff', `M${x} ${y - 8}L${x + 4} ${y + 2}A4.500 4.500 0 1 1 ${x - 4} ${y + 2}z`);

/**
 * Two shallow arcs with a gap between them, used as a pair of shut eyes; a mouth has to be drawn
 * separately. Each arc takes a third of the full width and sags by a sixth of `wide`. For x = 52
 * and `wide` = 13 they run from 39 to 47.7 and from 56.3 to 65, about 2.2 deep.
 */
const smile = (x: number, y: number, wide: number): Part =>
  line(
    dark,
    `M${x - wide} ${y}q${wide / 3} ${wide / 3} ${(wide * 2) / 3} 0M${x + wide / 3} ${y}q${wide / 3} ${wide / 3} ${(wide * 2) / 3} 0`,
    2.6,
  );

/** The petals' colours by how many of the six hours of a fate are left. The fewer, the paler. */
const faded: readonly Shades[] = [
  shades(0xffffff, 0xffe4ee, 0xe8a8c0),
  shades(0xfff4f8, 0xffc0d6, 0xdc7a9e),
  shades(0xffdce8, 0xf888b0, 0xb83c70),
  shades(0xffc0d4, 0xe04a86, 0x8c1850),
  shades(0xff9cba, 0xb41e5c, 0x560830),
];
/**
 * Points up from a centre at (0, 0), so that turning it places it in the ring. At its widest, 17
 * to each side at a height of 34, it stays within a sector of 60 degrees, which allows 19.6 there;
 * neighbours therefore don't overlap. The blunt root, 12 from the centre, disappears under the
 * golden disc of radius 13, which has to be painted after the petals.
 */
const petal = 'M-4-12L-17-34Q-16-42 0-52Q16-42 17-34L4-12z';

/**
 * Rings of petals divide the full circle: eight steps of 45 on the ox, five of 72 on the peach
 * blossom. The shard steps by 60 but stops at five, so a gap always remains. Its number starts at
 * 1, hence `hours - 1`: three hours take the third palette and petals at -30, 30 and 90 degrees.
 * More hours would need more palettes. The turtle is drawn facing left and then mirrored; the
 * shift by 112 brings it back into the picture, so that x = 8 lands on 104.
 */
export const destinies = {
  /** He does all the work, and for once he is thanked. */
  praisedOx: all(
    both(solid(cream, 'M38 42C16 42 2 26 12 6C18 22 28 28 44 28z', { shade: 4 })),
    both(solid(ox, 'M34 48C20 40 8 44 5 54C14 64 26 62 36 58z', { shade: 3 })),
    solid(ox, 'M34 34C46 26 66 26 78 34C84 50 80 64 75 76C76 96 66 102 56 102C46 102 36 96 37 76C32 64 28 50 34 34z', {
      shade: 8,
    }),
    disc(cream, 56, 86, 22, 15, { shade: 4 }),
    patch(dark, oval(48, 84, 3.4, 4.4) + oval(64, 84, 3.4, 4.4)),
    patch('#ffffff', oval(44, 60, 7) + oval(68, 60, 7)),
    patch(dark, oval(45, 63, 3.4) + oval(67, 63, 3.4)),
    line(dark, 'M35 56L52 59M77 56L60 59', 4),
    ...Array.from({ length: 8 }, (_, index) =>
      at(56, 30, { turn: index * 45 }, solid(red, 'M-7-5Q-9-19 0-20Q9-19 7-5z', { ink: 2, shade: 0 })),
    ),
    disc(gold, 56, 30, 7, 7, { ink: 2 }),
  ),

  /** The arrow has given up. */
  hardTurtle: at(
    112,
    0,
    { isMirrored: true },
    cord('#c98a4c', 'M62 26L70 16L78 24L84 10L98 12', 4),
    solid(red, 'M92 4L108 4L102 12L108 20L92 20L98 12z', { shade: 2, ink: 2 }),
    solid(steel, 'M54 32L58 20L68 24z', { shade: 0, ink: 2 }),
    solid(cream, 'M26 78H44V98H28zM74 78H92L90 98H74z', { shade: 3 }),
    solid(cream, 'M40 80C10 86-2 68 4 52C10 38 34 38 40 56z', { shade: 4 }),
    solid(shell, 'M30 80C28 48 44 28 66 28C90 28 106 48 106 80z', { shade: 9 }),
    line('#2f6238', 'M52 80L46 62L58 46H76L90 60L84 80M58 46L52 36M76 46L82 36M46 62L34 58M90 60L102 58', 2.6),
    solid(cream, 'M26 76H110V87H32z', { shade: 4 }),
    line(dark, 'M8 56Q12 51 16 56M21 56Q25 51 29 56M12 66Q18 72 24 66', 2.8),
  ),

  /** Somebody always comes when it begins to rain. */
  timelyUmbrella: all(
    ...[
      [12, 18],
      [30, 8],
      [98, 16],
      [82, 6],
    ].map(([x, y]) => drop(x, y)),
    cord('#b97a48', 'M56 40V84', 5),
    solid(sky, 'M66 78L108 82V106L64 96z', { shade: 5 }),
    solid(skin, 'M46 76Q56 68 70 76L70 94Q56 100 46 94z', { shade: 3, folds: 'M47 82H58M47 88H58' }),
    solid(red, 'M4 58C10 30 32 14 56 14C80 14 102 30 108 58L95 50L82 59L69 50L56 59L43 50L30 59L17 50z', {
      shade: 8,
      folds: 'M56 16L43 48M56 16L69 48M54 16L18 48M58 16L94 48',
    }),
    solid(gold, 'M52 16L56 4L60 16z', { shade: 0, ink: 2 }),
  ),

  /** Alone at the table, alone on the winners' steps. */
  starAtSupper: all(
    cord('#e0a870', 'M78 66L100 20M86 68L108 28', 3.4),
    star(52, 46, 35),
    smile(52, 42, 13),
    patch('#f08a6a', oval(36, 48, 4, 3) + oval(68, 48, 4, 3)),
    line(dark, 'M48 49Q52 54 56 49', 2.4),
    solid(teal, 'M12 62Q14 92 40 98V104H68V98Q94 92 96 62z', { shade: 9 }),
    gleam('M22 74Q26 86 38 90', 3),
  ),

  /** All his life on the road, and never late. */
  travellersBundle: all(
    solid(red, 'M44 26L26 6L20 24zM48 26L66 8L70 26z', { shade: 3 }),
    solid(red, 'M46 22C16 28 4 52 16 74C26 90 62 90 74 74C86 52 74 28 46 22z', { shade: 9 }),
    patch('#ffe08a', [oval(32, 50, 6), oval(54, 44, 6), oval(44, 68, 6), oval(64, 62, 5), oval(22, 66, 4)].join('')),
    cord('#c98a4c', 'M16 10L106 98', 6),
    disc(red, 46, 28, 9, 8, { shade: 2 }),
    line('#fff0b8', 'M84 76L80 88M84 76L94 84', 2.2),
    at(
      80,
      98,
      { turn: 20 },
      solid(cream, oval(0, 0, 8, 12), { shade: 2, ink: 2 }),
      line('#a8442e', 'M-7 2Q0-10 7 2', 2.4),
    ),
  ),

  /** Something always steps in front of him, if only a petal. */
  peachBlossom: all(
    cord('#b97a48', 'M10 100Q40 84 56 56T102 10', 6),
    solid(jade, 'M84 28C98 24 106 34 104 48C92 50 82 42 84 28z', { shade: 3 }),
    ...Array.from({ length: 5 }, (_, index) =>
      at(
        52,
        56,
        { turn: index * 72 },
        solid(rose, 'M0-6C-26-12-26-44-8-46L0-40L8-46C26-44 26-12 0-6z', { shade: 4 }),
        line('#d0608a', 'M0-12V-28', 2.2),
      ),
    ),
    disc(gold, 52, 56, 9, 9, { shade: 2 }),
    blossom(94, 82, 6),
  ),

  /** Born with capital. */
  heirInIngot: all(
    solid(gold, 'M4 46C16 44 28 54 34 64H78C84 54 96 44 108 46C108 76 94 98 78 100H34C18 98 4 76 4 46z', { shade: 8 }),
    disc(skin, 56, 46, 24, 23, { shade: 5 }),
    line(dark, 'M56 24Q50 14 58 10Q66 8 64 15', 3.2),
    smile(56, 46, 14),
    patch('#f29a86', oval(41, 54, 4.5, 3) + oval(71, 54, 4.5, 3)),
    disc(jade, 56, 58, 6, 5, { ink: 2, shade: 0 }),
    solid(red, 'M28 62Q56 76 84 62L80 80Q56 90 32 80z', { shade: 4 }),
    gleam('M14 60Q18 80 34 90', 3),
    spark(92, 26, 9),
    spark(20, 24, 7),
  ),

  /** The sky has fallen in. Tea first. */
  teaUnderSky: all(
    cord('#c06a44', 'M80 56C108 46 112 84 82 84', 7),
    solid(clay, 'M30 78C14 76 14 56 4 48L16 42C26 50 26 58 36 60z', { shade: 3 }),
    solid(clay, 'M24 72C24 48 40 46 56 46C72 46 88 48 88 72C88 90 76 100 56 100C36 100 24 90 24 72z', { shade: 9 }),
    gleam('M32 70Q32 58 42 54', 3),
    solid(clay, 'M36 50Q56 38 76 50Q56 58 36 50z', { shade: 0 }),
    solid(sky, 'M26 22L44 8L58 14L78 4L92 22L82 40L60 34L46 44L32 38z', { shade: 5 }),
    cloud(50, 32, 0.42),
    spark(74, 20, 7),
    line('#ffffff', 'M8 34Q2 28 8 22T8 10', 3.4),
  ),

  /** The innermost of a fate. It is hot. */
  fateCore: all(
    steam(16, 30),
    disc(shades(0xffd27a, 0xf0502a, 0x8a1626), 46, 64, 30, 32, { shade: 8 }),
    line('#fff3a8', 'M44 34L36 50L48 60L36 76L46 94M48 60L66 66M36 50L22 52M36 76L24 82', 4.4),
    cord('#b9c6d6', 'M106 6Q66 8 52 36', 7),
    cord('#b9c6d6', 'M106 6Q104 48 74 64', 7),
    disc(gold, 102, 10, 6),
  ),

  /** What is left of somebody's fate: one to five of its hours. */
  fateShard: grows(5, hours =>
    at(
      56,
      56,
      { turn: -30 },
      ...Array.from({ length: hours }, (_, index) =>
        at(
          0,
          0,
          { turn: index * 60 },
          solid(faded[hours - 1], petal, { shade: 5 }),
          patch('#ffffff', oval(-5, -36, 3.4), 0.8),
        ),
      ),
      solid(gold, `${oval(0, 0, 13)}`, { shade: 3 }),
      patch(dark, oval(0, 0, 4.5)),
    ),
  ),
} satisfies Things;

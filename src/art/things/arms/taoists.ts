/*
 * Draws six weapons out of small shapes, listed back to front, so moving a call changes what
 * covers what. Coordinates are laid out for a square of 112 units with its middle line at x 56,
 * which ownWeapon in index.ts scales by 240 / 112. There the object is spread into one table with
 * the other groups, and a key that occurs twice keeps the drawing of the later group. A key must
 * stay equal to the name that ownWeapon is given, or the chopping sword is drawn instead.
 */
import { all, at, cord, line, patch } from '../../ink/marks';
import { oval } from '../../shapes';
import { shades } from '../../theme';
import {
  both,
  disc,
  flame,
  gleam,
  gold,
  ivory,
  jade,
  littleFace,
  night,
  paper,
  red,
  seal,
  smoke,
  solid,
  type Things,
  violet,
  wood,
} from '../parts';

// Weapons that belong to one hero each: those of the Taoists.

const dough = shades(0xffffff, 0xfaeed2, 0xd8b98a);
/**
 * Colours both the seven lamps and the flame in their middle, so that they glow alike. The tones
 * run from light to dark.
 */
const ghostly = shades(0xf0ffe8, 0x9ce8b0, 0x3a9a78);
const sky = shades(0xd6f2ff, 0x62b8f0, 0x2a6ab8);
const bamboo = shades(0xe0f0a0, 0x98b850, 0x55702c);

/**
 * With satisfies the entries are checked against Things while the literal keys survive; index.ts
 * needs those keys to derive ArmName.
 */
export const taoists = {
  /** He asked it for the day after the end. It said dumplings. */
  dumplingCompass: all(
    solid(wood, 'M34 6H78L106 34V78L78 106H34L6 78V34z', { shade: 6 }),
    disc(gold, 56, 56, 42, 42, { shade: 0 }),
    line('#8a5516', 'M56 16V24M56 88V96M16 56H24M88 56H96M28 28L33 33M79 79L84 84M84 28L79 33M28 84L33 79', 3),
    disc(night, 56, 56, 30, 30, { shade: 0 }),
    solid(red, 'M56 30L62 46H50z', { shade: 0, ink: 2 }),
    solid(
      dough,
      'M26 66C22 54 28 48 34 51C33 43 42 40 46 45C49 38 58 38 61 44C66 39 75 42 75 49C83 47 89 56 86 66C76 78 36 78 26 66z',
      { shade: 5, folds: 'M36 58Q56 50 76 58' },
    ),
  ),

  /** Its tassel is somebody's beard, and goes home for the holidays to be combed. */
  beardedToken: all(
    solid(ivory, 'M32 58H80C92 74 84 90 74 98L68 92L58 110L50 96L42 100L38 90C24 82 22 70 32 58z', {
      shade: 7,
      folds: 'M44 66Q40 80 46 92M56 66V98M68 66Q72 78 68 88',
    }),
    solid(violet, 'M56 2Q66 2 68 9Q84 8 86 20Q86 28 80 31V56L70 66H42L32 56V31Q26 28 26 20Q28 8 44 9Q46 2 56 2z', {
      shade: 6,
    }),
    solid(gold, 'M62 14L42 38H54L48 58L72 32H59z', { shade: 0 }),
    at(
      88,
      84,
      { turn: 24 },
      solid(wood, 'M-4-16H4V16H-4z', { shade: 0, ink: 2 }),
      line('#4a2818', 'M-5-12H-12M-5-4H-12M-5 4H-12M-5 12H-12', 2.6),
    ),
  ),

  /** Its ribs are the cases of letters that found nobody at home. */
  unansweredFan: all(
    solid(sky, 'M56 94L8 54C20 26 38 18 56 18C74 18 92 26 104 54z', { shade: 7 }),
    ...[-51, -34, -17, 0, 17, 34, 51].map(turn =>
      at(
        56,
        94,
        { turn },
        solid(paper, 'M-4-84H4V-72H-4z', { shade: 0, ink: 2 }),
        solid(bamboo, 'M-4.500 0L-5.500-74H5.500L4.500 0z', { shade: 3, ink: 2.2, folds: 'M-5-50H5M-5-26H5' }),
      ),
    ),
    disc(gold, 56, 94, 8),
    at(
      30,
      86,
      { turn: -14 },
      solid(paper, 'M-18-11H18V12H-18z', { shade: 3 }),
      line('#9a7440', 'M-17-10L0 3L17-10', 2.2),
      seal(0, 3, 5),
    ),
  ),

  /** There are tooth marks round its rim. The oldest are from milk teeth. */
  bittenCauldron: all(
    smoke('M46 20Q38 12 46 4M66 20Q58 12 66 4'),
    both(cord('#52c596', 'M20 36V18Q24 10 34 14', 6)),
    solid(jade, 'M24 78L18 104H32L40 86zM88 78L94 104H80L72 86z', { shade: 3 }),
    solid(jade, 'M16 42C10 74 28 92 56 92C84 92 102 74 96 42z', { shade: 9 }),
    line('#16705a', 'M26 64Q34 56 42 64T58 64T74 64T90 62', 3),
    solid(shades(0x33222b, 0x33222b, 0x33222b), 'M12 32H100V46H12z', { shade: 0 }),
    solid(jade, 'M6 30H20A8 8 0 0 0 36 30H44A5 5 0 0 0 54 30H68A9 9 0 0 0 86 30H106V50H6z', { shade: 3 }),
    gleam('M24 56Q26 74 38 82', 3),
  ),

  /** They help their owner to count. */
  sevenGraveLamps: all(
    line('#2a1f26', oval(56, 56, 34), 7),
    line('#d9ad5c', oval(56, 56, 34), 3.4),
    ...Array.from({ length: 7 }, (_, index) => {
      // Seven equal steps of about 51.4 degrees, turned into radians for Math.cos and Math.sin.
      // The 90 taken off puts index 0 at the top: cos is 0 and sin is -1, so that lamp stands at
      // (56, 22). As y grows downwards, the others follow clockwise, the next one near (83.4,
      // 35.2).
      const angle = ((index * 360) / 7 - 90) * (Math.PI / 180);
      // The lamps are moved but not turned, so they hang upright all round the ring. Only the
      // first, at the top, has a face; the other six get a pale flame there instead.
      return at(
        56 + Math.cos(angle) * 35,
        57 + Math.sin(angle) * 35,
        {},
        solid(ghostly, 'M-8-9H8C14-4 14 6 8 11H-8C-14 6-14-4-8-9z', { shade: 3, ink: 2.2 }),
        solid(wood, 'M-8-14H8V-8H-8z', { shade: 0, ink: 2 }),
        index === 0 ? littleFace(0, 0, 0.6) : patch('#fffef0', 'M0-5Q6 2 0 7Q-6 2 0-5z'),
      );
    }),
    flame(56, 56, 12, ghostly),
  ),

  /** Knock twice, and somebody answers in the other sleeve. */
  sleeveKnocker: all(
    line('#2a1f26', oval(56, 74, 26, 27), 14),
    line('#dfa944', oval(56, 74, 26, 27), 8.5),
    line('#fff0b8', 'M36 88Q44 98 56 99', 2.6),
    ...Array.from({ length: 9 }, (_, index) =>
      at(
        56,
        38,
        { turn: index * 40 },
        solid(shades(0xf0c880, 0xb87c34, 0x6c4014), 'M-14-20Q-10-38 0-36Q10-38 14-20z', { shade: 0 }),
      ),
    ),
    disc(gold, 56, 38, 25, 24),
    patch('#ffffff', oval(46, 33, 6) + oval(66, 33, 6)),
    patch('#2a1f26', `${oval(47, 34, 3)}${oval(65, 34, 3)}M49 42H63L56 50z`),
    line('#2a1f26', 'M38 24L50 27M74 24L62 27M44 53Q56 60 68 53', 3),
  ),
} satisfies Things;

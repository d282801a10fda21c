/*
 * Draws the mementos, one entry for each name, put together from pieces once at loading. Pieces
 * are listed from back to front, and many joins rely on it: a later piece covers the raw end of an
 * earlier one. Thin shapes get their outline by drawing the same path twice, first dark and wide,
 * then coloured and narrower. `rib` and `boot` serve a single picture each. The index takes the
 * table in under its keys, and since picture numbers are reckoned from names, a renamed key means
 * another number.
 */
import { all, at, cord, line, type Part, patch, tilted } from '../ink/marks';
import { oval } from '../shapes';
import { shades } from '../theme';
import {
  disc,
  flame,
  gleam,
  gold,
  iron,
  ivory,
  jade,
  leaf,
  littleFace,
  paper,
  red,
  smoke,
  solid,
  spark,
  steam,
  steel,
  stone,
  straw,
  type Things,
  tassel,
  teal,
  wood,
} from './parts';

// What somebody left behind: at the end of a chapter, on the stairs of the tower, or on purpose.

const bamboo = shades(0xe4f4a8, 0x9cc052, 0x4f7a2a);
/**
 * These sets run from light to dark, and each of the five from here on serves one picture, so it
 * can be changed without touching the others. This one reaches `fanRibs` through `rib`. Colours
 * needed at a single spot, as in `fateDust` and `lastLantern`, are mixed there instead.
 */
const bone = shades(0xfff8e4, 0xe6d2a4, 0xa4855a);
/**
 * Only the cloth of `dragonHandkerchief`. Its green hem is given as `hemColor` in the entry and
 * does not follow from these.
 */
const silk = shades(0xffffff, 0xf7e6dc, 0xd4a8a4);
const spirit = shades(0xf0fffb, 0x62dcd6, 0x1a7f9c);
/**
 * For the canopy of `borrowedUmbrella`, which is drawn after the shaft and hides its upper end:
 * the shaft starts at y 50, and the canopy comes down to 56 there.
 */
const blue = shades(0xcfe8ff, 0x5c9ed6, 0x264f88);
/**
 * For the bottle of `invisibleInk`. Its neck starts at y 40, and the gold collar drawn afterwards
 * reaches down to 46, so the two overlap by 6 and the neck's upper edge stays hidden.
 */
const glass = shades(0xffffff, 0xfbf1e2, 0xd0b8a0);

/**
 * Drawn upright round the origin and then turned about 56,90, where all ribs of the fan meet.
 * `top` is negative, as up is; the rounded end rises 3 beyond it, so `rib(0, -58)` reaches y 29.
 * The foot goes 6 below the pivot and 3.6 to each side, which puts its corners just under 7 away:
 * the gold disc of radius 7 drawn over it barely covers them. A longer or wider foot needs a
 * larger disc.
 */
const rib = (turn: number, top: number): Part =>
  at(
    56,
    90,
    { turn },
    solid(bone, `M-3.600 6L-4.600 ${top}Q0 ${top - 6} 4.600 ${top}L3.600 6z`, { shade: 2, ink: 2.2 }),
  );

/**
 * x is the leg, not the middle of the boot: the toe reaches 14 to the left, the heel 6 to the
 * right, and the sole lies at y 99. `boot(40)` thus spans 26 to 46. The leg ends at 88, inside the
 * red that starts at 86, so no gap shows at the ankle. Both boots point the same way, since
 * nothing is mirrored.
 */
const boot = (x: number): Part =>
  all(
    cord('#f0c460', `M${x} 76V88`, 5),
    solid(red, `M${x - 14} 99C${x - 14} 90 ${x - 6} 90 ${x - 4} 86H${x + 6}V99z`, { shade: 0, ink: 2.2 }),
  );

/**
 * `oval` gives path text, so several can be joined with + into one patch of one colour, as with
 * the pips of `wishDice`. Whatever hangs askew is drawn upright and tilted as a whole about 56,56,
 * so its coordinates are those before the turn. `threadKnot` is shrunk to 0.92 and moved by 4.5 to
 * stay in the middle: 56 * 0.92 + 4.5 is about 56. Its loops are outlined one by one, 11 wide
 * under 6.5, before the red square covers their inner edges. In `fanRibs` the fifth rib, at 20
 * degrees, is 20 shorter than the rest.
 */
export const keepsakes = {
  /** The Lamp Blower's fan, without its paper. It smells of porridge. */
  fanRibs: all(
    steam(40, 24, 0.9),
    solid(ivory, 'M5 60C10 44 22 32 38 26L48 58L40 60L38 66L30 64L28 74z', { shade: 4 }),
    line('#3a2430', 'M48 58L40 60L38 66L30 64L28 73', 4),
    ...[-60, -40, -20, 0, 20, 40, 60].map((turn, index) => rib(turn, index === 4 ? -38 : -58)),
    disc(gold, 56, 90, 7, 7),
  ),

  /** Fitted into a pocket yesterday. The door frame knows. */
  growingWhistle: all(
    line('#2a1f26', 'M12 90H28M12 72H28M12 54H28M12 36H32', 7),
    line('#fff0b8', 'M12 90H28M12 72H28M12 54H28M12 36H32', 3),
    solid(leaf, 'M62 20C74 2 92 4 102 12C94 24 78 28 62 20zM60 16C50 2 38 0 28 4C34 16 46 22 60 16z', { shade: 3 }),
    solid(bamboo, 'M44 18L76 14V98Q60 104 44 98z', { shade: 7 }),
    line('#4f7a2a', 'M44 42Q60 48 76 42M44 70Q60 76 76 70', 3.4),
    solid(iron, 'M44 24H58L54 34H44z', { shade: 0, ink: 2 }),
    patch('#2a1f26', oval(60, 56, 4, 4.6) + oval(60, 84, 4, 4.6)),
    cord('#c53a2c', 'M76 62Q96 62 92 84', 3),
  ),

  /** The dragon's own. The lamp on it has been touched until the stitches lay flat. */
  dragonHandkerchief: all(
    solid(silk, '56,20! 76,42 100,60! 80,76 60,101! 36,82 12,64! 34,44', {
      shade: 8,
      hem: true,
      hemColor: '#5fae98',
      hemWidth: 11,
      folds: '56,30 52,40 44,48 / 60,30 64,40 72,48',
    }),
    disc(red, 56, 64, 15, 12, { shade: 3, ink: 2.2 }),
    line('#ffd27a', 'M56 53V75M48 54Q44 64 48 74M64 54Q68 64 64 74', 2),
    line('#dfa944', 'M49 51H63M49 77H63M56 44V51M56 77V86', 3.4),
    solid(jade, 'M30 4Q56-8 84 4L78 20Q56 12 36 20z', { shade: 4, folds: 'M46 2V10M62 1V9' }),
    ...[42, 57, 72].map(x =>
      solid(ivory, `M${x - 6} 15H${x + 7}C${x + 6} 24 ${x + 1} 28 ${x - 3} 34C${x - 6} 28 ${x - 8} 22 ${x - 6} 15z`, {
        shade: 0,
        ink: 2.2,
      }),
    ),
  ),

  /** Barks at night, like somebody turning pages. */
  paperDog: all(
    solid(paper, 'M82 62L104 40L98 78z', { shade: 3 }),
    solid(paper, 'M44 56L84 60L96 98H80L72 84H58L52 98H36z', { shade: 7 }),
    patch('#b08a50', 'M44 56L72 84H58L52 98H36z', 0.25),
    line('#9a8468', 'M62 66H78M64 73H82', 2.4),
    solid(paper, 'M8 48L36 14L68 26L64 58L30 66z', { shade: 0 }),
    patch('#b08a50', 'M8 48L64 58L30 66z', 0.3),
    line('#2a1f26', 'M10 48L64 57', 2),
    solid(straw, 'M36 14L68 26L48 44z', { shade: 0 }),
    solid(straw, 'M36 14L20 12L26 26z', { shade: 0 }),
    patch('#2a1f26', `${oval(32, 38, 3.4, 4)}M8 48L16 40L19 49z`),
  ),

  /** Cannot be seen while one writes. */
  invisibleInk: all(
    tilted(
      24,
      62,
      60,
      solid(wood, 'M57-4H67V52H57z', { shade: 3 }),
      solid(gold, 'M55 50H69V58H55z', { shade: 0, ink: 2 }),
      solid(ivory, 'M56 58H68C72 70 66 76 62 88C58 76 52 70 56 58z', { shade: 0 }),
    ),
    solid(glass, 'M30 40H74V50C90 54 94 64 94 74V90Q94 99 84 99H20Q10 99 10 90V74C10 64 14 54 30 50z', {
      shade: 7,
      on: patch('#ffffff', 'M12 70Q32 64 52 70T92 70V97H12z', 0.5),
    }),
    solid(gold, 'M26 36H78V46H26z', { shade: 3 }),
    line('#b89a80', 'M32 76Q52 60 72 76Q52 92 32 76z', 3),
    patch('#b89a80', oval(52, 76, 5)),
    gleam('M18 84V72Q18 62 28 58', 3.4),
  ),

  /** Rolls as many as one wants to walk: it walks them itself. */
  wishDice: all(
    boot(40),
    boot(74),
    solid(gold, 'M56 6L92 22V60L56 80L20 60V22z', { shade: 'M56 41L96 22V62L56 84z', shadeOpacity: 0.3 }),
    line('#2a1f26', 'M20 22L56 41L92 22M56 41V80', 2),
    patch('#c5281e', oval(46, 19, 5, 3.4) + oval(66, 19, 5, 3.4) + oval(46, 28, 5, 3.4) + oval(66, 28, 5, 3.4)),
    patch('#2a1f26', oval(30, 42, 3.4, 5) + oval(46, 50, 3.4, 5)),
    line('#2a1f26', 'M30 56Q36 64 46 62', 2.8),
    patch('#c5281e', oval(74, 52, 4.4, 5.6)),
  ),

  /** A good sword broke; this is what was left of its temper. */
  swordSoul: all(
    solid(
      spirit,
      'M58 2C64 18 88 28 84 54C82 66 74 72 68 76H44C34 70 26 60 28 46C30 36 38 34 40 20C46 26 48 32 48 38C56 28 60 16 58 2z',
      { shade: 6 },
    ),
    solid(steel, 'M46 78V58L52 66L57 54L62 64L67 60V78z', { shade: 3, ink: 2.2 }),
    solid(ivory, 'M38 42L53 49Q48 58 41 53zM76 42L61 49Q66 58 73 53z', { shade: 0, ink: 2 }),
    patch('#2a1f26', oval(47, 50, 2.4, 3) + oval(67, 50, 2.4, 3)),
    solid(gold, 'M30 72Q56 84 84 72Q88 82 78 86Q56 92 36 86Q26 82 30 72z', { shade: 3 }),
    solid(red, 'M50 88H64V102H50z', { shade: 3 }),
    disc(gold, 57, 104, 7, 5),
  ),

  /** Fates, ground fine; they polish others. */
  fateDust: all(
    tilted(-34, 48, 50, solid(stone, 'M42 4Q49-2 56 4L58 56Q49 62 40 56z', { shade: 4 })),
    solid(shades(0xfffbe0, 0xffd86a, 0xe09a2c), '18,58! 32,46 50,36 66,42 80,48 94,58! 56,66', { shade: 0 }),
    spark(60, 48, 6, '#ffffff'),
    spark(74, 55, 5, '#ffffff'),
    solid(stone, 'M12 56H100C100 76 86 86 74 88L78 99H34L38 88C26 86 12 76 12 56z', {
      shade: 9,
      hem: 'M12 59H100',
      hemColor: '#fffdf2',
      hemWidth: 6,
    }),
    solid(gold, 'M90 14L94 24L104 28L94 32L90 42L86 32L76 28L86 24z', { shade: 0, ink: 2 }),
    solid(gold, 'M70 4L72.500 11.500L80 14L72.500 16.500L70 24L67.500 16.500L60 14L67.500 11.500z', {
      shade: 0,
      ink: 2,
    }),
  ),

  /** Holds two together. It cannot be hurried, and not be saved up. */
  threadKnot: at(
    4.5,
    6,
    { scale: 0.92 },
    tassel(44, 76, 26),
    tassel(68, 76, 26),
    ...[
      [27, 32],
      [85, 32],
      [27, 62],
      [85, 62],
      [56, 14],
    ].map(([x, y]) => all(line('#2a1f26', oval(x, y, 11), 11), line('#e04a38', oval(x, y, 11), 6.5))),
    solid(red, 'M56 14L90 47L56 80L22 47z', { shade: 5 }),
    line('#ffc0a0', 'M45 26L78 58M34 37L67 69M67 26L34 58M78 37L45 69', 2.6),
  ),

  /** Rings when somebody passes, and says what it thinks of him. */
  cursingBell: all(
    line('#2a1f26', oval(56, 12, 9, 8), 9),
    line('#dfa944', oval(56, 12, 9, 8), 4.6),
    solid(red, 'M44 78H68L64 98Q56 104 48 98z', { shade: 3 }),
    solid(gold, 'M56 18C78 18 84 38 86 60L100 82Q56 94 12 82L26 60C28 38 34 18 56 18z', {
      shade: 9,
      hem: 'M12 80Q56 92 100 80',
      hemColor: '#fff0b8',
      hemWidth: 5,
    }),
    patch('#4a2008', 'M36 62Q56 54 76 62Q74 78 56 79Q38 78 36 62z'),
    patch('#fffdf2', 'M40 62Q56 56 72 62L70 67Q56 62 42 67z'),
    line('#2a1f26', 'M36 38L50 45M76 38L62 45', 4),
    patch('#2a1f26', oval(46, 50, 3.4) + oval(66, 50, 3.4)),
  ),

  /** It should have gone back years ago. The label still says to whom. */
  borrowedUmbrella: tilted(
    -12,
    56,
    56,
    cord('#7d4a2a', 'M56 50V92Q56 104 68 102Q74 100 74 92', 4.6),
    solid(blue, 'M4 56C8 24 34 12 56 12S104 24 108 56Q96 46 82 56Q70 46 56 56Q42 46 30 56Q16 46 4 56z', {
      shade: 8,
      folds: 'M56 14C44 26 34 40 31 52M56 14C68 26 78 40 81 52M56 14V52',
    }),
    cord('#7d4a2a', 'M56 12V4', 4),
    line('#2a1f26', 'M56 66L38 72', 2),
    solid(paper, 'M40 66L22 70L18 78L26 92L44 86z', { shade: 3, ink: 2.2 }),
    line('#8a7a68', 'M28 78L37 75M31 84L38 82', 2.4),
  ),

  /** Has been up more often than its owners. */
  climbersStick: all(
    solid(wood, '84,98,12! 76,76,12 72,56,13 62,36,12 52,20,14 38,14,14 28,24,13 32,34,8', {
      shade: 4,
      folds: 'M68 44L72 52M76 70L80 82',
    }),
    cord('#c53a2c', 'M56 30L44 46', 3),
    solid(straw, 'M38 46H48C58 50 56 60 50 64C64 70 66 92 50 98H30C14 92 18 70 34 64C28 60 28 50 38 46z', { shade: 6 }),
    cord('#c53a2c', 'M33 64Q42 68 51 64', 3),
    gleam('M26 84Q26 76 32 72', 2.6),
  ),

  /** The neighbour's. His socks are still on it. */
  borrowedLadder: tilted(
    16,
    56,
    56,
    cord('#b9824a', 'M34 10V102M78 10V102', 6),
    cord('#b9824a', 'M34 22H78M34 39H78M34 56H78M34 73H78M34 90H78', 5),
    solid(red, 'M44 38H62V58L48 70C40 74 30 70 32 62L44 54z', { shade: 3 }),
    line('#fff6d8', 'M45 46H61', 4.6),
  ),

  /** Somebody has tied it up before it was full. */
  bagOfWind: all(
    smoke('M56 28C52 10 30 4 24 16C20 26 34 30 36 22', 4.4),
    smoke('M58 28C66 8 92 4 96 18C98 28 84 30 84 22', 4.4),
    solid(teal, 'M44 40L38 26L50 30L57 24L64 30L76 26L70 40z', { shade: 3 }),
    solid(teal, '44,40! 20,50 10,70 20,92 56,99 92,92 102,70 92,50 70,40!', { shade: 10 }),
    cord('#f0c460', 'M43 40Q57 46 71 40', 4),
    line('#f2fffd', 'M26 66Q50 54 58 66C62 76 46 80 46 70M54 86Q74 88 84 74', 3.6),
  ),

  /** Lent out with a label, in case it runs away. */
  borrowedCourage: all(
    line('#2a1f26', 'M26 62C8 62 8 40 20 36M86 62C104 62 104 40 92 36', 12),
    line('#7cba55', 'M26 62C8 62 8 40 20 36M86 62C104 62 104 40 92 36', 7),
    disc(leaf, 20, 34, 8, 8),
    disc(leaf, 92, 34, 8, 8),
    solid(leaf, '56,10 68,22 72,38 86,58 84,82 56,98 28,82 26,58 40,38 44,22', { shade: 9 }),
    littleFace(56, 58, 1.3),
    line('#2a1f26', 'M38 46L52 52M74 46L60 52', 4),
    cord('#c53a2c', 'M42 30Q56 36 70 30', 4),
    solid(paper, 'M64 32L82 30L86 42L68 46z', { shade: 0, ink: 2 }),
  ),

  /** The ninety-ninth. Nobody has counted further. */
  lastLantern: all(
    cord('#7d4a2a', 'M56 18V2', 3.4),
    tassel(56, 84, 26, straw),
    disc(red, 56, 52, 42, 31, { shade: 9 }),
    line('#ffb27a', 'M56 22V82M38 24Q24 52 38 80M74 24Q88 52 74 80', 2.6),
    solid(gold, 'M38 15H74V25H38zM38 79H74V88H38z', { shade: 3 }),
    disc(shades(0xffffff, 0xffe69a, 0xffb04a), 56, 52, 14, 15, { shade: 0, ink: 0 }),
    flame(56, 52, 11),
  ),
} satisfies Things;

import { all, at, cord, line, patch } from '../../ink/marks';
import { oval } from '../../shapes';
import { type Shades, shades } from '../../theme';
import {
  disc,
  flame,
  gold,
  iron,
  ivory,
  leaf,
  paper,
  red,
  smoke,
  solid,
  spark,
  steel,
  type Things,
  tassel,
  teal,
  wood,
} from '../parts';

// Weapons that belong to one hero each: those of the monks.

const bead = shades(0xd09a68, 0x8a5230, 0x4c2818);
const withered = shades(0xe8c890, 0xb08a50, 0x6a4c28);
const worn = shades(0xf0d8a0, 0xd0a868, 0x94703c);

const page = (left: number, isTurned: boolean, color: Shades) => {
  const [near, far] = isTurned ? [34, 24] : [24, 34];
  return solid(color, `M${left} ${near}L${left + 25} ${far}V${far + 62}L${left} ${near + 62}z`, {
    shade: isTurned ? 0 : 5,
  });
};

export const monks = {
  /** One bead more than anybody's. Nobody has lost any. */
  oneBeadMore: all(
    tassel(50, 84, 24, red),
    ...Array.from({ length: 14 }, (_, index) => {
      const angle = (index * Math.PI) / 7;
      return disc(bead, 50 + Math.cos(angle) * 34, 54 + Math.sin(angle) * 34, 8, 8, { ink: 2.2 });
    }),
    disc(gold, 90, 22, 11),
    spark(98, 8, 6),
  ),

  /** Where somebody has wept on it, it grows green again. */
  revivingLotusLeaf: all(
    cord('#7a9a48', 'M58 106Q70 78 54 44', 5),
    solid(
      withered,
      'M4 54C8 26 32 12 54 14C80 12 104 28 108 56C98 50 92 60 82 54C74 62 64 54 54 58C44 62 38 52 28 60C20 54 12 60 4 54z',
      {
        shade: 7,
        on: patch('#6fb04c', 'M54 0H112V112H54z'),
        folds: 'M54 18L54 54M52 18L22 52M56 18L86 50M50 20L8 44M58 20L102 44',
      },
    ),
    at(34, 80, {}, solid(teal, 'M0-12C3-6 8-2 8 4C8 12-8 12-8 4C-8-2-3-6 0-12z', { ink: 2.2, shade: 0 })),
    solid(leaf, 'M58 102C70 92 84 92 92 100C82 108 68 108 58 102z', { shade: 2 }),
  ),

  /** He has put the cleaver down. Not far. */
  cleaverGlove: all(
    solid(red, 'M32 66H80L88 104H24z', { shade: 7 }),
    solid(
      gold,
      'M18 34C16 16 30 14 38 18C44 10 54 12 57 17C64 10 74 12 76 18C88 14 96 22 94 36V60C94 78 18 78 18 60z',
      {
        shade: 8,
        folds: 'M38 20V50M57 18V50M76 20V50',
      },
    ),
    solid(gold, 'M16 52C30 46 60 50 64 60C62 72 36 74 18 68z', { shade: 4 }),
    solid(steel, 'M38 82H64V98H38z', { shade: 3, ink: 2.2 }),
    solid(wood, 'M64 84H78V91H64z', { shade: 0, ink: 2.2 }),
    patch('#2a1f26', oval(43, 87, 2)),
  ),

  /** Worn where it begins. Nobody has ever come to the last line. */
  lastLine: all(
    page(6, false, worn),
    page(31, true, worn),
    page(56, false, paper),
    page(81, true, ivory),
    line('#8a5a34', 'M13 38L13 84M20 35L20 78M38 33V74M46 36V70M63 40V78M71 36V66', 2.4),
    patch('#2a1f26', 'M4 98L12 86L18 92L26 80L30 90L31 98z'),
    line('#dfa944', 'M88 36V86M98 40V90', 3),
    spark(94, 18, 10),
  ),

  /** A lamp that burns low, for the porridge. In the wind it shields the pot. */
  porridgeLamp: all(
    smoke('M42 16Q34 8 42 0M64 16Q56 8 64 0'),
    cord('#dfa944', 'M34 52Q20 70 32 90M78 52Q92 70 80 90', 4),
    flame(56, 72, 15),
    solid(iron, 'M22 28H90C92 50 80 58 70 60H42C32 58 20 50 22 28z', { shade: 7 }),
    cord('#4f5a70', 'M20 36Q8 36 12 46M92 36Q104 36 100 46', 4),
    solid(ivory, 'M18 22H94V32Q86 30 84 38Q78 42 74 32H44Q42 46 36 46Q32 44 32 32H18z', { shade: 3 }),
    solid(gold, 'M20 86H92C88 98 74 104 56 104C38 104 24 98 20 86z', { shade: 5 }),
  ),

  /** A list of what ought to burn is rolled up in its sheath, and grows. */
  burningList: all(
    solid(paper, '46,84,22! 66,98,22 90,92,22 96,70,22 88,50,20!', { shade: 4 }),
    line('#8a5a34', 'M56 88L62 100M66 90L68 104M76 90L82 102M84 82L98 88M86 70L102 70M84 60L100 56', 2.4),
    flame(88, 34, 15),
    at(
      42,
      58,
      { turn: -24 },
      solid(red, 'M-11-8H11L9 40L0 48L-9 40z', { shade: 5 }),
      solid(gold, 'M-13 8H13V16H-13z', { shade: 2 }),
      solid(wood, 'M-6-44H6V-14H-6z', { shade: 3, folds: 'M-5-36L5-32M-5-28L5-24' }),
      solid(gold, 'M-17-17H17V-7H-17z', { shade: 3 }),
      disc(gold, 0, -46, 7),
    ),
  ),
} satisfies Things;

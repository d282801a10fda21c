import { all, at, cord, line, patch } from '../../ink/marks';
import { oval } from '../../shapes';
import { shades } from '../../theme';
import {
  both,
  disc,
  gleam,
  gold,
  jade,
  leaf,
  littleFace,
  red,
  solid,
  spark,
  star,
  type Things,
  tassel,
  wood,
} from '../parts';

// Weapons that belong to one hero each: those of the fairies and of the emperors.

const unripe = shades(0xeaf7a8, 0xa9cc58, 0x5c8430);
const silk = shades(0xfff6b8, 0xf2ca48, 0xa87018);
const glowing = shades(0xffffff, 0xfff0b0, 0xf0b848);
const shell = shades(0xe8b888, 0xb07c48, 0x6a4424);

export const highborn = {
  /** It has waited so long for guests that the tea has come into leaf. */
  sproutingTeapot: all(
    solid(leaf, 'M54 34C36 32 28 20 30 6C46 6 56 18 58 32zM58 34C58 18 70 8 86 8C86 24 74 34 60 36z', { shade: 3 }),
    cord('#52c596', 'M82 56C108 46 112 84 84 86', 7),
    solid(jade, 'M30 80C12 78 14 56 2 48L14 42C26 50 26 60 36 62z', { shade: 3 }),
    solid(leaf, 'M8 44C-2 36 0 26 6 20C14 26 16 36 8 44z', { shade: 0, ink: 2.2 }),
    solid(jade, 'M22 74C22 50 38 46 56 46C74 46 90 50 90 74C90 92 76 102 56 102C36 102 22 92 22 74z', { shade: 9 }),
    solid(gold, 'M34 50Q56 38 78 50Q56 60 34 50z', { shade: 0 }),
    gleam('M30 74Q30 62 40 58', 3),
    cord('#fff6d8', 'M40 82Q56 92 72 82', 3),
  ),

  /** Held too high, it is counted with the stars. */
  starCountersLamp: all(
    cord('#b97a48', 'M4 8L56 12', 5),
    line('#2a1f26', 'M52 12V24', 3),
    tassel(52, 92, 16, red),
    disc(glowing, 52, 60, 34, 32, { shade: 7 }),
    line('#d09a40', 'M38 30Q28 60 38 90M66 30Q76 60 66 90', 2.2),
    solid(wood, 'M34 22H70V33H34z', { shade: 3 }),
    solid(wood, 'M36 87H68V96H36z', { shade: 3 }),
    star(52, 60, 15),
    star(98, 28, 12),
    littleFace(98, 29, 0.45),
    star(100, 66, 7),
    star(90, 98, 7),
  ),

  /** Ripe next year, says the tag. It said so last year. */
  ripeNextYear: all(
    cord('#96602f', 'M6 20Q40 8 64 18T108 12', 6),
    solid(leaf, 'M70 18C80 30 98 34 108 28C102 16 84 10 70 18z', { shade: 3 }),
    solid(leaf, 'M22 16C18 4 8 0 2 4C4 14 12 18 22 16z', { shade: 0 }),
    solid(unripe, 'M42 84C8 76 4 30 30 28C36 28 40 30 42 34C46 30 50 28 56 28C80 32 76 76 42 84z', {
      shade: 8,
      folds: 'M42 34Q50 48 44 62',
    }),
    littleFace(36, 58, 1, true),
    line('#2a1f26', 'M84 20V50', 2.6),
    at(
      84,
      72,
      { turn: 8 },
      solid(shell, 'M-16-18L-8-26H8L16-18V22H-16z', { shade: 4 }),
      patch('#2a1f26', oval(0, -18, 2.6)),
    ),
    at(
      84,
      74,
      { turn: 8, scale: 0.3 },
      patch('#c53a2c', 'M0 30C-36 20-34-26-8-24C-4-24-2-22 0-18C2-22 4-24 8-24C34-26 36 20 0 30z'),
      patch('#4c9a50', 'M2-22C6-40 26-42 34-36C30-24 16-18 2-22z'),
    ),
  ),

  /** A sword that has measured the land, and has been its yardstick since. */
  threeMiles: all(
    cord('#f2ca48', 'M18 96Q4 84 14 70T8 46', 4),
    at(
      38,
      74,
      { turn: 45 },
      solid(silk, 'M-11 0V-74L0-92L11-74V0z', { shade: 'M2 20V-100H20V20z', shadeOpacity: 0.25 }),
      line('#6a4010', 'M-10-14H0M-10-24H-4M-10-34H0M-10-44H-4M-10-54H0M-10-64H-4', 2.6),
      solid(red, 'M-5 4H5V28H-5z', { shade: 3 }),
      solid(gold, 'M-28-16C-22-8-10-6 0-6C10-6 22-8 28-16C30-2 20 8 8 8H-8C-20 8-30-2-28-16z', { shade: 4 }),
      disc(jade, 0, 1, 6, 6, { ink: 2.2 }),
      disc(gold, 0, 32, 7),
    ),
    spark(84, 66, 8, '#ffffff'),
  ),

  /** Sealed already. She writes it when she is homesick. */
  blankEdict: all(
    solid(silk, 'M16 26Q56 18 96 26V86Q56 78 16 86z', { shade: 6 }),
    line('#c8922c', 'M26 34Q56 28 86 34M26 78Q56 71 86 78', 2.4),
    solid(red, 'M30 48H50V68H30z', { shade: 0, ink: 2 }),
    line('#ffe0c0', 'M36 54H44V62H36zM40 54V62', 2.2),
    both(all(solid(red, 'M8 20H20V92H8z', { shade: 3 }), solid(gold, 'M6 10H22V22H6zM6 90H22V102H6z', { shade: 3 }))),
    line('#b97a48', 'M66 56Q72 52 78 56', 2.6, 0.6),
  ),

  /** A corner went when it cracked a nut. The nut is well. */
  chippedSeal: all(
    solid(jade, 'M30 36C20 20 34 4 50 10C62 2 78 12 74 28L70 38z', {
      shade: 5,
      folds: 'M42 18Q50 12 56 20Q54 28 46 26',
    }),
    solid(jade, 'M14 42L30 32H82L94 42z', { shade: 0 }),
    solid(jade, 'M14 42H94V92H34L28 82L18 80L14 70z', { shade: 8 }),
    patch('#d9fbe6', 'M14 70L18 80L28 82L34 92L24 78z'),
    line('#16705a', 'M26 52H82V62H26z', 2.6),
    solid(jade, 'M6 90L16 86L22 96L12 102z', { shade: 2, ink: 2.2 }),
    disc(shell, 78, 86, 20, 19, { shade: 5 }),
    line('#6a4424', 'M78 67V75M64 78Q68 74 72 76M92 78Q88 74 84 76', 2.4),
    littleFace(78, 86, 0.8),
  ),
} satisfies Things;

import type { Drawing } from '#engine';
import { EHeadResType as Kind } from '#enums';
import { all, type Part, patch } from '../ink/marks';
import { oval } from '../shapes';
import { drawn } from './drawn';
import { bronze, coin, disc, flame, gleam, gold, solid, spark } from './parts';
import { staples } from './staples';

// The money that everybody has from the first day on. It stands beside numbers, too, and is small there.

export const money: Readonly<Record<number, Part>> = {
  [Kind.COIN]: all(coin(78, 35, 20), coin(46, 61, 32)),

  /** One bite, to be sure. */
  [Kind.SYCEE]: all(
    disc(gold, 57, 52, 24, 20),
    solid(
      gold,
      'M12 48C20 39 30 45 36 56H76C79 48 82 44 86 43A6 6 0 0 0 90 52A6 6 0 0 0 99 57C95 79 82 93 56 93C28 93 14 76 12 48z',
      { shade: 9 },
    ),
    gleam('M20 56Q24 76 40 83'),
    spark(94, 30, 10),
  ),

  /** The wick pretends not to notice. */
  [Kind.EXP]: all(
    flame(56, 38, 29),
    patch('#ffffff', oval(49, 49, 5, 5.6) + oval(63, 49, 5, 5.6)),
    patch('#2a1f26', oval(52, 48, 2.6, 3.2) + oval(66, 48, 2.6, 3.2)),
    solid(bronze, 'M44 88H68L76 100H36z', { shade: 4 }),
    solid(bronze, 'M13 66H99C96 84 78 92 56 92S16 84 13 66z', { shade: 9 }),
    gleam('M23 73Q28 82 40 85'),
  ),

  [Kind.ROLEEXP]: staples.spiritDrop,

  [Kind.LING_SHI]: staples.jadeCrystals,
};

/** By its kind. */
export const moneyDrawing = async (kind: number): Promise<Drawing> =>
  drawn(money[kind] ?? (await import('./points')).pointsOf(kind));

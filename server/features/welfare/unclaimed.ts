import { sumRewards } from '#core/text/rewards';
import type { Player } from '#server/frame/Player';
import type { Prize } from '#server/rules/claims';
import { type Letter, oweLetter } from '../social/mail';

/** At a run's end: sends on the prizes that still wait to be claimed. */
export function mailUnclaimed(player: Player, letter: Letter, waiting: readonly Prize[]): void {
  if (waiting.length === 0) return;
  oweLetter(player, { ...letter, items: sumRewards(waiting.flatMap(({ things }) => things)) });
}

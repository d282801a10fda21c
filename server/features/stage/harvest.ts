import { elements } from '#config/elements';
import { numbersOf } from '#config/numbers';
import type { RewardItem } from '#core/text/rewards';
import { EnumVipBenefitCode } from '#enums';
import { digest } from '#server/fights/digest';
import type { Player } from '#server/frame/Player';
import { toThings } from '#server/owned/things';
import { benefit } from '#server/rules/benefit';
import { idleRates } from '#stage/rules/idle';
import { clearedRow } from './progress';

/** Some of all the periods that a player idles, which are numbered from the first. */
export interface Periods {
  /** Says in which of them things are found. */
  readonly seed: number;
  readonly from: number;
  readonly to: number;
}

/**
 * How often a thing is found: once in `rarity` periods, for the first time in one that the seed chooses. So claiming
 * more often does not find more.
 */
function timesFound({ seed, from, to }: Periods, itemId: number, rarity: number): number {
  const foundBefore = (period: number) => Math.floor((period + (digest([seed, itemId]) % rarity)) / rarity);
  return foundBefore(to) - foundBefore(from);
}

/** The benefit that raises the rates, summed. */
export const idleRaise = (player: Player): number => benefit(player, EnumVipBenefitCode.IDLE_GAINS).value;

/** What those periods bring on the stage where the player stands now. */
export function harvest(player: Player, periods: Periods, raise = idleRaise(player)): RewardItem[] {
  const stage = clearedRow(player);
  const rates = idleRates(stage, raise);
  const rarities = numbersOf(stage?.hangupDrop(), '|');
  const times = (thing: RewardItem, count: number) => ({ ...thing, number: thing.number * count });
  return [
    ...rates.map(rate => times(rate, periods.to - periods.from)),
    ...toThings(elements(stage, 'hangupDropShow')).map((find, index) =>
      times(find, timesFound(periods, find.itemId, rarities[index])),
    ),
  ].filter(({ number }) => number > 0);
}

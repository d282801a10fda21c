import { elements } from '#config/elements';
import { sumRewards } from '#core/text/rewards';
import { ErrorCode } from '#enums';
import { earnedMark, hasPrizeWaiting, SWEEPS_A_DAY, WAVES, WAVES_A_PRIZE } from '#features/guild/exerciseLand/rules';
import type { ExerciseLandTierInfo } from '#protocol/exerciseLand';
import type { Player } from '#server/frame/Player';
import { allow } from '#server/frame/Refusal';
import { dailyState, playerState } from '#server/frame/state';
import { reward, toThings } from '#server/owned/things';

/** One record for each tier in which a wave was won, in their order. */
export const ladder = playerState('exerciseLand', () => ({
  tiers: [] as { readonly layer: number; process: number; hasReceive: number }[],
}));

export const sweepsToday = dailyState('exerciseLandSweeps', () => ({ times: 0 }));

/** One more than there are tiers, once all are finished. */
export const currentTier = (player: Player): number =>
  ladder(player).tiers.filter(({ process }) => process >= WAVES).length + 1;

export const progressIn = (player: Player, layer: number): number => ladder(player).tiers.at(layer - 1)?.process ?? 0;

/** A tier keeps its best run. */
export function noteProgress(player: Player, layer: number, cleared: number): void {
  const { tiers } = ladder(player);
  tiers[layer - 1] ??= { layer, process: 0, hasReceive: 0 };
  tiers[layer - 1].process = Math.max(tiers[layer - 1].process, cleared);
}

export function claimFirstPrizes(player: Player, layer: number): ExerciseLandTierInfo {
  const tier = ladder(player).tiers.find(one => one.layer === layer);
  allow(tier !== undefined, ErrorCode.ERROR_PARAMETER);
  allow(hasPrizeWaiting(tier), ErrorCode.REWARD_RECEIVE);
  const prizes = elements(player.server.content.exerciseLandGroupTpl.getTpl(layer), 'firstReward');
  const taken = tier.hasReceive / WAVES_A_PRIZE;
  tier.hasReceive = earnedMark(tier.process);
  reward(player, sumRewards(toThings(prizes.slice(taken, tier.hasReceive / WAVES_A_PRIZE))));
  return tier;
}

export function sweep(player: Player): void {
  const row = player.server.content.exerciseLandGroupTpl.getTpl(currentTier(player) - 1);
  allow(row !== null, ErrorCode.EXERCISE_NOTHING_TO_SWEEP);
  allow(sweepsToday(player).times < SWEEPS_A_DAY, ErrorCode.NUMBER_NOT_ENOUGH);
  sweepsToday(player).times++;
  reward(player, toThings(elements(row, 'sweepReward')));
}

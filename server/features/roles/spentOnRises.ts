import { type RewardItem, sumRewards } from '#core/text/rewards';
import type { Player } from '#server/frame/Player';
import { playerState } from '#server/frame/state';

/** By instance id: the roles, as they once came, and the spirit bodies that have gone into a role. */
const ledger = playerState('spentOnRises', (): { [instanceId: number]: RewardItem[] } => ({}));

export const spentOnRises = (player: Player, instanceId: number): readonly RewardItem[] =>
  ledger(player)[instanceId] ?? [];

export function noteSpent(player: Player, instanceId: number, things: readonly RewardItem[]): void {
  ledger(player)[instanceId] = sumRewards([...spentOnRises(player, instanceId), ...things]);
}

export function forgetSpent(player: Player, instanceId: number): void {
  delete ledger(player)[instanceId];
}

import { elements } from '#config/elements';
import { ErrorCode } from '#enums';
import { achievementProgress } from '#features/home/mansion/rules';
import type { Player } from '#server/frame/Player';
import { allow } from '#server/frame/Refusal';
import { playerState } from '#server/frame/state';
import { reward, toThings } from '#server/owned/things';
import { buildProgress } from './garden';
import { raffle } from './raffle';

const claimed = playerState('homeAchievements', () => [] as number[]);

export const achievementState = (player: Player) => ({
  ids: claimed(player),
  buildProgress: buildProgress(player),
  raffleCost: raffle(player).spent,
});

export function claimAchievements(player: Player, ids: readonly number[]): void {
  allow(ids.length > 0, ErrorCode.ERROR_PARAMETER);
  const totals = achievementState(player);
  const things = ids.flatMap(id => {
    const row = player.server.content.homeAchievenment.getTpl(id);
    allow(row !== null, ErrorCode.ERROR_PARAMETER);
    allow(!claimed(player).includes(id), ErrorCode.REWARD_RECEIVE);
    allow(achievementProgress(row, totals) >= row.targetValue(), ErrorCode.CONDITIONS_NOT_MET);
    claimed(player).push(id);
    return toThings(elements(row, 'reward'));
  });
  reward(player, things);
}

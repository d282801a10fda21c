import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import { ErrorCode } from '#enums';
import { TargetRewardService } from '#protocol/targetReward';
import type { Player } from '#server/frame/Player';
import { allow } from '#server/frame/Refusal';
import { playerState } from '#server/frame/state';
import { reward, toThings } from '#server/owned/things';
import { ChestStatus } from '#stage/rules/road';
import { clearedStage } from './progress';

const chests = playerState('stageChests', () => ({ claimed: [] as number[] }));

/** The chests of the stages that the player has passed, in the order of the road. */
export function earnedChests(player: Player): tpl.StageTargetRewardTpl[] {
  const { stageRewardTpl } = player.server.content;
  const rows = Array.from({ length: clearedStage(player) }, (_, i) => stageRewardTpl.getStageTargetReward(i + 1));
  return rows.filter(row => row.id() > 0);
}

/** Each list may bring up the chapter's chest on the client: it is sent only when it has changed. */
export function pushChests(player: Player): void {
  const { claimed } = chests(player);
  const statusOf = (id: number) => (claimed.includes(id) ? ChestStatus.CLAIMED : ChestStatus.EARNED);
  const info = earnedChests(player).map(row => ({ id: row.id(), status: statusOf(row.id()) }));
  player.service(TargetRewardService).GainTargetRewardMsg({ info });
}

/** One that was claimed before pays nothing. */
export function claimChests(player: Player, ids: readonly number[]): void {
  const named = earnedChests(player).filter(row => ids.includes(row.id()));
  allow(named.length === new Set(ids).size, ErrorCode.ERROR_PARAMETER);
  const { claimed } = chests(player);
  const due = named.filter(row => !claimed.includes(row.id()));
  if (due.length === 0) return;
  claimed.push(...due.map(row => row.id()));
  reward(player, toThings(due.flatMap(row => elements(row, 'reward'))));
  pushChests(player);
}

import type { tpl } from '#config/schema';
import type { Player } from '#server/frame/Player';
import { playerState } from '#server/frame/state';
import { isExplored, readOpenNeed } from '#stage/era/rules';
import { clearedStage } from '../progress';

/** The ids of the boxes drawn, by stage. They outlast every run. */
export const drawnBoxes = playerState('eraBoxes', (): { [stageId: number]: number[] } => ({}));

export const drawnIn = (player: Player, stageId: number): readonly number[] => drawnBoxes(player)[stageId] ?? [];

function isNeedMet(player: Player, stage: tpl.EraStageTpl): boolean {
  const { campaignStage, explored } = readOpenNeed(stage.openStageNeed());
  if (clearedStage(player) < campaignStage) return false;
  if (!explored) return true;
  const total = player.server.content.eraStageReward.getStageBoxTotal(explored.stageId).length;
  return isExplored(drawnIn(player, explored.stageId).length, total, explored.share);
}

/** Stages open one after the other; 0 while none has. */
export function highestOpenStage(player: Player): number {
  const stages = player.server.content.eraStageTpl.getAllEraCharacterStageList();
  const firstLocked = stages.findIndex(stage => !isNeedMet(player, stage));
  return (firstLocked < 0 ? stages.at(-1) : stages[firstLocked - 1])?.stageId() ?? 0;
}

import type { tpl } from '#config/schema';
import { dal } from '#core/dal';

export interface StageRewardEntry {
  readonly stageConfig: tpl.StageDataTpl;
  readonly rewardConfig: tpl.StageTargetRewardTpl;
  readonly isAlreadyDraw: boolean;
  readonly isCanDraw: boolean;
}

/** In the order of the road. */
export function chestsOf(chapterId: number): StageRewardEntry[] {
  const { tploader, targetRewards } = dal;
  return tploader.stageDataTpl
    .getTileMapStageList2(chapterId)
    .map(stage => ({
      stageConfig: stage,
      rewardConfig: tploader.stageRewardTpl.getStageTargetReward(stage.id()),
      isAlreadyDraw: targetRewards.isAlreadyDraw(stage.id()),
      isCanDraw: targetRewards.isCanDraw(stage.id()),
    }))
    .filter(({ rewardConfig }) => rewardConfig.id() > 0);
}

/** The chapter that was asked for, unless a chest waits in another one and none in it. */
export function checkCanDraw(chapterId: number): number {
  const waiting = dal.tploader.stageDataTpl
    .getStageDataList()
    .filter(stage => dal.targetRewards.isCanDraw(stage.id()))
    .map(stage => stage.mapid());
  return waiting.includes(chapterId) ? chapterId : (waiting[0] ?? chapterId);
}

import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { ELimitTaskOpenType, TaskEnum } from '#enums';
import type { LimitTaskInfo } from '#protocol/mission';

export const limitTaskOf = (id: number) => dal.mission.getTaskById(id, TaskEnum.LIMIT_TASK);

/** It runs, and has something left to give. */
export const isLineOpen = (openId: number): boolean =>
  dal.tploader.limitTaskTpl.checkTaskOpen(openId, dal.mission.limitTaskProgress);

/** None once its time is over. */
export const rowsOfLine = (openId: number): tpl.LimitTaskTpl[] =>
  dal.tploader.limitTaskTpl.getListByType(openId, dal.mission.limitTaskProgress);

export function runningRaffle(): LimitTaskInfo | undefined {
  const raffle = dal.mission.getLimitTaskFortune(ELimitTaskOpenType.FORTUNE_RAFFLE);
  return raffle && isLineOpen(raffle.openId) ? raffle : undefined;
}

export const ticketOf = ({ openId }: LimitTaskInfo): number => dal.tploader.limitTaskOpenTpl.getTpl(openId).param();

export const prizesOf = ({ openId }: LimitTaskInfo) => dal.tploader.limitTaskRecruitTpl.getRewardList(openId);

export const hasPrizesLeft = (raffle: LimitTaskInfo): boolean => prizesOf(raffle).length !== raffle.obtained.length;

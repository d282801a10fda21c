import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { type ERankType, ETopRankTaskType, TaskEnum, WealType } from '#enums';

type Task = tpl.TopRankTaskTpl;

const infoOf = (task: Task | null | undefined) => task && dal.mission.getTaskById(task.id(), task.type());

export const statusOf = (task: Task | null | undefined): WealType => infoOf(task)?.status ?? WealType.UNFINISHED;

export const isClaimable = (task: Task | null | undefined): boolean => infoOf(task)?.isClaimable ?? false;

export const isClaimed = (task: Task | null | undefined): boolean => infoOf(task)?.isClaimed ?? false;

/** For the icons of its rewards. */
export const iconStatusOf = (task: Task) => ({ canDraw: isClaimable(task), hadDraw: isClaimed(task) });

export function claim(task: Task): void {
  dal.mission.RewardTaskReq(TaskEnum.TOP_RANK_TASK, [task.id()]);
}

/** The one task of a kind in the player's grade. */
export const taskOfGrade = (kind: ETopRankTaskType): Task | null | undefined =>
  dal.tploader.topRankTaskTpl.getTplBySubTypeAndGradeId(kind, dal.rank.topRankInfo.grade);

/** All that the chest of the player's grade waits for. */
export const countedTasks = (): Task[] =>
  dal.tploader.topRankTaskTpl
    .getTplList(dal.rank.topRankInfo.grade)
    .filter(task => task.subType() !== ETopRankTaskType.CHEST);

/** It asks for the first place of a list. */
export const boxTaskOf = (type: ERankType): Task | null | undefined =>
  dal.tploader.topRankTaskTpl.getTopRankTplByCondition(type, ETopRankTaskType.PLACE);

export const listOfTask = (task: Task): ERankType => Number(task.condition());

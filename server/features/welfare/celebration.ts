import { EActivityType, SystemFunctionIdDefine, TaskEnum } from '#enums';
import { missionList } from '#server/tasks/rows';
import { runOf } from '../activities/runs';

/** The feast of a new realm. What the player did before its button came counts, too. */
export const celebrationTasks = missionList(TaskEnum.OPENING_CEREMONY, {
  functionId: SystemFunctionIdDefine.OPEN_SERVER_CELEBRATION,
  each: player => ({ isClosed: !runOf(player, EActivityType.OPENING_CEREMONY) }),
});

import type { TaskEnum, WealType } from '#enums';
import { bool, enumOf, int32, int64, list, message, milliseconds, service } from './wire';

export class TaskInfo extends message({
  /** Unique within its own `type`, which may differ from that of the message. */
  id: int32,
  type: enumOf<TaskEnum>(),
  amount: int64,
  target: int64,
  status: enumOf<WealType>(),
  time: milliseconds,
  lock: bool,
  rechargeTaskReceived: bool,
}) {}

export class TaskGroupInfo extends message({ type: enumOf<TaskEnum>(), tasks: list(TaskInfo) }) {}

/** Tasks that are open for a while. */
export class LimitTaskInfo extends message({
  openId: int32,
  endTime: milliseconds,
  /** Rewards drawn in its raffle. */
  obtained: list(int32),
}) {}

/** A prize of a raffle. */
export class LimitTaskDraw extends message({ openId: int32, prizeId: int32 }) {}

export class MissionService extends service('MissionService', {
  send: {
    GetTasks: [1542, { type: enumOf<TaskEnum>() }],
    RewardTaskReq: [1543, { type: enumOf<TaskEnum>(), ids: list(int32) }],
    RewardAllReq: [1544, { type: enumOf<TaskEnum>() }],
    GetAllTask: [1545, {}],
    RewardRechargeTaskReq: [1546, {}],
    LimitTaskRecruitReq: [1548, { openId: int32 }],
    PassTaskByItemReq: [1549, {}],
  },
  on: {
    PushTasks: [1542, { ...TaskGroupInfo.fields, reset: bool }],
    PushAllTaskInfo: [1545, { tasks: list(TaskGroupInfo) }],
    RewardRechargeTaskResp: [1546, {}],
    LimitTimeTaskResp: [1547, { infos: list(LimitTaskInfo) }],
    LimitTaskRecruitRes: [1548, LimitTaskDraw],
  },
}) {}

import type { WealType } from '#enums';
import { enumOf, int32, int64, list, message, service } from './wire';

export class ActTaskInfo extends message({ id: int32, amount: int64, status: enumOf<WealType>(), target: int64 }) {}

export class ActTaskUpdate extends message({
  actId: int32,
  /** All of the activity's. */
  infos: list(ActTaskInfo),
}) {}

export class ActTaskService extends service('ActTaskService', {
  send: {
    GetActTask: [25860, { actId: int32 }, 'repeatable'],
    GetActTaskReward: [25861, { actId: int32, ids: list(int32) }],
  },
  on: {
    GetActTaskResult: [25860, ActTaskUpdate],
    GetActTaskRewardResult: [25861, { actId: int32 }],
    ActTaskUpdateMsg: [25862, { updates: list(ActTaskUpdate) }],
  },
}) {}

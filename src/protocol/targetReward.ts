import { int32, list, message, service } from './wire';

export class TargetRewardInfo extends message({
  id: int32,
  /** 2 is claimed. */
  status: int32,
}) {}

export class GainTargetRewardMsg extends message({
  /** All of them. */
  info: list(TargetRewardInfo),
}) {}

export class TargetRewardService extends service('TargetRewardService', {
  send: {
    GetTargetRewardRequest: [14339, { id: list(int32) }],
  },
  on: {
    GainTargetRewardMsg: [14337, GainTargetRewardMsg],
    UpdateTargetRewardMsg: [14338, { info: list(TargetRewardInfo) }],
  },
}) {}

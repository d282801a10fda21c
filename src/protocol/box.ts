import { RewardItemInfo } from './records';
import { bool, int32, list, message, seconds32, service } from './wire';

export class AutoFightRewardInfo extends message({
  /** The stage reached. */
  curr: int32,
  pass: int32,
  item: list(RewardItemInfo),
}) {}

export class AutoStageFightInfoMsg extends message({
  isAuto: bool,
  /** How long it lasted. */
  autoSec: seconds32,
  /** Present when there is a result to show. */
  rewardInfo: AutoFightRewardInfo,
}) {}

export class BoxService extends service('BoxService', {
  send: {
    AutoStageFightReq: [1054, { start: bool }],
    ReceiveBoxMissionRewardRequest: [14491, {}],
    ReceiveBoxRewardRequest: [14492, {}],
    ReceiveBoxEndRewardRequest: [14493, {}],
  },
  on: {
    AutoStageFightInfoMsg: [1054, AutoStageFightInfoMsg],
    GetBoxActivityMsg: [14489, {}],
    BoxMissionProgressMsg: [14490, {}],
    ReceiveBoxMissionRewardResponse: [14491, {}],
    ReceiveBoxRewardResponse: [14492, {}],
    ReceiveBoxEndRewardResponse: [14493, {}],
  },
}) {}

import { RewardItemInfo } from '../records';
import { int32, int64, list, message, service } from '../wire';

const recharged = {
  /** In hundredths of the currency unit. */
  rechargeNum: int64,
  itemInfos: list(RewardItemInfo),
};

export class GetRechargeTotalMsg extends message({
  /** The rewards claimed. */
  rewardList: list(int32),
  ...recharged,
}) {}

export class RechargeTotalService extends service('RechargeTotalService', {
  send: {
    RechargeTotalRewardsRequest: [14466, { id: int32 }],
  },
  on: {
    GetRechargeTotalMsg: [14465, GetRechargeTotalMsg],
    RechargeTotalRewardsResponse: [14466, { id: int32 }],
    RechargeTotalUpdateMag: [14467, recharged],
    RechargeTotalDeleteMag: [14468, {}],
  },
}) {}

export class FirstRechargeService extends service('FirstRechargeService', {
  send: {
    FirstRechargeRewardRequest: [14354, {}],
  },
  on: {
    GetFirstRechargeMsg: [14353, {}],
    FirstRechargeRewardResponse: [14354, {}],
  },
}) {}

export class WeekCardService extends service('WeekCardService', {
  send: {
    ReceiveWeekCardDailyRequest: [14585, {}],
    OneKeyReceiveWeekCardRequest: [14586, {}],
  },
  on: {
    GetWeekCardMsg: [14584, {}],
    ReceiveWeekCardDailyResponse: [14585, {}],
    OneKeyReceiveWeekCardResponse: [14586, {}],
  },
}) {}

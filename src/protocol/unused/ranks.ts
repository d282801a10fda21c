import { service } from '../wire';

export class RankService extends service('RankService', {
  send: {
    GetRankRequest: [6145, {}],
    GetPowerRankTopThreeRequest: [6154, {}],
    PraisePowerRankTopThreeRequest: [6155, {}],
    GetRankRewardsRequest: [6156, {}],
    ReceiveRankRewardRequest: [6157, {}],
    OneKeyReceiveRankRewardRequest: [6159, {}],
  },
  on: {
    GetLevelRankMsg: [6146, {}],
    GetPowerRankMsg: [6147, {}],
    GetRoleQualityRankMsg: [6148, {}],
    GetRolePowerRankMsg: [6149, {}],
    GetRoleNumRankMsg: [6150, {}],
    GetSimpleStageRankMsg: [6151, {}],
    GetSimpleClimbRankMsg: [6152, {}],
    GetSimpleArenaRankMsg: [6153, {}],
    GetPowerRankTopThreeResponse: [6154, {}],
    PraisePowerRankTopThreeResponse: [6155, {}],
    GetRankRewardsResponse: [6156, {}],
    ReceiveRankRewardResponse: [6157, {}],
    GetPracticeRankMsg: [6158, {}],
    OneKeyReceiveRankRewardResponse: [6159, {}],
    GetLianxuRankMsg: [6160, {}],
  },
}) {}

export class OpenRankService extends service('OpenRankService', {
  send: {
    GetOpenRankRequest: [14513, {}],
  },
  on: {
    GetOpenRankMsg: [14513, {}],
    GetOpenRankGiftMsg: [14524, {}],
    UpdateOpenRankGiftMsg: [14525, {}],
  },
}) {}

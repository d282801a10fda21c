import type { EGatePassType, EGrowFundType, EWeekMonthGiftType } from '#enums';
import { bool, enumOf, int32, list, message, milliseconds, seconds, service, text } from './wire';

export class LimitGiftV2Info extends message({
  id: int32,
  /** The option of each slot, from 0; -1 until it is chosen. Slots at the end may be missing. */
  chooseIndex: list(int32),
  buyTimes: int32,
  endTime: seconds,
}) {}

export class WeekMonthGiftState extends message({
  id: int32,
  /** Times bought. */
  buyNum: int32,
}) {}

export class WeekMonthGiftGroup extends message({
  type: enumOf<EWeekMonthGiftType>(),
  giftInfo: list(WeekMonthGiftState),
}) {}

export class WeekMonthGiftConfig extends message({
  id: int32,
  /** A language key. */
  name: text,
  icon: text,
  /** As a reward text. */
  rewards: text,
  /** A decimal number; 0 is free. */
  price: text,
  /** How often it can be bought. */
  payNum: int32,
  rechargeId: int32,
  /** A discount to show, above 0. */
  rate: int32,
  /** As an opening condition; "0" is always open. */
  limit: text,
}) {}

export class WeekMonthGiftConfigGroup extends message({
  type: enumOf<EWeekMonthGiftType>(),
  configInfo: list(WeekMonthGiftConfig),
}) {}

export class GrowFundInfo extends message({
  giftId: int32,
  type: enumOf<EGrowFundType>(),
  active: bool,
  progress: int32,
  /** The rewards claimed. */
  ids: list(int32),
}) {}

export class GatePassActiveInfo extends message({ active: bool }) {}

export class GatePassRewardInfo extends message({
  /** 0 to claim, 2 claimed. */
  status: int32,
}) {}

export class GatePassMissionInfo extends message({
  id: int32,
  /** An entry for the base pass, then one for the advanced pass. */
  infos: list(GatePassRewardInfo),
}) {}

export class GatePassInfo extends message({
  type: enumOf<EGatePassType>(),
  /** Until when the pass runs; 0 is closed. */
  openTime: milliseconds,
  value: int32,
  /** The base pass, then the advanced one. */
  activeInfos: list(GatePassActiveInfo),
  missionInfos: list(GatePassMissionInfo),
}) {}

const funds = { infos: list(GrowFundInfo) };

const fundReward = { type: enumOf<EGrowFundType>(), id: int32 };

export class LimitGiftInfoMsgV2 extends message({
  /** All gifts on offer. */
  infos: list(LimitGiftV2Info),
}) {}

export class GmVipInfo extends message({
  /** 1001 to 1006; 0 is not active. */
  level: int32,
  costValue: int32,
  limitValue: int32,
  realLimitValue: int32,
  extraLimitValue: int32,
}) {}

export class PrivilegeService extends service('PrivilegeService', {
  send: {
    PrivilegeRequest: [14360, {}],
    GetTimeLimitGiftRequest: [14368, {}, 'repeatable'],
    UpdateTimeLimitGoodsRequest: [14369, { giftId: int32, chooseIndex: list(int32) }],
    ReceiveDayGiftRequest: [14377, {}],
    GetWeekMonthGiftRequest: [14378, {}, 'repeatable'],
    GetGrowFundRewardsRequest: [14393, fundReward],
    SelectGrowFundRewardsRequest: [14395, {}],
    GetGrowFundRewardsV1Request: [14397, fundReward],
    SelectGrowFundRewardsV1Request: [14399, {}],
    GetGatePassRewardRequest: [14403, { type: enumOf<EGatePassType>(), id: int32 }],
    AutoGetGatePassRewarsRequest: [14404, { type: enumOf<EGatePassType>() }],
    /** Our own: other game servers only know the answer. */
    CreateRoleRewardRequest: [29953, {}],
    GmVipFreeActiveRequest: [30210, {}],
  },
  on: {
    GetPrivilegeMsg: [14360, {}],
    ActivationResponse: [14361, {}],
    LimitGiftInfoMsgV2: [14368, LimitGiftInfoMsgV2],
    UpdateTimeGoodIndexMsg: [14369, { giftId: int32, chooseIndex: list(int32) }],
    GetDayGiftMsg: [14376, {}],
    GetWeekMonthGiftMsg: [14378, { gift: list(WeekMonthGiftGroup), config: list(WeekMonthGiftConfigGroup) }],
    BuyWeekMonthGiftMsg: [14379, WeekMonthGiftState],
    GetXiaoYaoGiftMsg: [14384, {}],
    GetUserGrowFundMsg: [14392, funds],
    GetGrowFundRewardsResponse: [14393, GrowFundInfo],
    GrowFundActiveNotify: [14394, GrowFundInfo],
    SelectGrowFundRewardsResponse: [14395, GrowFundInfo],
    GetUserGrowFundV1Msg: [14396, funds],
    GetGrowFundRewardsV1Response: [14397, GrowFundInfo],
    GrowFundActiveV1Notify: [14398, GrowFundInfo],
    SelectGrowFundRewardsV1Response: [14399, GrowFundInfo],
    GetUserGatePassMsg: [14400, { infos: list(GatePassInfo) }],
    GatePassActiveNotify: [14401, GatePassInfo],
    GatePassMissionUpdateMsg: [14402, GatePassInfo],
    CreateRoleRewardResponse: [29953, { isDue: bool }],
    GmVipResponse: [30209, GmVipInfo],
  },
}) {}

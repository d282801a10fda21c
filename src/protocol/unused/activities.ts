import { service } from '../wire';

export class FateService extends service('FateService', {
  send: {
    FateEquipReq: [18435, {}],
    FateUnEquipReq: [18436, {}],
    FateEquipAllReq: [18437, {}],
    FateUnEquipAllReq: [18438, {}],
    FateDecomposeReq: [18440, {}],
  },
  on: {
    FateAll: [18432, {}],
    FateObtain: [18433, {}],
    FateRoleAll: [18434, {}],
    FateEquipRes: [18435, {}],
    FateUnEquipRes: [18436, {}],
    FateEquipAllRes: [18437, {}],
    FateUnEquipAllRes: [18438, {}],
    FateSuitesUpdate: [18439, {}],
    FateDecomposeRes: [18440, {}],
  },
}) {}

export class CommActModelService extends service('CommActModelService', {
  send: {
    ReceiveCommActMissionRequest: [13832, {}],
  },
  on: {
    CommActGiftModelMsg: [13825, {}],
    CommActGiftMsg: [13826, {}],
    CommActMissionModelMsg: [13830, {}],
    CommActMissionMsg: [13831, {}],
  },
}) {}

export class ExchangeActivityService extends service('ExchangeActivityService', {
  send: {
    ExchangeRewardRequest: [14474, {}],
    GiftActivityRechargeRequest: [14482, {}],
  },
  on: {
    GetExchangeActivityMsg: [14473, {}],
    ExchangeRewardResponse: [14474, {}],
    ExchangeActivityDeleteMag: [14475, {}],
    GetGiftActivityMsg: [14481, {}],
    GiftActivityRechargeResponse: [14482, {}],
    GiftActivityDeleteMag: [14483, {}],
  },
}) {}

export class DestinyFishService extends service('DestinyFishService', {
  send: {
    GetDestinyFishRequest: [14617, {}],
    DestinyFishCodeRequest: [14618, {}],
    DestinyFishRewardRequest: [14620, {}],
  },
  on: {
    GetDestinyFishMsg: [14617, {}],
    DestinyFishCodeResponse: [14618, {}],
    DestinyFishLotteryNotifyMsg: [14619, {}],
    DestinyFishRewardResponse: [14620, {}],
  },
}) {}

export class WeekendCarnivalService extends service('WeekendCarnivalService', {
  send: {
    GetWeekendCarnivalRequest: [14448, {}],
  },
  on: {
    GetWeekendCarnivalResponse: [14448, {}],
  },
}) {}

import { service } from '../wire';

export class CastorService extends service('CastorService', {
  send: {
    CastorRequest: [12290, {}],
    CastorAchievemntRequest: [12292, {}],
    BuyCastorHalfRequest: [12293, {}],
    OpenOrCloseRequest: [12294, {}],
    GetCastorAllListRequest: [12295, {}],
  },
  on: {
    GetCastorMsg: [12289, {}],
    CastorResponse: [12290, {}],
    GetCastorAchievementMsg: [12291, {}],
    CastorAchievemntResponse: [12292, {}],
    BuyCastorResponse: [12293, {}],
    OpenOrCloseResponse: [12294, {}],
    GetCastorAllListResponse: [12295, {}],
  },
}) {}

export class TianJiRouletteService extends service('TianJiRouletteService', {
  send: {
    DeduceTianJiRouletteRequest: [14498, {}],
    GetTianJiRouletteRecordRequest: [14499, {}],
    ExchangeTianJiRouletteGiftRequest: [14500, {}],
    ReceiveTianJiRouletteNumRewardRequest: [14502, {}],
    GetTianJiRouletteRankRequest: [14503, {}],
  },
  on: {
    GetTianJiRouletteMsg: [14497, {}],
    DeduceTianJiRouletteResponse: [14498, {}],
    GetTianJiRouletteRecordResponse: [14499, {}],
    ExchangeTianJiRouletteGiftResponse: [14500, {}],
    BuyTianJiRouletteGiftResponse: [14501, {}],
    ReceiveTianJiRouletteNumRewardResponse: [14502, {}],
    GetTianJiRouletteRankResponse: [14503, {}],
    TianJiRouletteDailyMsg: [14504, {}],
  },
}) {}

export class LassoService extends service('LassoService', {
  send: {
    LassoRequest: [14593, {}],
  },
  on: {
    GetLassoMsg: [14592, {}],
    LassoResponse: [14593, {}],
  },
}) {}

export class MonopolyService extends service('MonopolyService', {
  send: {
    GetFlushMonopolyEventRequest: [14624, {}],
    GetMonopolyRequest: [14625, {}],
    PlayDiceMonopolyRequest: [14626, {}],
    DispatchMonopolyRequest: [14628, {}],
    BuyMonopolyGoodsRequest: [14629, {}],
  },
  on: {
    FlushMonopolyEventMsg: [14624, {}],
    GetMonopolyMsg: [14625, {}],
    PlayDiceMonopolyResponse: [14626, {}],
    GetMonopolyRoleResponse: [14627, {}],
    DispatchMonopolyResponse: [14628, {}],
    BuyMonopolyGoodsResponse: [14629, {}],
  },
}) {}

export class GalaLoginService extends service('GalaLoginService', {
  send: {
    ReceiveGalaLoginRewardRequest: [14650, {}],
  },
  on: {
    GetGalaLoginMsg: [14649, {}],
    ReceiveGalaLoginRewardResponse: [14650, {}],
    UpdateGalaLoginDailyMsg: [14651, {}],
  },
}) {}

export class GalaExchangeService extends service('GalaExchangeService', {
  send: {
    GalaExchangeGiftRequest: [14666, {}],
  },
  on: {
    GetGalaExchangeGiftMsg: [14665, {}],
    GalaExchangeGiftResponse: [14666, {}],
  },
}) {}

export class GalaMissionService extends service('GalaMissionService', {
  send: {
    ReceiveGalaMissionRewardRequest: [14675, {}],
  },
  on: {
    GetGalaMissionMsg: [14673, {}],
    UpdateGalaMissionMsg: [14674, {}],
    ReceiveGalaMissionRewardResponse: [14675, {}],
  },
}) {}

export class GalaConsumeRebateService extends service('GalaConsumeRebateService', {
  send: {},
  on: {
    GetGalaConsumeRebateMsg: [14681, {}],
    UpdateGalaConsumeRebateMsg: [14682, {}],
  },
}) {}

export class GalaMartialBossService extends service('GalaMartialBossService', {
  send: {
    ChallengeGalaMartialBossRequest: [14689, {}],
    SweepGalaMartialBossRequest: [14690, {}],
    GetGalaMartialBossRecordRequest: [14691, {}],
  },
  on: {
    GetGalaMartialBossMsg: [14688, {}],
    ChallengeGalaMartialBossResponse: [14689, {}],
    SweepGalaMartialBossResponse: [14690, {}],
    GetGalaMartialBossRecordResponse: [14691, {}],
    UpdateGalaMartialBossMsg: [14692, {}],
  },
}) {}

export class GalaBeastsService extends service('GalaBeastsService', {
  send: {
    AttackGalaBeastsRequest: [14697, {}],
    ReceiveGalaBeastsSimpleRewardRequest: [14698, {}],
    ReceiveGalaBeastsRewardRequest: [14699, {}],
    GetGalaBeastsRankRequest: [14700, {}],
  },
  on: {
    GetGalaBeastsMsg: [14696, {}],
    AttackGalaBeastsResponse: [14697, {}],
    ReceiveGalaBeastsSimpleRewardResponse: [14698, {}],
    ReceiveGalaBeastsRewardResponse: [14699, {}],
    GetGalaBeastsRankResponse: [14700, {}],
    UpdateGalaBeastsMsg: [14701, {}],
  },
}) {}

export class DreamEventService extends service('DreamEventService', {
  send: {
    GetDreamEventMsg: [17665, {}],
    SelectDreamIdentityRequest: [17666, {}],
    ChoiceDreamEventRequest: [17669, {}],
    DreamEventRecordRequest: [17670, {}],
    DreamEventHightLifeRequest: [17671, {}],
    DreamEventStartRequest: [17672, {}],
    DreamEventReStartRequest: [17673, {}],
    DreamEventNextStepRequest: [17677, {}],
  },
  on: {
    DreamEventMsg: [17665, {}],
    SelectDreamIdentityResponse: [17666, {}],
    DreamEventUpdateMsg: [17667, {}],
    DreamEventLifeUpdateMsg: [17668, {}],
    ChoiceDreamEventResponse: [17669, {}],
    DreamEventRecordResponse: [17670, {}],
    DreamEventHightLifeResponse: [17671, {}],
    DreamEventStatusUpdateMsg: [17674, {}],
    DreamEventActivityDeleteMsg: [17675, {}],
    DreamEventActivityRewardMsg: [17676, {}],
    DreamEventNextStepResponse: [17677, {}],
  },
}) {}

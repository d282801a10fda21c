import { service } from '../wire';

export class GuildBossService extends service('GuildBossService', {
  send: {
    GuildBossRequest: [6913, {}],
    GuildBossStageRequest: [6914, {}],
    GuildBossChallengeRequest: [6915, {}],
    GuildBossRankRequest: [6916, {}],
    GetBoxRequest: [6918, {}],
    ReceiveBoxRequest: [6919, {}],
    GuildBossHurtNumRankRequest: [6928, {}],
    GuildBossHangUpRequest: [6930, {}],
    GuildBossLockRequest: [6931, {}],
  },
  on: {
    GuildBossResponse: [6913, {}],
    GuildBossStageResponse: [6914, {}],
    GuildBossChallengeResponse: [6915, {}],
    GuildBossRankResponse: [6916, {}],
    GuildBossPushResponse: [6917, {}],
    GetBoxResponse: [6918, {}],
    ReceiveBoxResponse: [6919, {}],
    UpdateBoxMsg: [6920, {}],
    UpdateGuildBossNpcInfo: [6921, {}],
    GuildBossHurtNumRankResponse: [6928, {}],
    UpdateCdMsg: [6929, {}],
    GuildBossHangUpResponse: [6930, {}],
    GuildBossLockResponse: [6931, {}],
  },
}) {}

export class GuildFairyLandService extends service('GuildFairyLandService', {
  send: {
    GuildFairyLandRequest: [7169, {}],
    GuildFairyLandBoxRequest: [7170, {}],
    GuildFairyLandDiffRewardRequest: [7173, {}],
    GuildFairyGetDiffRewardRequest: [7174, {}],
    GuildFairyNoticeRequest: [7175, {}],
    GuildFairyChallengeRequest: [7176, {}],
    GuildFairyBattleRecordRequest: [7178, {}],
    GuildFairyGiveRequest: [7179, {}],
    GiveRecordRequest: [7181, {}],
    GuildMemberGiveRequest: [7182, {}],
    GuildFairyBoxReciveRewardRequest: [7184, {}],
    GuildFairyRankRequest: [7185, {}],
    GuildFairySweepRequest: [7187, {}],
    GuildFairyHurtRecordRequest: [7188, {}],
  },
  on: {
    GetGuildFairyLandMsg: [7169, {}],
    GetGuildFairyLandBoxMsg: [7170, {}],
    GuildFairyLandBoxUpdateMsg: [7171, {}],
    GuildFairyLandNpcUpdateMsg: [7172, {}],
    GuildFairyLandDiffRewardMsg: [7173, {}],
    GuildFairyLandDiffRewardUpdateMsg: [7174, {}],
    GuildFairyNoticeUpdataMsg: [7175, {}],
    GuildFairyEndNotifyMsg: [7177, {}],
    GuildFairyBattleRecordResponse: [7178, {}],
    GuildFairyGiveResponse: [7179, {}],
    MyFairyLandUpdateMsg: [7180, {}],
    GetGiveRecordMsg: [7181, {}],
    GetGuildMemberGiveMsg: [7182, {}],
    GuildMemberGiveUpdateMsg: [7183, {}],
    GuildFairyBoxReciveRewardResponse: [7184, {}],
    GetGuildFairyLandRankMsg: [7185, {}],
    GetGuildFairyLandPlayerRankMsg: [7186, {}],
    GuildFairyHurtRecordResponse: [7188, {}],
  },
}) {}

export class GuildGiveService extends service('GuildGiveService', {
  send: {
    GetGuildGiveRequest: [8705, {}],
    GuildGiveWishRequest: [8706, {}],
    GuildGiveHelpRequest: [8707, {}],
    GuildGiveGetRewardRequest: [8708, {}],
    GuildGiveRecordRequest: [8709, {}],
    GuildGiveRankRequest: [8710, {}],
  },
  on: {
    GetGuildGiveMsg: [8705, {}],
    GuildGiveWishRespose: [8706, {}],
    GuildGiveHelpResponse: [8707, {}],
    GuildGiveGetRewardResponse: [8708, {}],
    GuildGiveRecordResponse: [8709, {}],
    GuildGiveRankResponse: [8710, {}],
    GuildGiveInfoUpdateMsg: [8711, {}],
    GetGuildGiveMyInfo: [8712, {}],
    GuildGiveGiverUpdateMsg: [8713, {}],
  },
}) {}

export class GuildMercenaryService extends service('GuildMercenaryService', {
  send: {
    GetGuildMercenaryRequest: [4353, {}],
    DispatchGuildMercenaryRequest: [4354, {}],
    RecoveryGuildMercenaryRequest: [4355, {}],
    GetGuildMercenaryListRequest: [4356, {}],
    CheckGuildMercenaryStatusRequest: [4358, {}],
  },
  on: {
    GetGuildMercenaryResponse: [4353, {}],
    DispatchGuildMercenaryResponse: [4354, {}],
    RecoveryGuildMercenaryResponse: [4355, {}],
    GetGuildMercenaryListResponse: [4356, {}],
    UpdateGuildMercenaryStatusMsg: [4357, {}],
    CheckGuildMercenaryStatusMsg: [4358, {}],
  },
}) {}

export class GuildWishService extends service('GuildWishService', {
  send: {
    GetGuildWishInfoRequest: [9729, {}],
    GuildWishRecordRequest: [9730, {}],
    GuildWishRequest: [9731, {}],
    GuildWishTuTengViewOpenRequest: [9734, {}],
    GuildWishTuTengRewardRequest: [9735, {}],
  },
  on: {
    GuildWishInfoResponse: [9729, {}],
    GuildWishRecordResponse: [9730, {}],
    GuildWishResponse: [9731, {}],
    GuildWishHoleUpdate: [9732, {}],
    GuildWishTuTengUpdate: [9733, {}],
    GuildWishTuTengRewardResponse: [9735, {}],
  },
}) {}

export class GuildAuctionService extends service('GuildAuctionService', {
  send: {
    GetGuildAuctionRequest: [6657, {}],
    LeaveGuildAuctionRequest: [6658, {}],
    CompeteGuildAuctionRequest: [6660, {}],
    GetGuildAuctionRecordRequest: [6661, {}],
  },
  on: {
    GetGuildAuctionResponse: [6657, {}],
    UpdateGuildAuctionResponse: [6659, {}],
    GetGuildAuctionRecordResponse: [6661, {}],
  },
}) {}

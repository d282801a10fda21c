import type { EClimbType } from '#enums';
import { bool, enumOf, int32, int64, list, message, service, text } from './wire';

export class ClimbInfo extends message({
  type: enumOf<EClimbType>(),
  /** The highest layer passed; 0 or less for none. */
  climbId: int32,
  climbAttrId: int32,
  talentIds: list(int32),
  todayWin: int32,
}) {}

export class ClimbBoxInfo extends message({
  type: enumOf<EClimbType>(),
  /** The boxes claimed. */
  climbBoxs: list(int32),
}) {}

/** Today's sweeps. */
export class ClimbSweepInfo extends message({ todayNum: int32, todayBuyNum: int32, freeNum: int32 }) {}

export class GetClimbMsg extends message({
  infos: list(ClimbInfo),
  boxInfos: list(ClimbBoxInfo),
  /** Those claimed. */
  achievementIds: list(int32),
  /** The camps' mountains that are unlocked. */
  openTypes: list(int32),
  sweeps: ClimbSweepInfo,
}) {}

export class ClimbRecordRole extends message({ roleId: int32, level: int32, quality: int32 }) {}

export class ClimbRecordInfo extends message({
  playerId: int64,
  name: text,
  useIcon: int32,
  useFrame: int32,
  level: int32,
  power: int64,
  roles: list(ClimbRecordRole),
  recordId: text,
}) {}

export class ClimbAttrLevelUpInfo extends message({
  climbAttrId: int32,
  /** 1 a level of mastery, else a talent. */
  type: int32,
}) {}

export class ClimbAttrLevelUpReq extends message({
  /** 1 raises the mastery, 2 activates a talent. */
  kind: int32,
  id: int32,
}) {}

export class ClimbSweep extends message({
  climbId: int32,
  /** Buys one more sweep for today, and uses it if a layer is named. */
  isBuy: bool,
}) {}

export class ClimbService extends service('ClimbService', {
  send: {
    GetClimbRecordRequest: [3330, { climbId: int32 }, 'repeatable'],
    LookClimbRecordRequest: [3331, {}],
    GetClimbRankRequest: [3332, {}],
    ChallengeClimbRequest: [3333, { climbId: int32 }],
    GetClimbHangUpRequest: [3334, {}],
    ReceiveClimbHangUpRequest: [3335, {}],
    ClimbFastHangUpRequest: [3336, {}],
    ClimbHangUpRewardRequest: [3337, {}],
    ClimbBoxRewardRequest: [3338, { boxId: int32 }],
    GetClimbHurtCountRequest: [3339, {}],
    GetClimbStatusRequest: [3340, {}, 'repeatable'],
    FastChallengeClimbRequest: [3341, { climbId: int32 }],
    GetClimbCampAchievementReward: [3343, { ids: list(int32) }],
    ClimbSweep: [3344, ClimbSweep],
    ClimbAttrLevelUpReq: [3345, ClimbAttrLevelUpReq],
  },
  on: {
    GetClimbMsg: [3329, GetClimbMsg],
    GetClimbRecordMsg: [3330, { climbId: int32, infos: list(ClimbRecordInfo) }],
    GetClimbRankMsg: [3332, {}],
    ChallengeClimbResponse: [3333, {}],
    GetClimbHangUpMsg: [3334, {}],
    ReceiveClimbHangUpResponse: [3335, {}],
    ClimbFastHangUpResponse: [3336, {}],
    ClimbHangUpRewardResponse: [3337, {}],
    ClimbBoxRewardResponse: [3338, { info: ClimbBoxInfo }],
    GetClimbStatusResponse: [3340, { openTypes: list(int32) }],
    FastChallengeClimbResponse: [3341, {}],
    GetClimbCampAchievementRewardResponse: [3343, { ids: list(int32) }],
    ClimbSweepResponse: [3344, { sweeps: ClimbSweepInfo }],
    ClimbAttrLevelUpResp: [3345, { infos: list(ClimbAttrLevelUpInfo) }],
  },
}) {}

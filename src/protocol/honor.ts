/*
 * Declares the messages of a ranked challenge mode: the targets and the player's own standing are
 * fetched, a target may be previewed and then challenged, and past battles are listed as records.
 */
import { PlayerCard } from './records';
import { bool, int32, int64, list, message, milliseconds, service, text } from './wire';

export class HonorTargetInfo extends message({ targetId: int64, rank: int32, playerInfo: PlayerCard }) {}

export class HonorFormationRole extends message({ tid: int32, level: int32, quality: int32 }) {}

export class HonorFormation extends message({ roles: list(HonorFormationRole), power: int64 }) {}

/**
 * Each side carries its own `win` and `rank`, so a record reads the same from either end.
 */
export class HonorRecordSide extends message({ playerInfo: PlayerCard, win: bool, rank: int32 }) {}

export class HonorRecordInfo extends message({
  battleTime: milliseconds,
  recordId: text,
  attacker: HonorRecordSide,
  defencer: HonorRecordSide,
}) {}

export class HonorTargetPreviewReq extends message({
  /** The target's player id. */
  targetId: int64,
}) {}

/**
 * `targetId` here need not equal the one in the request: that one is a player id, this one is what
 * `HonorChallenge` expects.
 */
export class HonorTargetPreviewRes extends message({
  /** The id by which a challenge names the target. */
  targetId: int64,
  targetFormations: list(HonorFormation),
}) {}

/**
 * Top and own battle records share one shape and differ only by number.
 */
export class HonorService extends service('HonorService', {
  send: {
    HonorTargetsReq: [26113, {}, 'repeatable'],
    HonorChallenge: [26114, { targetId: int64, skip: bool }],
    HonorTopBattleRecordReq: [26115, {}, 'repeatable'],
    HonorSelfBattleRecordReq: [26116, {}, 'repeatable'],
    HonorInfoReq: [26118, {}, 'repeatable'],
    HonorTargetPreviewReq: [26119, HonorTargetPreviewReq, 'repeatable'],
  },
  on: {
    HonorTargetsRes: [26113, { targets: list(HonorTargetInfo) }],
    HonorTopBattleRecordRes: [26115, { records: list(HonorRecordInfo) }],
    HonorSelfBattleRecordRes: [26116, { records: list(HonorRecordInfo) }],
    HonorInfoRes: [26118, { todayNum: int32, stage: int32 }],
    HonorTargetPreviewRes: [26119, HonorTargetPreviewRes],
  },
}) {}

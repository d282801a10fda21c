/*
 * Declares the messages of a boss fight with a damage ranking: a request brings the boss's state
 * with its ranking rows, and others open it, fight it or claim the reward.
 */
import type { EKunLunStageType } from '#enums';
import { GuildActivityRoleInfo } from './records';
import { bool, enumOf, int32, int64, list, message, milliseconds, service, text } from './wire';

/**
 * Test `recordId` for both values: the text "0" is truthy in JavaScript, so a plain truth test
 * would let it through.
 */
export class KunlunRankInfo extends message({
  rank: int32,
  playerId: int64,
  name: text,
  level: int32,
  useIcon: int32,
  useFrame: int32,
  rolelist: list(GuildActivityRoleInfo),
  /** Empty or "0" when there is nothing to replay. */
  recordId: text,
  hurt: int64,
}) {}

export class KunlunBossInfo extends message({
  stage: enumOf<EKunLunStageType>(),
  bossId: int32,
  endTime: milliseconds,
  todayTimes: int32,
  hurt: int64,
  rewardStatus: bool,
  infos: list(KunlunRankInfo),
}) {}

/**
 * 19201 carries the boss info directly, 19204 wraps it in `info`. 19208 has no fields, so it
 * brings no new state itself.
 */
export class KunlunService extends service('KunlunService', {
  send: {
    KunlunBossRequest: [19201, {}, 'repeatable'],
    KunlunBossRewardRequest: [19202, {}],
    KunlunBossRecordRequest: [19203, {}],
    KunlunBossOpenRequest: [19204, {}],
    KunlunBossHurtConutRequest: [19205, {}],
    KunlunBossVideoRequest: [19206, {}],
    KunlunBossBattleRequest: [19207, { skip: bool }],
  },
  on: {
    KunlunBossMsg: [19201, KunlunBossInfo],
    KunlunBossRewardResponse: [19202, {}],
    KunlunBossRecordResponse: [19203, {}],
    KunlunBossOpenResp: [19204, { info: KunlunBossInfo }],
    KunlunBossUpdateMsg: [19208, {}],
  },
}) {}

/*
 * Declares the messages that read the guild wish holes, raise one by a level, and reset those of
 * one type and profession.
 */
import { int32, list, message, service } from './wire';

export class GuildWishHoleInfo extends message({
  id: int32,
  /** 0 without a record. */
  level: int32,
}) {}

/** How often the holes of a type and profession were reset. */
export class GuildWishResetInfo extends message({ type: int32, profession: int32, count: int32 }) {}

/**
 * Answers both the info request and a reset, so one handler can take either.
 */
export class GuildWishState extends message({ infos: list(GuildWishHoleInfo), resets: list(GuildWishResetInfo) }) {}

/**
 * A level-up reply brings one hole and no reset counts.
 */
export class GuildWishV2Service extends service('GuildWishV2Service', {
  send: {
    GuildWishInfoReq: [20225, {}, 'repeatable'],
    GuildWishLevelUpReq: [20226, { id: int32 }],
    GuildWishResetReq: [20227, { type: int32, profession: int32 }],
  },
  on: {
    GuildWishInfoResp: [20225, GuildWishState],
    GuildWishLevelUpResp: [20226, { info: GuildWishHoleInfo }],
    GuildWishResetResp: [20227, GuildWishState],
  },
}) {}

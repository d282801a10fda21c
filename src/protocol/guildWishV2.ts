import { int32, list, message, service } from './wire';

export class GuildWishHoleInfo extends message({
  id: int32,
  /** 0 without a record. */
  level: int32,
}) {}

export class GuildWishV2Service extends service('GuildWishV2Service', {
  send: {
    GuildWishInfoReq: [20225, {}],
    GuildWishLevelUpReq: [20226, { id: int32 }],
    GuildWishResetReq: [20227, { type: int32, profession: int32 }],
  },
  on: {
    GuildWishInfoResp: [20225, { infos: list(GuildWishHoleInfo) }],
    GuildWishLevelUpResp: [20226, {}],
    GuildWishResetResp: [20227, {}],
  },
}) {}

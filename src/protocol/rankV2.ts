import type { ERankChange, ERankType } from '#enums';
import { PlayerCard } from './records';
import { enumOf, int32, int64, list, message, milliseconds, service, text } from './wire';

export class RankPlayer extends message({
  ...PlayerCard.fields,
  /** When the place was reached; 0 for none. */
  time: milliseconds,
  serverName: text,
}) {}

export class RankLeague extends message({ leagueId: int32, name: text, bannerId: text }) {}

export class RankGuild extends message({ guildId: int32, name: text, power: int64, bannerId: text }) {}

export class RankEndless extends message({ level: int32, layer: int32 }) {}

export class RankV2EntryInfo extends message({
  player: RankPlayer,
  /** In lists of leagues. */
  league: RankLeague,
  /** In the endless tower's list. */
  endless: RankEndless,
  /** In lists of guilds, and where a row names the player's. */
  guild: RankGuild,
}) {}

export class RankV2Entry extends message({
  /** The holder: a player, or a league. */
  id: int64,
  /** 0 or less is unranked. */
  rank: int32,
  value: int64,
  info: RankV2EntryInfo,
  change: enumOf<ERankChange>(),
}) {}

export class RankValInfo extends message({
  rankType: enumOf<ERankType>(),
  rank: int32,
  value: int64,
  playerInfo: PlayerCard,
}) {}

export class RankRewardReacher extends message({
  /** 1 for the first player. */
  ranking: int32,
  info: PlayerCard,
  time: milliseconds,
}) {}

export class RankRewardState extends message({
  rewardId: int32,
  /** 0 to claim, 1 claimed; without a state it has not been reached. */
  status: int32,
  infos: list(RankRewardReacher),
}) {}

export class RankLikeInfo extends message({
  rankType: enumOf<ERankType>(),
  /** Likes that the player has given today. */
  num: int32,
  /** Likes received, by place. */
  likes: list(int32),
  /** Whom the player has liked today. */
  liked: list(int64),
}) {}

export class RankWarnTip extends message({ rankType: enumOf<ERankType>(), name: text, value: int64 }) {}

export class OpenRankInfoV2 extends message({
  rankType: enumOf<ERankType>(),
  /** From 1. */
  page: int32,
}) {}

export class GetRankInfoV2 extends message({
  rankType: enumOf<ERankType>(),
  page: int32,
  ranks: list(RankV2Entry),
  /** The player's own place, or that of the own league. */
  my: RankV2Entry,
}) {}

export class RankV2Service extends service('RankV2Service', {
  send: {
    OpenRankInfoV2: [18944, OpenRankInfoV2, 'repeatable'],
    GetRankRewardsRequestV2: [18945, {}, 'repeatable'],
    ReceiveRankRewardRequestV2: [18946, { id: int32 }],
    OneKeyReceiveRankRewardRequestV2: [18947, {}],
    RankLikeInfoReq: [18948, {}, 'repeatable'],
    RankLikeReq: [18949, { rankType: enumOf<ERankType>(), id: int64 }],
    TopRankInfoReq: [18952, {}, 'repeatable'],
    RankAndValReq: [18953, { rankTypes: list(enumOf<ERankType>()) }, 'repeatable'],
  },
  on: {
    GetRankInfoV2: [18944, GetRankInfoV2],
    GetRankRewardsResponseV2: [18945, { infos: list(RankRewardState) }],
    ReceiveRankRewardResponseV2: [18946, { id: int32 }],
    OneKeyReceiveRankRewardResponseV2: [18947, { ids: list(int32) }],
    RankLikeInfoMsg: [18948, { infos: list(RankLikeInfo) }],
    RankLikeRes: [18949, {}],
    /** Only the lists whose likes have changed. */
    RankLikeMsg: [18950, { infos: list(RankLikeInfo) }],
    RankRewardsUpdateNotice: [18951, { infos: list(RankRewardState) }],
    TopRankInfoRes: [18952, { grade: int32 }],
    RankAndValRes: [18953, { infos: list(RankValInfo) }],
    TopRankNotice: [18954, {}],
    TopRankWarnTipsMsg: [18955, { infos: list(RankWarnTip) }],
  },
}) {}

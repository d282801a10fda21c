import { PlayerCard, RewardItemInfo } from './records';
import { bool, int32, int64, list, message, milliseconds, service, text } from './wire';

export class DemonRankInfo extends message({ playerId: int64, hurt: int64, player: PlayerCard }) {}

export class DemonRecordRole extends message({ instanceId: int32 }) {}

export class DemonRecordInfo extends message({
  hurt: int64,
  rolelist: list(DemonRecordRole),
  /** "0" when there is nothing to replay. */
  recordId: text,
}) {}

export class GetDemonResponse extends message({
  /** 0 between two seasons. */
  bossId: int32,
  openTime: milliseconds,
  closeTime: milliseconds,
  open: bool,
  myScore: int64,
  myRank: int32,
  todayFightTimes: int32,
  /** From rank 1 on. */
  ranks: list(DemonRankInfo),
  totalDamageReceiveStatus: bool,
  rankPrizeReceiveStatus: bool,
}) {}

export class DemonRankPrizeResp extends message({
  rank: int32,
  hurt: int64,
  rewards: list(RewardItemInfo),
  rankPrizeReceiveStatus: bool,
}) {}

export class DemonService extends service('DemonService', {
  send: {
    GetDemonRequest: [21249, {}, 'repeatable'],
    DemonDamagePrizeRequest: [21250, {}],
    DemonRankPrizeRequest: [21251, {}],
    ChallengeDemonRequest: [21252, { skip: bool }],
    DemonRecordRequest: [21253, {}, 'repeatable'],
  },
  on: {
    GetDemonResponse: [21249, GetDemonResponse],
    DemonDamagePrizeResp: [21250, { hurt: int64, rewards: list(RewardItemInfo), totalDamageReceiveStatus: bool }],
    DemonRankPrizeResp: [21251, DemonRankPrizeResp],
    DemonRecordResp: [21253, { records: list(DemonRecordInfo) }],
  },
}) {}

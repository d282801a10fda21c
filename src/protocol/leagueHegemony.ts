import { bool, int32, int64, list, message, service, text } from './wire';

export class HegemonyLeagueRank extends message({
  leagueId: int32,
  /** 0 or less is unranked. */
  rank: int32,
  serverId: int32,
  leagueName: text,
  leagueLv: int32,
  bannerId: text,
}) {}

export class HegemonyContest extends message({
  /** The day as a number, yyyymmdd. */
  data: int32,
  rankInfo: list(HegemonyLeagueRank),
}) {}

export class HegemonyMonthInfo extends message({ monthContest: HegemonyContest }) {}

const matches = {
  /** The four weekly matches. */
  weekContestList: list(HegemonyContest),
  monthInfo: HegemonyMonthInfo,
};

export class HegemonyPreview extends message({
  ...matches,
  /** The winner of the latest monthly match; absent when there is none. */
  championInfo: HegemonyLeagueRank,
}) {}

export class HegemonyInfoResp extends message({
  ...matches,
  /** Not read: the preview names the champion. */
  championInfo: HegemonyLeagueRank,
  /** 0 without a zone. */
  zoneId: int32,
  /** When the current phase ends. */
  enrollRemain: int64,
  /** State of the own league's registration. */
  status: int32,
  /** The season's phase. */
  status2: int32,
  /** The `data` of the current match. */
  currentDay: int32,
  /** The prosperity and the members that a guild needs to register. */
  conditions: list(int32),
  /** The player has the right to register the guild. */
  canRegister: bool,
}) {}

export class LeagueHegemonyService extends service('LeagueHegemonyService', {
  send: {
    HegemonyEnrollReq: [29185, {}],
    HegemonyInfoReq: [29186, {}, 'repeatable'],
    HegemonyContestPreviewReq: [29187, {}, 'repeatable'],
    HegemonyContestRankReq: [29188, { data: int32 }, 'repeatable'],
  },
  on: {
    HegemonyEnrollResp: [29185, {}],
    HegemonyInfoResp: [29186, HegemonyInfoResp],
    HegemonyContestPreviewResp: [29187, HegemonyPreview],
    HegemonyContestRankResp: [29188, HegemonyContest],
    SyncHegemonyStatusMsg: [29189, HegemonyInfoResp],
  },
}) {}

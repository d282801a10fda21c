import type { EFightActivityType } from '#enums';
import { PlayerCard } from './records';
import { bool, enumOf, int32, int64, list, message, milliseconds, seconds, service, text } from './wire';

/** The tournament's state, as the hub of the arenas shows it. */
export class FightCenterGodFight extends message({
  /** 0 not begun, 1 to 3 knockout rounds, 4 to 6 champion rounds, 7 ended. */
  progress: int32,
  /** The last champion. */
  winInfo: PlayerCard,
}) {}

/** One of the arenas. */
export class FightCenterInfo extends message({
  type: enumOf<EFightActivityType>(),
  startTime: milliseconds,
  endTime: milliseconds,
  /** 0 or less is unranked. */
  selfRank: int32,
  first: PlayerCard,
  /** The tournament's alone. */
  godFightInfoV1: FightCenterGodFight,
}) {}

export class ArenaPlayerInfo extends message({
  ...PlayerCard.fields,
  score: int32,
  /** Beaten before. */
  win: bool,
}) {}

export class ArenaRecordInfo extends message({
  playerId: int64,
  name: text,
  useIcon: int32,
  useFrame: int32,
  power: int64,
  win: bool,
  /** Points won or lost. */
  score: int32,
  battleTime: milliseconds,
  recordId: text,
}) {}

export class GetArenaResponse extends message({
  grade: int32,
  myScore: int32,
  receiveGrades: list(int32),
  /** The boxes claimed: 3 and 5 wins. */
  receiveWins: list(int32),
  prizeWinTime: int32,
  todayNum: int32,
  nextFreeRefreshTime: seconds,
  infos: list(ArenaPlayerInfo),
}) {}

export class ChallengeArenaRequest extends message({
  playerId: int64,
  /** 0 for an opponent of the list. */
  recordId: int64,
  skip: bool,
}) {}

export class GetArenaRecordResponse extends message({
  /** The oldest first. */
  infos: list(ArenaRecordInfo),
}) {}

export class FightCenterResp extends message({
  /** Arenas that are missing have not changed. */
  activities: list(FightCenterInfo),
}) {}

export class WinTimesPrizeRecRes extends message({
  winTimes: int32,
  /** At 0 a new round of boxes begins. */
  prizeWinTime: int32,
}) {}

export class ArenaService extends service('ArenaService', {
  send: {
    GetArenaRequest: [4097, {}, 'repeatable'],
    FlushArenaRequest: [4098, {}],
    ChallengeArenaRequest: [4099, ChallengeArenaRequest],
    GetArenaMissionRequest: [4100, {}],
    ReceiveArenaMissionRewardRequest: [4101, {}],
    GetArenaRewardRequest: [4102, {}],
    ReceiveArenaRewardRequest: [4103, {}],
    GetArenaRankRequest: [4104, {}],
    GetArenaRecordRequest: [4105, {}, 'repeatable'],
    ArenaGradeRewardRequest: [4109, {}],
    FightCenterRequest: [4110, {}, 'repeatable'],
    GradePrizeRecReq: [4111, { grade: int32 }],
    WinTimesPrizeRecReq: [4112, { winTimes: int32 }],
  },
  on: {
    GetArenaResponse: [4097, GetArenaResponse],
    FlushArenaResponse: [4098, { infos: list(ArenaPlayerInfo) }],
    GetArenaMissionResponse: [4100, {}],
    ReceiveArenaMissionResponse: [4101, {}],
    GetArenaRewardResponse: [4102, {}],
    ReceiveArenaRewardResponse: [4103, {}],
    GetArenaRankResponse: [4104, {}],
    GetArenaRecordResponse: [4105, GetArenaRecordResponse],
    ArenaScoreMsg: [4107, {}],
    ArenaGradeUpdateMsg: [4108, {}],
    ArenaGradeRewardResponse: [4109, {}],
    FightCenterResp: [4110, FightCenterResp],
    GradePrizeRecRes: [4111, { grade: int32 }],
    WinTimesPrizeRecRes: [4112, WinTimesPrizeRecRes],
    BuyTimesUpdate: [4113, {}],
  },
}) {}

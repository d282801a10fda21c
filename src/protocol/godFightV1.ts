import { bool, int32, int64, list, message, milliseconds, service, text } from './wire';

export class GodFightPlayerInfo extends message({
  playerId: int64,
  name: text,
  guildName: text,
  level: int32,
  useIcon: int32,
  useFrame: int32,
}) {}

/** The player's place in one kind of matches. */
export class GodFightMyInfo extends message({
  groupId: int32,
  crossId: int32,
  /** 1 group, 2 knockout, 3 champion matches; so everywhere here. */
  type: int32,
}) {}

export class GodFightMatchInfo extends message({
  /** The slot in the bracket. */
  index: int32,
  id1: int64,
  id2: int64,
  /** 0 until it has been fought. */
  winId: int64,
  isRecord: bool,
}) {}

export class GodFightStep1Info extends message({
  playerId: int64,
  win: int32,
  fail: int32,
  records: list(GodFightMatchInfo),
}) {}

export class GodFightQuizItem extends message({
  playerInfo: GodFightPlayerInfo,
  /** In 1/10000 of all guesses. */
  supportRate: int32,
}) {}

export class GodFightQuizRecord extends message({
  playerInfo: GodFightPlayerInfo,
  reward: int64,
  /** The guess was right. */
  result: bool,
  index: int32,
  /** Where the match was fought. */
  crossId: int32,
  groupId: int32,
}) {}

export class GodFightQuizInfo extends message({
  type: int32,
  /** Left for guessing. */
  time: milliseconds,
  /** Whom the player backs; 0 or less for nobody yet. */
  quizId: int64,
  coin: int32,
  /** Empty before the guessing begins. */
  items: list(GodFightQuizItem),
  records: list(GodFightQuizRecord),
}) {}

export class GodFightRole extends message({ roleId: int32, quality: int32, level: int32, instanceId: int32 }) {}

export class GodFightRoundRecord extends message({
  formation1: list(GodFightRole),
  formation2: list(GodFightRole),
  /** The fallen roles of each side. */
  death1: list(int32),
  death2: list(int32),
  /** The first side won. */
  win: bool,
  recordId: text,
}) {}

export class GodFightPairing extends message({ left: GodFightPlayerInfo, right: GodFightPlayerInfo }) {}

export class GodFightNoticeQuiz extends message({
  /** One or two players. */
  items: list(GodFightQuizItem),
  type: int32,
  /** From 1. */
  round: int32,
}) {}

export class GodFightNoticeCount extends message({
  info: GodFightPlayerInfo,
  /** Right guesses in a row, and in all. */
  continueCount: int32,
  sumCount: int32,
}) {}

export class GodFightInfoV1 extends message({
  seasonId: int32,
  /** Played across servers. */
  cross: bool,
  myInfo: list(GodFightMyInfo),
  /** Likes that the player may still give today. */
  likeNum: int32,
  /** 0 group stage, 1 to 3 knockout rounds, 4 to 6 champion rounds, 7 ended. */
  progress: int32,
}) {}

export class GodFightGroupV1 extends message({
  type: int32,
  groupId: int32,
  crossId: int32,
  /** Where the player may switch to. */
  groupIds: list(int32),
  crossIds: list(int32),
  /** Left until the line-ups are locked, the fights begin and the fights end. */
  lockTime: milliseconds,
  fightTime: milliseconds,
  endFightTime: milliseconds,
  playerInfos: list(GodFightPlayerInfo),
  /** By slot of the bracket; an empty one has no `playerId`. */
  posInfos: list(GodFightPlayerInfo),
  records: list(GodFightMatchInfo),
  /** In the order of `playerInfos`. */
  step1Records: list(GodFightStep1Info),
  winId: int64,
}) {}

export class OpenGodFightRecordResult extends message({
  info1: GodFightPlayerInfo,
  info2: GodFightPlayerInfo,
  records: list(GodFightRoundRecord),
}) {}

export class OpenGodFightSeasonRankResult extends message({
  crossId: int32,
  /** Likes given to the champion. */
  num: int32,
  p1: GodFightPlayerInfo,
  /** The best four and the best eight. */
  p2: list(GodFightPlayerInfo),
  p3: list(GodFightPlayerInfo),
}) {}

export class GodFightInfoPreview extends message({
  guessTimes: int32,
  income: int64,
  infos: list(GodFightPairing),
  /** Left until the fights begin. */
  fightTime: milliseconds,
  /** 0 not begun, 1 to 3 knockout rounds, 4 to 6 champion rounds, 7 ended. */
  progress: int32,
  quizId: int64,
  /** Left for guessing. */
  guessRestTime: milliseconds,
}) {}

export class GodFightPopUpMsg extends message({ quiz: GodFightNoticeQuiz, count: GodFightNoticeCount }) {}

export class GodFightV1Service extends service('GodFightV1Service', {
  send: {
    GetGodFightGroupV1: [19714, { groupId: int32, crossId: int32, type: int32 }, 'repeatable'],
    GetGodFightQuizInfoV1: [19715, { type: int32 }, 'repeatable'],
    SetGodFightQuiz: [19716, { playerId: int64 }],
    OpenGodFightRecord: [19717, { type: int32, index: int32, groupId: int32, crossId: int32 }, 'repeatable'],
    OpenGodFightSeasonRank: [19718, { crossId: int32 }, 'repeatable'],
    GodFightSeasonRankLike: [19719, {}],
  },
  on: {
    GodFightInfoV1: [19713, GodFightInfoV1],
    GodFightGroupV1: [19714, GodFightGroupV1],
    GodFightQuizInfoV1: [19715, GodFightQuizInfo],
    SetGodFightQuizResult: [19716, { update: GodFightQuizInfo }],
    OpenGodFightRecordResult: [19717, OpenGodFightRecordResult],
    OpenGodFightSeasonRankResult: [19718, OpenGodFightSeasonRankResult],
    GodFightSeasonRankLikeResult: [19719, { num: int32, likeNum: int32 }],
    GodFightPopUpMsg: [19720, GodFightPopUpMsg],
    GodFightInfoPreview: [19721, GodFightInfoPreview],
  },
}) {}

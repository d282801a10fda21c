import type { LeagueHegemonyStageStatusType } from '#enums';
import { bool, enumOf, int32, int64, list, message, milliseconds, seconds, service, text } from './wire';

/** A tile of the war map; with `x` or `y` 0 there is none. */
export class LeagueStagePoint extends message({ x: int32, y: int32 }) {}

export class LeagueStageSimplePlayer extends message({ playerId: int64, iconId: int32, frameId: int32 }) {}

export class LeagueStagePlayerCard extends message({
  playerId: int64,
  name: text,
  serverId: int32,
  level: int32,
  power: int64,
  useIcon: int32,
  useFrame: int32,
}) {}

export class LeagueStageLeague extends message({ leagueId: int32, serverId: int32, name: text }) {}

export class LeagueStagePlayer extends message({
  player: LeagueStagePlayerCard,
  leagueId: int32,
  /** The league's. */
  name: text,
  status: enumOf<LeagueHegemonyStageStatusType>(),
  currentPoint: LeagueStagePoint,
  targetPointId: LeagueStagePoint,
  /** When the march, or the wait for the rebirth, is over. */
  endTime: milliseconds,
  fastMove: bool,
  energy: int32,
  rebirthCount: int32,
  autoAttack: bool,
  /** Start of the march, as in `LeagueStageMove`. */
  startTime: milliseconds,
}) {}

export class LeagueStageBuild extends message({
  /** The building's object on the map. */
  pointId: int32,
  /** 0 when nobody holds it. */
  leagueId: int32,
  hp: int32,
  battleIng: bool,
  /** The garrison of the building. */
  simpleMsg: list(LeagueStageSimplePlayer),
}) {}

export class LeagueStageMove extends message({
  simplePlayer: LeagueStageSimplePlayer,
  leagueId: int32,
  currentPoint: LeagueStagePoint,
  targetPoint: LeagueStagePoint,
  /** 0 when the army stands. */
  endTime: milliseconds,
  fastMove: bool,
  /** When it would have set out at its present pace: with the end, this says how far it has come. */
  startTime: milliseconds,
}) {}

export class LeagueStageFighter extends message({
  playerId: int64,
  name: text,
  power: int64,
  serverId: int32,
  leagueName: text,
  useIcon: int32,
}) {}

export class LeagueStageBattle extends message({
  attack: LeagueStageFighter,
  /** Absent when the building itself is attacked. */
  defensive: LeagueStageFighter,
  isAttackBuild: bool,
  battleEndTime: milliseconds,
}) {}

export class LeagueStageReport extends message({
  /** The listed player attacked. */
  isAttack: bool,
  win: bool,
  /** The opponent. */
  player: LeagueStagePlayerCard,
  challengeTime: milliseconds,
  pointId: int32,
  recordId: text,
}) {}

/** A row of the battle reports. */
export class LeagueStageReportEntry extends message({
  players: LeagueStagePlayerCard,
  /** Players beaten. */
  killCount: int32,
  attackBuildCount: int32,
}) {}

export class LeagueStageKillSide extends message({
  playerId: int64,
  name: text,
  useIcon: int32,
  serverId: int32,
  leagueId: int32,
}) {}

export class LeagueStageRankEntry extends message({ rank: int32, serverId: int32, name: text, score: int32 }) {}

export class LeagueStageOperate extends message({ moveMsg: LeagueStageMove }) {}

/** The title is the key of a text. */
export class LeagueStageSettleRow extends message({ title: text, val: int32 }) {}

const times = {
  /** Until the war begins; 0 once it runs. */
  gameStartTime: seconds,
  /** Until then no main building can be attacked; 0 once that has passed. */
  safeEndTime: milliseconds,
  /** When the match is over at the latest. */
  gameEndTime: milliseconds,
};

export class LeagueHegemonyStageInfo extends message({
  ...times,
  energy: int32,
  rebirthCount: int32,
  operate: LeagueStageOperate,
  /** The war line-up is set. */
  formation: bool,
  players: list(LeagueStagePlayer),
  /** Empty, like the next one, when nothing has changed. */
  builds: list(LeagueStageBuild),
  leagues: list(LeagueStageLeague),
  /** The leagues knocked out. */
  failLeagues: list(int32),
  rankMsg: list(LeagueStageRankEntry),
  /** Tells one match from the next. */
  matchId: int32,
}) {}

export class LeagueHegemonyStageMoveRequest extends message({
  pointId: int32,
  /** From the army's own tile on. */
  path: list(LeagueStagePoint),
}) {}

export class LeagueHegemonyStagePointDetail extends message({
  pointId: int32,
  hp: int32,
  leagueId: int32,
  attackLink: list(LeagueStagePlayer),
  defensiveLink: list(LeagueStagePlayer),
  battleLink: list(LeagueStageBattle),
  moveLink: list(LeagueStageMove),
}) {}

/** A fight between two players has begun; both hear of it, whoever asked for it. */
export class LeagueHegemonyStageAttackOther extends message({
  attack: LeagueStageKillSide,
  defensive: LeagueStageKillSide,
  battleEndTime: milliseconds,
}) {}

/** A player was beaten. */
export class LeagueHegemonyStageAttackOtherResult extends message({
  attack: LeagueStageKillSide,
  defensive: LeagueStageKillSide,
  winId: int64,
  /** The winner's run of victories. */
  num: int32,
}) {}

export class LeagueHegemonyStageBuildNotice extends message({
  pointId: int32,
  leagueId: int32,
  serverId: int32,
  /** 0 when nobody held it. */
  oldLeagueId: int32,
  playerId: int64,
  name: text,
  oldName: text,
  failLeagues: list(int32),
  rankMsg: list(LeagueStageRankEntry),
}) {}

export class LeagueHegemonyStagePlayerNotice extends message({
  /** One, the player's own. */
  players: LeagueStagePlayer,
}) {}

export class LeagueHegemonyStageBuildRefresh extends message({
  /** One. */
  builds: LeagueStageBuild,
  /** The player's army has just arrived there. */
  isMove: bool,
}) {}

export class LeagueHegemonyStageService extends service('LeagueHegemonyStageService', {
  send: {
    LeagueHegemonyStageInfoRequest: [29441, {}],
    LeagueHegemonyStageFastMovingRequest: [29442, {}],
    LeagueHegemonyStageMoveRequest: [29443, LeagueHegemonyStageMoveRequest],
    LeagueHegemonyStageBuyLifeRequest: [29444, {}],
    LeagueHegemonyStageAttackBuildRequest: [29445, {}],
    LeagueHegemonyStageAttackOtherRequest: [29446, { playerId: int64 }],
    LeagueHegemonyStagePointDetailRequest: [29447, { pointId: int32 }, 'repeatable'],
    LeagueHegemonyStageOtherDetailRequest: [29448, {}],
    LeagueHegemonyStageBattleReportRequest: [29449, {}, 'repeatable'],
    LeagueHegemonyStageReportDetailRequest: [29450, { playerId: int64 }, 'repeatable'],
    LeagueHegemonyStageLeaveRequest: [29456, {}],
    LeagueHegemonyFormationFinishRequest: [29458, {}],
    LeagueHegemonyStageAutoAttackBuildRequest: [29461, { autoAttack: bool }],
  },
  on: {
    LeagueHegemonyStageInfo: [29441, LeagueHegemonyStageInfo],
    LeagueHegemonyStageFastMoving: [29442, { moveMsg: LeagueStageMove }],
    LeagueHegemonyStageMove: [29443, { moveMsg: LeagueStageMove }],
    LeagueHegemonyStageBuyLife: [29444, {}],
    LeagueHegemonyStageAttackBuild: [29445, { battleEndTime: milliseconds }],
    LeagueHegemonyStageAttackOther: [29446, LeagueHegemonyStageAttackOther],
    LeagueHegemonyStagePointDetail: [29447, LeagueHegemonyStagePointDetail],
    LeagueHegemonyStageOtherDetail: [29448, {}],
    LeagueHegemonyStageBattleReport: [29449, { infos: list(LeagueStageReportEntry) }],
    LeagueHegemonyStageReportDetail: [29450, { player: LeagueStagePlayerCard, reports: list(LeagueStageReport) }],
    LeagueHegemonyStageAttackBuildResult: [29451, { pointId: int32, hp: int32, leagueId: int32 }],
    LeagueHegemonyStageAttackOtherResult: [29452, LeagueHegemonyStageAttackOtherResult],
    LeagueHegemonyStageGoDie: [29453, {}],
    LeagueHegemonyStageDataSync: [29454, {}],
    LeagueHegemonyStageBuildNotice: [29455, LeagueHegemonyStageBuildNotice],
    LeagueHegemonyStageTimeNotice: [29457, times],
    LeagueHegemonyStagePlayerNotice: [29459, LeagueHegemonyStagePlayerNotice],
    LeagueHegemonyStageBuildRefresh: [29460, LeagueHegemonyStageBuildRefresh],
    LeagueHegemonyStageAutoAttackBuild: [29461, {}],
    LeagueHegemonyStageSettle: [29464, { infos: list(LeagueStageSettleRow) }],
  },
}) {}

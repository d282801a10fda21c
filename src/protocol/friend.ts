import { bool, int32, int64, list, message, milliseconds, service, text } from './wire';

export class FriendPlayer extends message({
  playerId: int64,
  name: text,
  /** 0 male. */
  sex: int32,
  useIcon: int32,
  useFrame: int32,
  level: int32,
  power: int64,
  serverName: text,
  stageId: int32,
  /** 0 while online. */
  logoutTime: milliseconds,
  /** The player has praised this friend today. */
  praise: bool,
  /** This friend's gift: 0 none, 1 to collect, 2 collected. */
  give: int32,
}) {}

const players = { infos: list(FriendPlayer) };

export class GetFriendMsg extends message({
  ...players,
  /** Gifts sent today. */
  praiseNum: int32,
  /** Players who have not answered the player's application yet. */
  appliedIds: list(int64),
}) {}

export class AuditFriendRequest extends message({
  /** 0 answers every application. */
  playerId: int64,
  agree: bool,
}) {}

export class FriendService extends service('FriendService', {
  send: {
    GetFriendRequest: [2049, {}, 'repeatable'],
    ApplyFriendRequest: [2052, { playerIds: list(int64) }],
    AuditFriendRequest: [2053, AuditFriendRequest],
    DeleteFriendRequest: [2054, { playerId: int64 }],
    OperaFriendBlackRequest: [2056, { playerId: int64, add: bool }],
    GetFriendRecommentRequest: [2057, {}, 'repeatable'],
    SearchFriendRequest: [2058, { text }, 'repeatable'],
    PraiseFriendRequest: [2059, { playerId: int64 }],
    GiveFriendRequest: [2060, { playerId: int64 }],
    PraiseGiveFriendRequest: [2061, {}],
    GetOnlineFriendRequest: [2062, {}],
  },
  on: {
    GetFriendMsg: [2049, GetFriendMsg],
    GetFriendApplyMsg: [2050, players],
    GetFriendBlackMsg: [2051, players],
    ApplyFriendResponse: [2052, {}],
    AuditFriendResponse: [2053, {}],
    DeleteFriendResponse: [2054, {}],
    OperaFriendBlackResponse: [2056, {}],
    GetFriendRecommentResponse: [2057, players],
    SearchFriendResponse: [2058, players],
    PraiseFriendMsg: [2059, {}],
    GiveFriendMsg: [2060, {}],
    PraiseGiveFriendResponse: [2061, {}],
    GetOnlineFriendResponse: [2062, {}],
    RefuseFriendApplyResponse: [2063, {}],
  },
}) {}

import type { ErrorCode } from '#enums';
import { bool, enumOf, int32, int64, message, milliseconds, service, text } from './wire';

/** The player's own record. It comes again whenever it has changed. */
export class PlayerInfo extends message({
  playerId: int64,
  name: text,
  level: int32,
  vipLevel: int32,
  useIcon: int32,
  useFrame: int32,
  /** 0 male, 1 female. */
  sex: int32,
  /** The game server that the player is on. */
  targetSid: int32,
  serverName: text,
  registTime: milliseconds,
  /** Days since the registration. */
  registDay: int32,
  /** When the game server opened. */
  openTime: milliseconds,
  serverTime: milliseconds,
  /** In hundredths of the currency unit, like the next one. */
  totalRecharge: int64,
  rechargeMax: int64,
  /** Days of continued login. */
  keepLoginNum: int32,
  /** Today's VIP score was taken. */
  vipScoreRec: bool,
  /** The reward for downloading all resources was taken. */
  downloadPrized: bool,
}) {}

const identity = {
  accountId: text,
  /** The channel's proof of the login. It never shows up in a log. */
  validateCode: text,
  serverId: int32,
  channel: text,
};

export class BeforeEnterGame extends message({
  lastLogon: milliseconds,
  serverStartup: milliseconds,
  /** This login created the player. */
  regist: bool,
}) {}

export class LoginService extends service('LoginService', {
  send: {
    LoginMsg: [257, identity],
    /** `heard` counts the packets that have come since the login, and `lastLogon` is what it was told. */
    ReConnectRequest: [260, { ...identity, heard: int32, lastLogon: milliseconds }],
    HeartBeatRequest: [263, {}],
    SaveGuideRequest: [277, {}],
    SaveGuideLoggerRequest: [282, {}],
    AccountCodeRequest: [284, {}],
  },
  on: {
    LoginResult: [257, { statusCode: enumOf<ErrorCode>() }],
    BeforeEnterGame: [258, BeforeEnterGame],
    EnterGame: [259, {}],
    ReConnectMsg: [260, {}],
    PlayerInfo: [261, PlayerInfo],
    TimeZone: [262, {}],
    HeartBeatResponse: [263, { serverTime: milliseconds }],
    AccountCodeResponse: [284, {}],
    ReConnectSuccessMsg: [289, {}],
    RegisterNoticeMsg: [304, {}],
  },
}) {}

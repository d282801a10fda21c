import type { EGuiGuFreelyGiftType } from '#enums';
import { ActGiftInfo } from './actGift';
import { ActInfo } from './actInfoV2';
import { ActTaskInfo } from './actTask';
import { ValueInfo } from './records';
import { bool, enumOf, int32, int64, list, message, service } from './wire';

export class LoginAwardInfo extends message({
  loginDay: int32,
  /** One entry a day: `v1` is its row, `v2` is the free part, `v3` the paid one, 1 to claim and 2 claimed. */
  status: list(ValueInfo),
  /** The paid part is open. */
  pass: bool,
}) {}

/** The passport. */
export class ActTreasureInfo extends message({
  /** 0 until the advanced one is bought. */
  bzBought: int32,
  bzlv: int32,
  currExp: int32,
  /** A level in `v1`, its normal reward in `v2` and the advanced one in `v3`: 0 locked, 1 to claim, 2 claimed. */
  bzAward: list(ValueInfo),
}) {}

export class ActChallengeInfo extends message({
  /** The last stage passed; 0 for none. */
  currId: int32,
}) {}

export class ActGgzhInfo extends message({ challenge: ActChallengeInfo }) {}

export class ActExclusiveGiftInfo extends message({
  /** The role chosen; 0 for none. */
  heroId: int32,
}) {}

export class WishBossInfo extends message({
  /** Today. */
  fightsLeft: int32,
  /** The damage of all fights in the run. */
  damage: int64,
}) {}

/** A week card. Its days are told as in `LoginAwardInfo`. */
export class ActWeekCardInfo extends message({ pass: bool, loginDay: int32, status: list(ValueInfo) }) {}

/** The dice board. */
export class ActAdventureInfo extends message({
  /** The grid that the piece stands on, 1 to 20; 0 before the first roll. */
  pos: int32,
  posEvent: int32,
  round: int32,
  starNum: int32,
  /** A star reward in `v1`; `v2` is 1 once it is claimed. */
  status: list(ValueInfo),
  /** The place of the chosen final award; -1 for none. */
  selectIdx: int32,
  /** A grid in `v1` and its level in `v2`. The others are at level 1. */
  gridLevels: list(ValueInfo),
  /** A lucky card must be drawn before the next roll. */
  isCardOwed: bool,
}) {}

const act = { actId: int32 };

/** Each kind of activity fills what it has. */
export class GetActDataResp extends message({
  ...act,
  activityBaseInfo: ActInfo,
  gift: list(ActGiftInfo),
  taskList: list(ActTaskInfo),
  loginAwardInfo: LoginAwardInfo,
  loginDay: int32,
  /** Days as in `LoginAwardInfo`, like the next one, whose `v1` is the reward's id. */
  loginAward: list(ValueInfo),
  loginDayReward: list(ValueInfo),
  loginAwardPass: bool,
  loginPass: bool,
  blAwardPass: bool,
  /** A good of the shop in `v1` and how many were exchanged in `v2`. */
  shopNum: list(ValueInfo),
  treasure: ActTreasureInfo,
  ggzh: ActGgzhInfo,
  exGiftInfo: ActExclusiveGiftInfo,
  wkcardInfo: ActWeekCardInfo,
  advInfo: ActAdventureInfo,
  /** 0 until the last reward of the day gifts is claimed. */
  superAward: int32,
  /** A row of the badge track in `v1`; `v2` and `v3` are 1 once its base and its high reward are claimed. */
  blAward: list(ValueInfo),
  wishBoss: WishBossInfo,
}) {}

export class BuyPassResp extends message({ ...act, type: enumOf<EGuiGuFreelyGiftType>(), pass: bool }) {}

const board = { ...act, advInfo: ActAdventureInfo };

export class RollDiceResp extends message({
  ...board,
  /** What the die shows. A card may double the steps, and the street's beginning cut them short. */
  face: int32,
  steps: int32,
  isBackwards: bool,
}) {}

export class RandomEventResp extends message({
  ...board,
  posEvent: int32,
  /** The card that was picked. */
  idx: int32,
}) {}

export class RollDiceReq extends message({
  ...act,
  /** 0 for an ordinary roll, else the face picked. */
  dice: int32,
}) {}

export class SelectStarAwardReq extends message({
  ...act,
  /** -1 for none. */
  index: int32,
}) {}

export class ActivityService extends service('ActivityService', {
  send: {
    GetActListReq: [25868, {}, 'repeatable'],
    GetActDataReq: [25869, act, 'repeatable'],
    GgzhTreasureAwardReq: [25870, act],
    GgzhChallengeReq: [25871, { ...act, id: int32, slots: list(int32) }],
    GetBadgeLoginAwardReq: [25872, { ...act, ids: list(int32) }],
    BadgeShopExchangeReq: [25873, { ...act, id: int32, num: int32 }],
    GetBaiLianBadgeAwardReq: [25874, { ...act, ids: list(int32) }],
    GetLoginAwardReq: [25877, { ...act, ids: list(int32) }],
    ExclusiveGiftSureReq: [25878, { ...act, roleId: int32 }],
    GetWeekCardAwardReq: [25879, act],
    RollDiceReq: [25880, RollDiceReq],
    GetAdventureStarAwardReq: [25881, { ...act, id: int32 }],
    SelectStarAwardReq: [25882, SelectStarAwardReq],
    RandomEventReq: [25883, { ...act, index: int32 }],
  },
  on: {
    GetActivitysMsg: [10241, {}],
    DeleteActivityMsg: [10242, {}],
    GetActivityProgressMsg: [10243, {}],
    GetActDataResp: [25869, GetActDataResp],
    GgzhTreasureResp: [25870, { ...act, treasure: ActTreasureInfo }],
    GgzhChallengeResp: [25871, { ...act, challenge: ActChallengeInfo }],
    GetBadgeLoginAwardResp: [25872, { ...act, info: LoginAwardInfo }],
    BadgeShopExchangeResp: [25873, { ...act, shopNum: list(ValueInfo) }],
    GetBaiLianBadgeAwardResp: [25874, { ...act, blAward: list(ValueInfo) }],
    BuyPassResp: [25875, BuyPassResp],
    GetLoginAwardResp: [25877, { ...act, info: LoginAwardInfo }],
    ExclusiveGiftSureResp: [25878, { ...act, exGiftInfo: ActExclusiveGiftInfo }],
    GetWeekCardAwardResp: [25879, { ...act, info: ActWeekCardInfo }],
    RollDiceResp: [25880, RollDiceResp],
    GetAdventureStarAwardResp: [25881, board],
    SelectStarAwardResp: [25882, board],
    RandomEventResp: [25883, RandomEventResp],
  },
}) {}

/*
 * Defines the messages for drawing cards, for wishes and blessings, and for the counters that
 * draws move. The records come first, larger messages nest them, and the service at the end gives
 * each message name its number and shape, outgoing under `send` and incoming under `on`. Classes
 * are evaluated from top to bottom as the module loads, so a record must stand above the message
 * that passes it to `list`, or loading throws. The enums are imported as types only, so `enumOf`
 * gets no enum values at runtime to check against.
 */
import type { ECampType, ERecruitAchievementKind, ERecruitOffer } from '#enums';
import { RewardItemInfo } from './records';
import { bool, enumOf, int32, list, message, service } from './wire';

export class RecruitInfo extends message({
  id: int32,
  /** Requests, not cards. */
  todayNum: int32,
  /** The card wished for in a wish-list activity. */
  selectId: int32,
}) {}

/**
 * One row a kind. Because boxes are completed in order, the current box alone tells which are
 * done, and no list of finished ones is carried.
 */
export class RecruitAchievementInfo extends message({
  kind: enumOf<ERecruitAchievementKind>(),
  /** The current box: those before it are complete. */
  achievementId: int32,
  progress: int32,
  total: int32,
}) {}

/**
 * For types 3 and 13 `type` alone is not a key: two rows of type 3 with different `poolType` are
 * different pools, and storing them by `type` would let one overwrite the other.
 */
export class RecruitFloorInfo extends message({
  type: int32,
  /** Tells the pools of types 3 and 13 apart. */
  poolType: int32,
  /** Draws since the last guaranteed result. */
  floorNum: int32,
  totalNum: int32,
}) {}

/**
 * Merge `infos` into the stored rows by `id` instead of replacing them: if rows 1 and 2 are held
 * and only 2 arrives, 1 stays as it was, and an empty list changes no row.
 */
export class GetRecruitMsg extends message({
  decompose: bool,
  simpleStatus: enumOf<ERecruitOffer>(),
  /** Rows that are missing have not changed. */
  infos: list(RecruitInfo),
  /** How often tickets were bought today. */
  exchangeNum: int32,
}) {}

export class RecruitCamp extends message({ camp: enumOf<ECampType>() }) {}

export class RecruitRoleRequest extends message({
  recruitId: int32,
  /** 0 for the summon hall. */
  actId: int32,
}) {}

/**
 * Count the cards by `items`, not by requests: a reply with ten entries is still one request for
 * `todayNum`. The reply has `rid` but no `actId`, so it does not itself say whether the draw was
 * made in the summon hall.
 */
export class RecruitRoleResponse extends message({
  rid: int32,
  /** One entry a card, in order. */
  items: list(RewardItemInfo),
  /** What the player got for cards that were decomposed at once. */
  decomposes: list(RewardItemInfo),
  blessingValue: int32,
  extraItems: list(RewardItemInfo),
}) {}

export class GetRecruitAchievementMsg extends message({
  /** Kinds that are missing have not changed. */
  info: list(RecruitAchievementInfo),
}) {}

/**
 * Shared by the replies 1812, 1813 and 1814 and by message 1815, so a change to a field here
 * reaches all four. Positions carry meaning, so zeros must not be filtered out: `wishRoleIds` of
 * [12, 0, 15] leaves the second slot empty, and `blessingRoleId` of [0, 15] means no normal role
 * and 15 as the senior one.
 */
export class GetRecruitWishBlessingMsg extends message({
  /** By slot; 0 for an empty one. */
  wishRoleIds: list(int32),
  realizeWishRoleIds: list(int32),
  /** The normal tier, then the senior one; 0 for none. */
  blessingRoleId: list(int32),
  blessingRoleNum: int32,
  blessingSeniorRoleNum: int32,
  blessingValue: int32,
}) {}

export class GetRecruitFloorNumMsg extends message({
  /** Pools that are missing have not changed. */
  infos: list(RecruitFloorInfo),
}) {}

/**
 * A request and its reply share a number, as 1794 does with two different shapes, so a number
 * identifies a shape only together with its direction. Not every request has a reply entry: 1796,
 * 1811 and 1826 stand only under `send`.
 */
export class RecruitService extends service('RecruitService', {
  send: {
    RecruitRoleRequest: [1794, RecruitRoleRequest],
    ChangeRecruitWishRequest: [1796, {}],
    UnlockRecruitCampRequest: [1797, {}],
    GetRecruitCampRequest: [1798, {}, 'repeatable'],
    ChangeRecruitCampRequest: [1799, RecruitCamp],
    RecruitAchievemntRequest: [1801, { id: int32 }],
    UseCampCardRequest: [1802, {}],
    BuyRecruitHalfRequest: [1803, {}],
    SettingDecomposeRequest: [1804, { decompose: bool }],
    RecruitSelectRequest: [1805, {}],
    LimitTimeRecruitRequest: [1807, {}],
    ChangeLimitTimeRecruitRoleRequest: [1808, {}],
    ReceiveLimitTimeRecruitDailyRequest: [1809, {}],
    ReceiveLimitTimeRecruitNumRequest: [1810, {}],
    LimitTimeRecruitFirstRequest: [1811, {}],
    ChangeRecruitWithListRequest: [1812, { roleIds: list(int32) }],
    ChangeRecruitBlessingRequest: [1813, { tier: int32, roleId: int32 }],
    ReceiveRecruitBlessingRequest: [1814, { roleId: int32 }],
    NewLimitTimeRecruitRequest: [1820, {}],
    NewChangeLimitTimeRecruitRoleRequest: [1821, {}],
    NewReceiveLimitTimeRecruitDailyRequest: [1822, {}],
    NewReceiveLimitTimeRecruitNumRequest: [1823, {}],
    NewLimitTimeRecruitFirstRequest: [1826, {}],
    ExchangeRecruitItemRequest: [1827, { recruitId: int32 }],
    RecruitWishActSelectReq: [1828, { cardId: int32 }],
  },
  on: {
    GetRecruitMsg: [1793, GetRecruitMsg],
    RecruitRoleResponse: [1794, RecruitRoleResponse],
    GetRecruitWishMsg: [1795, {}],
    UnlockRecruitCampResponse: [1797, RecruitCamp],
    GetRecruitCampMsg: [1798, RecruitCamp],
    ChangeRecruitCampResponse: [1799, RecruitCamp],
    GetRecruitAchievementMsg: [1800, GetRecruitAchievementMsg],
    RecruitAchievemntResponse: [1801, {}],
    UseCampCardResponse: [1802, {}],
    BuyRecruitHalfResponse: [1803, { simpleStatus: enumOf<ERecruitOffer>() }],
    SettingDecomposeResponse: [1804, { decompose: bool }],
    RecruitSelectResponse: [1805, {}],
    GetLimitTimeRecruitMsg: [1806, {}],
    LimitTimeRecruitResponse: [1807, {}],
    ChangeLimitTimeRecruitRoleResponse: [1808, {}],
    ReceiveLimitTimeRecruitDailyResponse: [1809, {}],
    ReceiveLimitTimeRecruitNumResponse: [1810, {}],
    ChangeRecruitWithListResponse: [1812, GetRecruitWishBlessingMsg],
    ChangeRecruitBlessingResponse: [1813, GetRecruitWishBlessingMsg],
    ReceiveRecruitBlessingResponse: [1814, GetRecruitWishBlessingMsg],
    GetRecruitWishBlessingMsg: [1815, GetRecruitWishBlessingMsg],
    GetRecruitFloorNumMsg: [1816, GetRecruitFloorNumMsg],
    GetLimitRecruitGiftMsg: [1817, {}],
    UpdateLimitRecruitGiftMsg: [1818, {}],
    NewGetLimitTimeRecruitMsg: [1819, {}],
    NewLimitTimeRecruitResponse: [1820, {}],
    NewChangeLimitTimeRecruitRoleResponse: [1821, {}],
    NewReceiveLimitTimeRecruitDailyResponse: [1822, {}],
    NewReceiveLimitTimeRecruitNumResponse: [1823, {}],
    NewGetLimitRecruitGiftMsg: [1824, {}],
    NewUpdateLimitRecruitGiftMsg: [1825, {}],
    ExchangeRecruitItemResponse: [1827, { exchangeNum: int32 }],
    RecruitWishActSelectRes: [1828, { cardId: int32 }],
  },
}) {}

export enum EActivityType {
  NONE = 0,
  GUI_GU_FREELY = 1,
  SMELT_MEDAL = 2,
  WISH_LIST = 3,
  ARMOR_BOOK = 4,
  WITCH_ADVENTURE = 5,
  PRAY_HOUSE = 6,
  OPENING_CEREMONY = 999,
}

// biome-ignore format: a long family reads better in rows
export enum EGuiGuFreelyGiftType {
  NONE = 0, HIGH_PASSPORT = 1, LIMIT_GIFT = 2, SKIN_GIFT = 3, DISCOUNT_GIDT = 4,
  TYPE5 = 5, BADGE_LOGIN_PASS = TYPE5,
  TYPE6 = 6, BADGE_TRACK_PASS = TYPE6,
  TYPE7 = 7, BADGE_GIFT = TYPE7,
  TYPE8 = 8, DAILY_GIFT = TYPE8,
  TYPE9 = 9, ALL_DAYS_GIFT = TYPE9,
  TYPE10 = 10, WISH_GIFT = TYPE10,
  TYPE11 = 11, WISH_ROLE_GIFT = TYPE11,
  TYPE12 = 12, WEEK_CARD = TYPE12,
  TYPE13 = 13, WISH_LOGIN_PASS = TYPE13,
  TYPE14 = 14, ARMOR_BOOK_GIFT = TYPE14,
  TYPE15 = 15,
  TYPE16 = 16, ARMOR_BOOK_EXP = TYPE16,
  TYPE17 = 17, PRAY_HOUSE_WEEK_CARD = TYPE17,
  TYPE18 = 18, PRAY_HOUSE_GIFT = TYPE18,
  TYPE19 = 19, STREET_LOGIN_PASS = TYPE19,
  TYPE20 = 20, STREET_DICE = TYPE20,
  TYPE21 = 21, STREET_GIFT = TYPE21,
}

/** The state of a reward, free or paid, for a login day or a level of a passport. */
export enum EActRewardState {
  LOCKED = 0,
  CLAIMABLE = 1,
  CLAIMED = 2,
}

export enum EGuiGuFreelyDiffcultyType {
  NONE = 0,
}

/** Task lists of an activity; each kind of activity numbers its own. */
export enum EGuiGuFreelyTaskType {
  DAILY_TASK = 1,
  CHALLENGE_TASK = 2,
  RECRIUT_TASK = 3,
}

export enum EArmorBookTaskType {
  ADVANCE_TASK = 1,
  DAILY_TASK = 2,
  CHALLENGE_TASK = 3,
}

export enum EBadgeActivityTaskType {
  BADGE_TASK = 1,
  SMELT_MEDAL = 2,
}

// biome-ignore format: a second name stands beside its number
export enum EHuaDengStreetTaskType {
  TYPE1 = 1, STREET_TASK = TYPE1,
}

export enum EActHuaDengStreetGridType {
  NONE = 0,
  RANDOM = 1,
  STAR = 2,
  TURN_ROUND = 3,
  AWARD = 4,
}

export enum EActHuaDengStreetRandomEventType {
  NONE = 0,
  DARK_CLOUD = 1,
  DOUBLE_POINT = 2,
  DOUBLE_STAR = 3,
  POWER_BOX = 4,
}

export enum EFateTravelType {
  NONE = 0,
  /** Free. */
  NORMAL = 1,
  /** Paid: only for those who have bought the pass. */
  ADVANCE = 2,
}

/** Shops by their ids. */
export enum EShopType {
  NONE = 0,
  QI_YUN = 1,
  LING_SHI = 2,
  ZONG_MEN = 3,
  XUAN_YUAN = 4,
  BAI_YIN = 5,
  HUANG_JIN = 6,
  ZUAN_SHI = 7,
  WANG_ZHE = 8,
  ZHI_ZUN = 9,
  CAMP = 10,
  GUILD = 11,
  ZHENG_BA_SAI = 12,
  ZHU_WEI = 13,
  GM_VIP_0 = 14,
  GM_VIP_1 = 15,
  GM_VIP_2 = 16,
  GM_VIP_3 = 17,
  GM_VIP_4 = 18,
  GM_VIP_5 = 19,
}

export enum EShopBuyType {
  RES_NUM = 0,
  SHOP_GOODS_NUM = 1,
}

/** The way of paying that a build uses. */
export enum ERechargePriceType {
  NONE = 0,
  OVERSEAS = 1,
}

/** What a purchase buys. */
// biome-ignore format: a long family reads better in rows
export enum EOtherRechargeType {
  /** A pack of the recharge list. It is bought with a request of its own, which names no kind. */
  TYPE0 = 0, PACK = TYPE0,
  TYPE1 = 1, GROW_FUND_AI = TYPE1,
  TYPE2 = 2, GATE_PASS = TYPE2,
  TYPE3 = 3, MONTH_FUND = TYPE3,
  TYPE4 = 4, LIMIT_GIFT = TYPE4,
  TYPE5 = 5,
  TYPE6 = 6, STORE_GIFT = TYPE6,
  TYPE7 = 7, TYPE8 = 8, TYPE9 = 9, TYPE10 = 10, TYPE11 = 11, TYPE12 = 12, TYPE13 = 13, TYPE14 = 14, TYPE15 = 15,
  TYPE16 = 16, TYPE17 = 17, TYPE18 = 18, TYPE19 = 19, TYPE20 = 20, TYPE21 = 21, TYPE22 = 22, TYPE23 = 23, TYPE24 = 24,
  TYPE25 = 25, CARD = TYPE25,
  TYPE26 = 26, FATE_TRAVEL = TYPE26,
  TYPE27 = 27, SEVEN_DAY = TYPE27,
  TYPE28 = 28, FIRST_RECHARGE = TYPE28,
  TYPE29 = 29, DAILY_GIFT = TYPE29,
  TYPE30 = 30, RECOMMEND_GIFT = TYPE30,
  TYPE31 = 31, ACTIVITY_GIFT = TYPE31,
  TYPE32 = 32, TYPE33 = 33,
  TYPE34 = 34, GROW_FUND = TYPE34,
  TYPE35 = 35, QUICK_EXPLORE = TYPE35,
  TYPE36 = 36, GM_VIP = TYPE36,
  TYPE127 = 127,
}

// biome-ignore format: a second name stands beside its number
export enum EWeekMonthGiftType {
  None = 0,
  Week = 1,
  Month = 2,
  Rookie = 3,
  Day = 4,
  VIP = 5,
  ENDLESS_DAILY = 6,
  ENDLESS_TOTAL = 7,
  TYPE8 = 8, Once = TYPE8,
}

export enum ERookiePrizeType {
  NORMAL = 0,
  EQUIP = 1,
}

export enum EGatePassType {
  NONE = 0,
  HEDAO = 1,
  EXPERIENCE = 2,
}

// biome-ignore format: a second name stands beside its number
export enum EGatePassKind {
  KIND1 = 1, FREE = KIND1,
  KIND2 = 2, ADVANCED = KIND2,
}

export enum EGrowFundType {
  NONE = 0,
  GROW = 1,
  GROW2 = 2,
  ROLE = 3,
  INVEST = 4,
}

export enum EGrowFundStageType {
  NONE = 0,
}

export enum EMonthFundType {
  NONE = 0,
  WORTH = 1,
  LUXURY = 2,
}

export enum EPayGiftType {
  FIRST = 1,
  /** Counts all purchases together. */
  TOTAL = 2,
}

/** Where a gift pack is offered. */
export enum ERecommendGiftType {
  NONE = 0,
  RECURIT = 1,
  SKY_BOOK = 2,
  CAMP_RECURIT = 3,
  EQUIP_UPGRADE = 4,
  EQUIP_WASH = 5,
}

/** What a gift switch turns on and off. */
// biome-ignore format: a long family reads better in rows
export enum EGiftOpenControlSystemType {
  NONE = 0,
  TYPE1 = 1, FIRST_RECHARGE = TYPE1,
  TYPE2 = 2, FIRST_GIFT_ONE = TYPE2,
  TYPE3 = 3, FIRST_GIFT_TWO = TYPE3,
  TYPE4 = 4, FIRST_GIFT_THREE = TYPE4,
  TYPE5 = 5, FIRST_GIFT_FOUR = TYPE5,
  TYPE6 = 6, STORE = TYPE6,
  TYPE7 = 7, STORE_DAY = TYPE7,
  /** The gifts that are sold once, too. */
  TYPE8 = 8, STORE_WEEK = TYPE8,
  TYPE9 = 9, STORE_MONTH = TYPE9,
  TYPE10 = 10, STORE_VIP = TYPE10,
  TYPE11 = 11, STORE_ROOKIE = TYPE11,
  TYPE12 = 12, WELFARE = TYPE12,
  TYPE13 = 13, LIFETIME_CARD = TYPE13,
  TYPE14 = 14, MONTH_CARDS = TYPE14,
  TYPE15 = 15, EXPERIENCE_PASS = TYPE15,
  TYPE16 = 16, HEDAO_PASS = TYPE16,
  TYPE17 = 17,
  TYPE18 = 18, GROW_FUND = TYPE18,
  TYPE19 = 19, ROLE_FUND = TYPE19,
  TYPE20 = 20, WORTH_FUND = TYPE20,
  TYPE21 = 21, LUXURY_FUND = TYPE21,
  TYPE22 = 22, YC_GIFTS = TYPE22,
  TYPE23 = 23, DAILY_GIFTS = TYPE23,
  TYPE24 = 24, INTEGRAL_GIFTS = TYPE24,
  TYPE25 = 25, FORTUNE_RAFFLE = TYPE25,
  TYPE26 = 26, ENDLESS_TOWER_GIFT = TYPE26,
  TYPE27 = 27, FATE_TRAVEL = TYPE27,
  TYPE28 = 28, RECRUIT_GIFT = TYPE28,
  TYPE29 = 29, CAMP_RECRUIT_GIFT = TYPE29,
  TYPE30 = 30,
  TYPE31 = 31, EQUIP_UPGRADE_GIFT = TYPE31,
  TYPE32 = 32, EQUIP_WASH_GIFT = TYPE32,
  TYPE33 = 33, SKY_BOOK_GIFT = TYPE33,
}

// biome-ignore format: a second name stands beside its number
export enum EGiftOpenControlType {
  TYPE1 = 1, NORMAL = TYPE1,
  /** The build with `isAI`. */
  TYPE2 = 2, AI = TYPE2,
}

/** Privileges of VIP levels, cards, titles and medals. Shares are in 1/10000, times in seconds. */
// biome-ignore format: a long family reads better in rows
export enum EnumVipBenefitCode {
  NONE = 0,
  Type1001 = 1001, IDLE_TIME = Type1001,
  Type1002 = 1002, FREE_FAST_IDLES = Type1002,
  Type1003 = 1003, PAID_FAST_IDLES = Type1003,
  Type1007 = 1007, Type1008 = 1008,
  Type1009 = 1009, IDLE_GAINS = Type1009,
  Type1202 = 1202, ARENA_TICKETS = Type1202,
  Type1301 = 1301, Type1304 = 1304, Type1305 = 1305, Type1306 = 1306, Type1307 = 1307, Type1401 = 1401, Type1402 = 1402,
  Type1601 = 1601, Type1802 = 1802, Type1901 = 1901, Type1902 = 1902, Type1903 = 1903, Type2001 = 2001, Type2101 = 2101,
  Type2102 = 2102, Type2301 = 2301, Type2302 = 2302, Type2401 = 2401, Type2501 = 2501, Type2901 = 2901, Type2902 = 2902,
  Type2903 = 2903, Type3001 = 3001,
  Type3006 = 3006, SMART_RISE = Type3006,
  Type3101 = 3101, Type3201 = 3201, Type3202 = 3202, Type3203 = 3203, Type3204 = 3204, Type3205 = 3205, Type3206 = 3206,
  Type3301 = 3301, Type3302 = 3302,
  Type3303 = 3303, GOLD_HAND_USES = Type3303,
  Type3304 = 3304, GOLD_HAND_COINS = Type3304,
  Type3305 = 3305, CLIMB_SWEEPS = Type3305,
  Type3306 = 3306, Type3307 = 3307, Type3308 = 3308, Type3309 = 3309, Type3310 = 3310, Type3311 = 3311, Type3312 = 3312,
  /** Further uses, of which one is free. */
  Type3313 = 3313, GOLD_HAND_MEDAL_USES = Type3313,
  Type3314 = 3314, Type3315 = 3315, Type3316 = 3316,
  Type4001 = 4001, SKIP_ENDLESS_TOWER = Type4001,
  Type4002 = 4002,
  Type4003 = 4003, AUTO_FIGHT = Type4003,
  Type4004 = 4004, ONE_KEY_RISE = Type4004,
}

export enum EContractRuleType {
  NONE = 0,
  CONTRACT = 1,
  TOP_RANK = 2,
}

export enum EValueType {
  NONE = 0,
}

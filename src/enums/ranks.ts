// biome-ignore format: a long family reads better in rows
export enum ERankType {
  NONE = 0, TYPE6 = 6, TYPE101 = 101,
  TYPE102 = 102, POWER = TYPE102,
  TYPE103 = 103, TYPE104 = 104, TYPE105 = 105, TYPE106 = 106,
  TYPE107 = 107, FAIRY_ROLES = TYPE107,
  TYPE108 = 108, EMPEROR_ROLES = TYPE108,
  TYPE109 = 109, WARRIOR_ROLES = TYPE109,
  TYPE110 = 110, ZEN_ROLES = TYPE110,
  TYPE111 = 111, TAOISM_ROLES = TYPE111,
  TYPE112 = 112, CONFUCIANIST_ROLES = TYPE112,
  TYPE113 = 113, ROLES = TYPE113,
  TYPE201 = 201, CAMPAIGN = TYPE201,
  TYPE202 = 202, CLIMB = TYPE202,
  TYPE203 = 203, ARENA = TYPE203,
  TYPE204 = 204, TYPE205 = 205, TYPE206 = 206, TYPE207 = 207, TYPE208 = 208,
  TYPE209 = 209, GOD_FIGHT = TYPE209,
  TYPE210 = 210, TYPE211 = 211, TYPE212 = 212, TYPE221 = 221, TYPE230 = 230,
  TYPE_231 = 231, CLIMB_WARRIOR = TYPE_231,
  TYPE_232 = 232, CLIMB_ZEN = TYPE_232,
  TYPE_233 = 233, CLIMB_TAOISM = TYPE_233,
  TYPE_234 = 234, CLIMB_CONFUCIANIST = TYPE_234,
  TYPE_235 = 235, LEGEND_ARENA = TYPE_235,
  TYPE_236 = 236, TRILIFE = TYPE_236,
  TYPE_237 = 237, RETURN_RUINS = TYPE_237,
  TYPE_239 = 239, HONOR_HOUSE = TYPE_239,
  TYPE_242 = 242, WISH_BOSS = TYPE_242,
  TYPE_244 = 244, RECLAIM = TYPE_244,
  TYPE_245 = 245, GUI_GU_RECRUITS = TYPE_245,
  TYPE10001 = 10001, TYPE10002 = 10002, TYPE10003 = 10003, TYPE10004 = 10004, TYPE10005 = 10005,
  TYPE10011 = 10011, MEDAL_POINTS = TYPE10011,
  TYPE10012 = 10012, MEDAL_BOSS = TYPE10012,
  TYPE10013 = 10013, MEDAL_STAGES = TYPE10013,
  TYPE10014 = 10014, MEDAL_ROLES = TYPE10014,
  TYPE10015 = 10015, MEDAL_HELP = TYPE10015,
  TYPE10101 = 10101, TYPE10102 = 10102, TYPE10201 = 10201, TYPE10202 = 10202, TYPE10301 = 10301, TYPE10302 = 10302,
  TYPE20001 = 20001, TYPE20002 = 20002,
  TYPE30001 = 30001, ENDLESS_TOWER = TYPE30001,
  TYPE30002 = 30002, LEAGUE_WAR = TYPE30002,
  TYPE30003 = 30003, LEAGUE_WAR_PLAYERS = TYPE30003,
  /** Kept by the local server alone: its places come with the season's data. */
  DEMON_BOSS = 21249,
}

/** The state of the reward for a goal. Without a state, the goal has not been reached. */
export enum ERankRewardStatus {
  CLAIMABLE = 0,
  CLAIMED = 1,
}

/** How a place has moved since before its holder's last score. */
export enum ERankChange {
  NONE = 0,
  UP = 1,
  DOWN = 2,
}

/** Tasks of the rank hall: the one of a grade, a place in a list, and the chest for all of them. */
export enum ETopRankTaskType {
  GRADE = 1,
  PLACE = 2,
  CHEST = 3,
}

// biome-ignore format: a long family reads better in rows
export enum EArenaGradeType {
  NONE = 0, TYPE_1 = 1, TYPE_2 = 2, TYPE_3 = 3, TYPE_4 = 4, TYPE_5 = 5, TYPE_6 = 6, TYPE_7 = 7, TYPE_8 = 8,
  TYPE_9 = 9, TYPE_10 = 10, TYPE_11 = 11, TYPE_12 = 12, TYPE_13 = 13, TYPE_14 = 14, TYPE_15 = 15, TYPE_16 = 16,
  TYPE_17 = 17, TYPE_18 = 18, TYPE_19 = 19, TYPE_20 = 20, TYPE_21 = 21, TYPE_22 = 22,
}

/** Tiers of the sword-peak grades. */
export enum EArenaQualityType {
  NONE = 0,
  BRONZE = 1,
  SILVER = 2,
  GOLD = 3,
  DIAMOND = 4,
  KING = 5,
  SUPERIOR = 6,
}

export enum ELegendArenaGradeType {
  NONE = 0,
  BRONZE = 1,
  SILVER = 2,
  GOLD = 3,
  DIAMOND = 4,
  KING = 5,
  SUPERIOR = 6,
}

/** Modes of the fight centre. */
export enum EFightActivityType {
  NONE = 0,
  LunJianFeng = 1,
  ChuanQiLunJianFeng = 2,
  WanXianZhengDao = 3,
  HONOR_HOUSE = 239,
  ETERNAL_PINNACLE = 240,
}

export enum ETrilifeSeasonType {
  FIRST = 0,
  LATER = 1,
}

/** How another player's card lays out the roles. */
export enum EViewOthersType {
  DEFAULT = 0,
  GodFight = 1,
}

/** Ranks of guild members; a lower number is the higher rank. */
export enum ECompetence {
  LEADER = 1,
  MINLEADER = 2,
  ELDER = 3,
  BOY = 4,
}

/** What can be done to a guild or a member, and what is pending. */
export enum EGuideOperateType {
  NONE = 0,
  DEMISE = 1,
  DISSOLVEING = 2,
  IMPEACH = 3,
  ELDER = 4,
  BOY = 5,
  DISMISS = 6,
  APPLICATION = 7,
  CONDITION = 8,
  DISSOLVE = 9,
  CANCELDISSOLVE = 10,
  QUIT = 11,
  MINLEADER = 12,
}

export enum EFactionActivityType {
  NONE = 0,
  FACTION = 1,
  PRESONAL = 2,
}

// biome-ignore format: a second name stands beside its number
export enum EGuildWishType {
  NONE = 0,
  TYPE1 = 1, PROTECTION = TYPE1,
  TYPE2 = 2, BLESSING = TYPE2,
}

export enum EKunLunStageType {
  KUNLUN_BOSS_STAGE_CLOSE = 0,
  KUNLUN_BOSS_STAGE_OPEN = 1,
  KUNLUN_BOSS_STAGE_REWARD = 2,
}

export enum ELeagueHegeStageRankType {
  NONE = 0,
  LEAGUE = 1,
  PLAYER = 2,
}

export enum ELeagueHegeGameRankType {
  NONE = 0,
  WEEK = 1,
  MONTH = 2,
}

/** What an army of the league war does. */
export enum LeagueHegemonyStageStatusType {
  /** On the map without a line-up. */
  WATCH = 1,
  GARRISONING = 2,
  MOVING = 3,
  /** Beaten, waiting for its return. */
  REBIRTH_ING = 4,
  /** An enemy is on its way here. */
  ATTRACT_COMING = 5,
  BATTLE = 6,
}

/** The mode of a match of the league war. */
export enum EBattleModel {
  /** Main buildings cannot be attacked yet. */
  SAFE = 1,
  FIGHT = 2,
}

/** What the button of the war's move controls does. */
export enum ESlgSpeedBtnState {
  BEGINMOVEARMY = 1,
  QUICKMOVEARMY = 2,
  ATTACK_DEFENCE = 3,
}

/** Whether the own guild has registered for the league war's match. */
export enum HEGEMONY_STATUS {
  NOT_BEGIN = 0,
  HAD_REGISTER = 1,
}

/** The phase of the league war's season. */
export enum HEGEMONY_STATUS2 {
  /** Nothing is known yet. */
  NONE = 0,
  NOT_BEGIN = 1,
  REGISTERING = 2,
  WAITING_OPEN = 3,
  OPENING = 4,
  END = 5,
}

/** Kinds of task lists. */
export enum TaskEnum {
  TEMP = 1,
  SEVEN = 2,
  DAILY = 3,
  WEEK = 4,
  ACHIEVE = 5,
  AREAN = 6,
  XUANYUAN = 7,
  GUILD_ACTIVE_DAILY = 8,
  GUILD_ACTIVE_BADGE = 9,
  LEGEND_ARENA = 10,
  EXPERIENCE = 11,
  EQUIP_BOSS = 12,
  FATE = 13,
  SEVEN_CHALLENGE = 14,
  MONTH = 15,
  LIMIT_GIFT = 16,
  ACT = 17,
  ACTIVITY = 18,
  LIMIT_TASK = 19,
  OPENING_CEREMONY = 20,
  TOP_RANK_TASK = 21,
  LEAGUE_ACTIVE_DAILY = 22,
}

/** Challenge k runs on the days 7 × (k - 1) + 1 to 7 × k. */
export enum ESevenDayType {
  NONE = 0,
  PEOPLE = 1,
  FAIRY = 2,
  DEVIL = 3,
}

// biome-ignore format: a second name stands beside its number
export enum ELimitTaskOpenType {
  NONE = 0,
  TYPE3 = 3, FORTUNE_RAFFLE = TYPE3,
}

export enum ENoviceSignType {
  NONE = 0,
  SEVEN_DAY = 1,
  HUNDRED_DRAW = 2,
}

/** State of a task or reward. */
export enum WealType {
  NOT_OPEN = 0,
  UNFINISHED = 1,
  /** To be claimed. */
  FINISHED = 2,
  /** Claimed. */
  HAS_ACQUIRE = 3,
}

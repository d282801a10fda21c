export enum EHomeBuildID {
  MAIN = 0,
  PANTAO = 1,
  PUTI = 2,
  WUTONG = 3,
  ZHAOCAI = 4,
}

export enum EHomeSkillType {
  NONE = 0,
  /** Head of a family of skills. */
  MAIN_SKILL = 1,
}

export enum EHomeRaffleType {
  NONE = 0,
  LEVEL_UP = 1,
  PLUNDER = 2,
  HIGH_PLUNDER = 3,
}

export enum EHomeRafflePlunderType {
  NONE = 0,
  NORMAL_PLUNDER = 1,
  HIGN_PLUNDER = 2,
}

export enum EHomeGodResonanceType {
  NONE = 0,
  BASE_HP = 1,
  BASE_ATTACK = 2,
  HIGH_HP = 3,
  HIGH_ATTACK = 4,
  CAMP_RESTRAIN = 5,
  EMPTY_GRID = 6,
  ROLE_SKILL = 7,
  SIXI_BORN = 8,
  XI_HUANG_BORN = 9,
}

export enum EHomeSecretPointType {
  NONE = 0,
  BORN = 1,
  EMPTY = 2,
  GENERAL_EXPLORE = 3,
  RELIC = 4,
  CAVERN = 5,
  WZ_EXPLORE = 6,
  DT_EXPLORE = 7,
  RU_EXPLORE = 8,
  CHAN_EXPLORE = 9,
  XIAN_HUANG_EXPLORE = 10,
}

export enum HomeAchevementType {
  NONE = 0,
  BUILDPROGRESS = 1,
  LOTTERY = 2,
}

/** What the player does on the map of the secret place. */
export enum SecretPlaceOperateType {
  MOVE = 1,
  /** Sends a role. */
  DISPATCH = 2,
  /** Takes a treasure. */
  REWARD = 3,
}

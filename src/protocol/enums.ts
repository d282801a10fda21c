/** State of a task or reward. */
export enum WealType {
  NOT_OPEN = 0,
  UNFINISHED = 1,
  /** To be claimed. */
  FINISHED = 2,
  /** Claimed. */
  HAS_ACQUIRE = 3,
}

/** What the player does on the map of the secret place. */
export enum SecretPlaceOperateType {
  MOVE = 1,
  /** Sends a role. */
  DISPATCH = 2,
  /** Takes a treasure. */
  REWARD = 3,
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

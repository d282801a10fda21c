/** What a system notice tells; each has its own form of `param`. */
export enum ESystemNoticeType {
  NONE = 0,
  /** A role's id and the `ERecruitType`, joined by "_". */
  RECRUIT = 1,
  /** The sword peak has a new first. */
  JIAN_FENG = 2,
  /** A stage's id. */
  LI_LIAN = 3,
  /** A layer of the mountain. */
  BU_ZHOU_SHANG = 4,
  /** An `ENoticeTopRankType` and an `ENoticeTopRankFeat`, joined by "_". */
  TOP_RANK = 5,
  /** The `ERankType` whose first the player was at nine. */
  TOP_RANK_RESULT = 6,
  /** An `ENoticeRechargeType` and a number, joined by "_". */
  RECHARGE = 7,
}

export enum ENoticeTopRankType {
  NONE = 0,
  POWER = 1,
  LI_LIAN = 2,
  BU_ZHOU_SHANG = 3,
  ROLE = 4,
  GUI_XU_ZHI_DI = 5,
  KAI_TUO_HONG_HUANG = 6,
  ENDLESS_TOWER = 7,
}

export enum ENoticeTopRankFeat {
  TOOK_LEAD = 1,
  FIRST_AT_GOAL = 2,
}

export enum ENoticeRechargeType {
  NONE = 0,
  FIRST_CHARGE = 1,
  MONTH_CARD = 2,
}

export enum ERecruitType {
  NONE = 0,
  /** With tickets, from all roles. */
  TYPE1 = 1,
  /** With friendship points. */
  TYPE2 = 2,
  /** Draws from one camp. */
  TYPE3 = 3,
  TYPE4 = 4,
  TYPE5 = 5,
  TYPE6 = 6,
  TYPE7 = 7,
  /** The journey through the Ghost Valley. */
  TYPE8 = 8,
  /** Exchange for a role of a chosen camp. */
  TYPE9 = 9,
  TYPE10 = 10,
  TYPE11 = 11,
  /** The wish-list activity. */
  TYPE12 = 12,
  /** The pray house. */
  TYPE13 = 13,
}

export enum ERecruitPoolType {
  NODE = 0,
}

export enum ERecruitMinType {
  NODE = 0,
}

export enum ERecruitAchievementKind {
  NONE = 0,
  KIND1 = 1,
}

export enum ERecruitAchievementType {
  NONE = 0,
  TYPE1 = 1,
  TYPE2 = 2,
}

/** Ten tickets: first as a gift, then once at half their price. */
export enum ERecruitOffer {
  FREE = 0,
  HALF = 1,
  NOT = 2,
}

export enum ERecruitRedPointType {
  /** The normal summon. */
  TYPE1 = 1,
  /** The camp summon. */
  TYPE2 = 2,
  /** The box for many draws. */
  TYPE3 = 3,
  /** The friendship summon. */
  TYPE4 = 4,
  /** The endless tower's recruitment. */
  TYPE5 = 5,
}

/** Single draws (4, 10) and the friendship button (6) never ask for attention. */
export enum ERecruitRedPointId {
  /** A blessing role can be chosen, or received. */
  ID1 = 1,
  ID2 = 2,
  /** The free tickets. */
  ID3 = 3,
  ID4 = 4,
  /** A normal ten draw. */
  ID5 = 5,
  ID6 = 6,
  /** The three wish slots. */
  ID7 = 7,
  ID8 = 8,
  ID9 = 9,
  ID10 = 10,
  /** A ten draw from the camp. */
  ID11 = 11,
}

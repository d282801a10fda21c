export enum ERecruitType {
  NONE = 0,
  TYPE1 = 1,
  TYPE2 = 2,
  /** Draws from one camp. */
  TYPE3 = 3,
  TYPE4 = 4,
  TYPE5 = 5,
  TYPE6 = 6,
  TYPE7 = 7,
  TYPE8 = 8,
  /** Exchange for a role of a chosen camp. */
  TYPE9 = 9,
  TYPE10 = 10,
  TYPE11 = 11,
  TYPE12 = 12,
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

// biome-ignore format: a second name stands beside its number
export enum ERecruitType {
  NONE = 0,
  /** With tickets, from all roles. */
  TYPE1 = 1, NORMAL = TYPE1,
  /** With friendship points. */
  TYPE2 = 2, FRIENDSHIP = TYPE2,
  /** Draws from one camp. */
  TYPE3 = 3, CAMP = TYPE3,
  TYPE4 = 4,
  TYPE5 = 5,
  TYPE6 = 6,
  TYPE7 = 7,
  TYPE8 = 8, GUI_GU_FREELY = TYPE8,
  /** Exchange for a role of a chosen camp. */
  TYPE9 = 9, CAMP_EXCHANGE = TYPE9,
  /** Opened by a level of the endless tower, and by the batches taken there. */
  TYPE10 = 10, TOWER_LEVEL = TYPE10,
  TYPE11 = 11, TOWER_BATCH = TYPE11,
  TYPE12 = 12, WISH_LIST = TYPE12,
  TYPE13 = 13, PRAY_HOUSE = TYPE13,
}

export enum ERecruitPoolType {
  NODE = 0,
}

export enum ERecruitMinType {
  NODE = 0,
}

// biome-ignore format: a second name stands beside its number
export enum ERecruitAchievementKind {
  NONE = 0,
  KIND1 = 1, DRAWS = KIND1,
}

// biome-ignore format: a second name stands beside its number
export enum ERecruitAchievementType {
  NONE = 0,
  TYPE1 = 1, BEGINNER = TYPE1,
  TYPE2 = 2, LASTING = TYPE2,
}

/** Ten tickets: first as a gift, then once at half their price. */
export enum ERecruitOffer {
  FREE = 0,
  HALF = 1,
  NOT = 2,
}

// biome-ignore format: a second name stands beside its number
export enum ERecruitRedPointType {
  TYPE1 = 1, NORMAL = TYPE1,
  TYPE2 = 2, CAMP = TYPE2,
  /** The box for many draws. */
  TYPE3 = 3, BOXES = TYPE3,
  TYPE4 = 4, FRIENDSHIP = TYPE4,
  TYPE5 = 5, ENDLESS_TOWER = TYPE5,
}

/** Single draws (4, 10) and the friendship button (6) never ask for attention. */
// biome-ignore format: a second name stands beside its number
export enum ERecruitRedPointId {
  ID1 = 1, CHOOSE_BLESSING = ID1,
  ID2 = 2, RECEIVE_BLESSING = ID2,
  ID3 = 3, FREE_TICKETS = ID3,
  ID4 = 4,
  ID5 = 5, NORMAL_TEN = ID5,
  ID6 = 6,
  ID7 = 7, FIRST_WISH = ID7,
  ID8 = 8, SECOND_WISH = ID8,
  ID9 = 9, THIRD_WISH = ID9,
  ID10 = 10, CAMP_ONE = ID10,
  ID11 = 11, CAMP_TEN = ID11,
}

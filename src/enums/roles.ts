export enum ECampType {
  NONE = 0,
  WARRIOR = 1,
  ZEN = 2,
  TAOISM = 3,
  CONFUCIANIST = 4,
  FAIRY = 5,
  EMPEROR = 6,
  /** A group, which no role has: the first four camps. */
  FOUR_SERIES = 7,
  /** A group, too. */
  FAIRY_EMPEROR = 8,
}

/** What a role does best in a fight. */
export enum EOutlineType {
  NONE = 0,
  ATTACK = 1,
  DEFENSE = 2,
  CURE = 3,
  CONTROL = 4,
  FEATHER = 5,
}

/** Aptitude; a greater number is the better one. */
export enum EGeniusType {
  NONE = 0,
  BING = 1,
  YI = 2,
  JIA = 3,
  CHAO_JIA = 4,
  CHAO_CHAO_JIA = 5,
}

export enum ESex {
  NONE = 0,
  MALE = 1,
  FEMALE = 2,
}

/** Grades of roles, items and equipment; a greater number is the better one. */
export enum EQualityType {
  NONE = 0,
  FANTI = 1,
  LIANTI = 2,
  NINGQI = 3,
  ZHUHUN = 4,
  DONGFU = 5,
  GUANHAI = 6,
  LONGMEN = 7,
  JINDAN = 8,
  YUANYING = 9,
  YUHUA = 10,
  YUPU = 11,
  XIANREN = 12,
  FEISHENG = 13,
  HEDAO = 14,
  GUIYI = 15,
  GUIYI1 = 16,
  GUIYI2 = 17,
  GUIYI3 = 18,
  GUIYI4 = 19,
  GUIYI5 = 20,
}

// biome-ignore format: a second name stands beside its number
export enum EAttributeType {
  NONE = 0,
  BLOOD = 1,
  FORCE = 2,
  DEFENCE = 3,
  AGILITY = 4,
  TYPE_5 = 5,
  TYPE_6 = 6,
  /** This one and the next three raise the four basic attributes, in 1/10000. */
  BLOOD_PERCE_PERCENT = 10,
  FORCE_PERCE_PERCENT = 11,
  DEFENCE_PERCE_PERCENT = 12,
  AGILITY_PERCE_PERCENT = 13,
  TYPE_14 = 14,
  CRITICAL_PC = 1001,
  HIT_PC = 1002,
  FINAL_HURT_ADD_PC = 1003,
  BLOOD_SUCKING_PC = 1004,
  DEFALUT_ANGER = 1005,
  SPELL_ANGER_REDUCE = 1006,
  CURE_ADD_PC = 1007,
  CURE_REDUCE_PC = 1008,
  PVP_HURT_ADD_PC = 1009,
  PVE_HURT_ADD_PC = 1010,
  CRITICAL_HURT_ADD_PC = 1011,
  HURT_PASS_PC = 1012,
  TYPE_1013 = 1013, BASIC_ATTACK_HURT_ADD_PC = TYPE_1013,
  TYPE_1014 = 1014, MAIN_SKILL_HURT_ADD_PC = TYPE_1014,
  TYPE_1015 = 1015, OVER_TIME_HURT_ADD_PC = TYPE_1015,
  TYPE_1016 = 1016, RESTRAIN_HURT_ADD_PC = TYPE_1016,
  /** Against a fighter of that outline, as with the next four. */
  TYPE_1017 = 1017, VS_ATTACK_HURT_ADD_PC = TYPE_1017,
  TYPE_1018 = 1018, VS_DEFENSE_HURT_ADD_PC = TYPE_1018,
  TYPE_1019 = 1019, VS_CURE_HURT_ADD_PC = TYPE_1019,
  TYPE_1020 = 1020, VS_CONTROL_HURT_ADD_PC = TYPE_1020,
  TYPE_1021 = 1021, VS_FEATHER_HURT_ADD_PC = TYPE_1021,
  RESIST_CRITICAL_PC = 2001,
  DODGE_PC = 2002,
  FINAL_HURT_REDUCE_PC = 2003,
  BACK_HURT_PC = 2004,
  CURE_SUFFER_ADD_PC = 2007,
  CURE_SUFFER_REDUCE_PC = 2008,
  PVP_HURT_REDUCE_PC = 2009,
  PVE_HURT_REDUCE_PC = 2010,
  CRITICAL_HURT_REDUCE_PC = 2011,
  ANTI_HURT_PASS_PC = 2012,
  TYPE_2015 = 2015, OVER_TIME_HURT_REDUCE_PC = TYPE_2015,
  TYPE_2016 = 2016, RESTRAIN_HURT_REDUCE_PC = TYPE_2016,
  TYPE_2017 = 2017, VS_ATTACK_HURT_REDUCE_PC = TYPE_2017,
  TYPE_2018 = 2018, VS_DEFENSE_HURT_REDUCE_PC = TYPE_2018,
  TYPE_2019 = 2019, VS_CURE_HURT_REDUCE_PC = TYPE_2019,
  TYPE_2020 = 2020, VS_CONTROL_HURT_REDUCE_PC = TYPE_2020,
  TYPE_2021 = 2021, VS_FEATHER_HURT_REDUCE_PC = TYPE_2021,
  /** The table "buffImmune" says from which buffs this one and the next six protect. */
  TYPE_3001 = 3001, RESIST_STUN_PC = TYPE_3001,
  TYPE_3002 = 3002, RESIST_SILENCE_PC = TYPE_3002,
  TYPE_3003 = 3003, RESIST_FREEZE_PC = TYPE_3003,
  TYPE_3004 = 3004, RESIST_BEWITCHING_PC = TYPE_3004,
  TYPE_3005 = 3005, RESIST_BLOOD_LOSS_PC = TYPE_3005,
  TYPE_3006 = 3006, RESIST_ANGER_LOSS_PC = TYPE_3006,
  TYPE_3007 = 3007, RESIST_WEAKENING_PC = TYPE_3007,
  TYPE_4001 = 4001, HARMFUL_BUFF_HIT_PC = TYPE_4001,
  TYPE_4002 = 4002, RESIST_HARMFUL_BUFF_PC = TYPE_4002,
  TYPE_5001 = 5001, JOINT_SPELL_HURT_ADD_PC = TYPE_5001,
  TYPE_5002 = 5002, JOINT_SPELL_HURT_REDUCE_PC = TYPE_5002,
}

/** What a camp bonus counts: roles of one or two ordinary camps, or roles of the emperor camp. */
export enum ECampAttributeType {
  NONE = 0,
  NORMAL = 1,
  EMPEROR = 2,
}

/** Whose role a role screen shows: one's own, another player's, or one of the codex. */
export enum ERoleOpenType {
  NONE = 0,
  SELF = 1,
  OTHER = 2,
  BOOK = 3,
}

/** The middle part of the keys of role dots. */
// biome-ignore format: a second name stands beside its number
export enum ERoleRedPointType {
  /** The books of the codex. */
  TYPE2 = 2, BOOKS = TYPE2,
}

/** What must be reached before a function opens; kinds without a word are always met. */
export enum EFunctionOpenType {
  NONE = 0,
  /** Campaign stage, by its id. */
  TYPE1 = 1,
  /** VIP level. */
  TYPE2 = 2,
  /** Player level. */
  TYPE3 = 3,
  /** Guild level. */
  TYPE4 = 4,
  TYPE5 = 5,
  TYPE6 = 6,
  /** Day of the server's life, from 1. */
  TYPE7 = 7,
  /** Layer of the main climb mountain. */
  TYPE8 = 8,
  TYPE9 = 9,
  TYPE10 = 10,
  TYPE11 = 11,
  /** Mini-game stage passed, by its id. */
  TYPE14 = 14,
  /** Days since registration. */
  TYPE16 = 16,
  /** Privilege card held, by its id. */
  TYPE18 = 18,
  TYPE19 = 19,
  TYPE20 = 20,
  /** Money spent, in whole currency units. */
  TYPE21 = 21,
  /** Endless tower level; the second value is the layers cleared on it. */
  TYPE22 = 22,
  /** Role quality; the second value is the number of such roles. */
  TYPE23 = 23,
  TYPE24 = 24,
  /** Always met, or never when the value is 0. */
  TYPE25 = 25,
}

/** Functions that code names; the configuration holds more. */
// biome-ignore format: a long family reads better in rows
export enum EFunctionOpenId {
  NODE = 0, TYPE_100 = 100, TYPE_102 = 102, TYPE_103 = 103, TYPE_104 = 104, TYPE_105 = 105, TYPE_106 = 106,
  TYPE_107 = 107, TYPE_108 = 108, TYPE_109 = 109, TYPE_110 = 110, TYPE_111 = 111, TYPE_112 = 112, TYPE_113 = 113,
  TYPE_114 = 114, TYPE_115 = 115, TYPE_116 = 116, TYPE_117 = 117, TYPE_118 = 118, TYPE_120 = 120, TYPE_121 = 121,
  TYPE_122 = 122, TYPE_124 = 124, TYPE_127 = 127, TYPE_130 = 130, TYPE_151 = 151, TYPE_152 = 152, TYPE_156 = 156,
  TYPE_157 = 157, TYPE_158 = 158, TYPE_159 = 159, TYPE_161 = 161, TYPE_168 = 168, TYPE_187 = 187, TYPE_192 = 192,
  TYPE_200 = 200, TYPE_201 = 201, TYPE_202 = 202, TYPE_203 = 203, TYPE_204 = 204, TYPE209 = 209, TYPE210 = 210,
  TYPE211 = 211, TYPE212 = 212, TYPE213 = 213, TYPE214 = 214, TYPE215 = 215, TYPE216 = 216, TYPE217 = 217,
  TYPE_401 = 401, TYPE_403 = 403, TYPE_501 = 501, TYPE_502 = 502, TYPE_504 = 504, TYPE_514 = 514, TYPE_613 = 613,
  TYPE_1003 = 1003, TYPE_1005 = 1005, TYPE_1006 = 1006, TYPE_1024 = 1024, TYPE_1025 = 1025, TYPE_1027 = 1027,
  TYPE_1029 = 1029, TYPE_1043 = 1043, TYPE_1046 = 1046, TYPE_1055 = 1055, TYPE_1057 = 1057, TYPE_1058 = 1058,
  TYPE_1059 = 1059, TYPE_1067 = 1067, TYPE_2001 = 2001,
}

/** Features of the cultivation tab. */
export enum EXiuXingType {
  NONE = 0,
  BU_ZHOU = 1,
  XUAN_YUAN = 2,
  LUN_JIAN_FENG = 3,
  SHANG_GU_RU_QING = 4,
  JI_YUAN_XUAN_SHANG = 5,
  GUI_XU = 6,
  JI_YUAN_SHI_KONG = 7,
  TIAN_DI_LEI_TAI = 8,
  ZHAN_YAO_TAI = 9,
  KAI_TUO_HONG_HUANG = 10,
  SHUI_YUE_DONG_TIAN = 11,
  WANG_BAO_GE = 12,
  PO_JING_TAI = 13,
  GUI_ZHEN_TANG = 14,
  ZHAO_MU = 15,
  CHUANG_DAO_PING = 16,
  XIAN_YUAN_BANG = 17,
  ZONG_MEN = 18,
  HEAVENEARTH = 19,
  ENDLESS_TOWER = 20,
}

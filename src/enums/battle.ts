/** One for each battle mode. */
export enum EFightType {
  /**
   * 0 counts as false, so a plain truth test cannot tell this mode from a missing one.
   */
  NODE = 0,
  PVE = 1,
  CLIMB = 2,
  FRIEND = 3,
  ERA = 4,
  PVP = 5,
  XYT = 6,
  FACTION_BOSS = 7,
  QIU_LONG_DONG = 8,
  GUILD_FAIRYLAND = 9,
  HAO_TIAN_TOWER = 10,
  WAN_XIAN_ZHENG_DAO = 11,
  WEN_DING_SAN_JING = 12,
  XIAN_REN_YI_JI = 13,
  QMHD = 14,
  KLZD = 15,
  LIAN_GU = 16,
  XLFX = 17,
  LTBW = 18,
  MARTIAL_BOSS = 19,
  TYPE_RES_FIGHT = 20,
  TYPE_LEGEND_ARENA = 21,
  /**
   * The numbers have gaps, here at 22 and further on at 31, so they cannot serve as places in a
   * dense list.
   */
  TYPE_DEMON = 23,
  TYPE_HEAVEN_EARTH = 24,
  TYPE_RETURNRUINS = 25,
  GUI_GU_FREELY = 26,
  MYSTICAL = 27,
  HONOR = 28,
  EXORCISM = 29,
  TYPE_RECRUIT_WISH_BATTLE = 30,
  TYPE_RECLAIM = 32,
  LUNJIANTAI = 33,
  GUILD_FOLLOW = 34,
  /**
   * Not the number of the line-up of the same name: `EFormationType` has 104 for ENDLESS_TOWER and
   * 105 for SLG, against 35 and 36 here.
   */
  ENDLESS_TOWER = 35,
  SLG = 36,
  DONG_TIAN_FU_DI = 888,
  SKILL_SHOW = 999,
  MINI_GAME = 1000,
  BOSS = 10000,
}

/** Saved line-ups, one or more for each battle mode. */
// biome-ignore format: a long family reads better in rows
export enum EFormationType {
  /**
   * Line-ups that share a name do not always stand in a row: Climb1 to Climb4 are 1 to 4, but
   * Climb0 is 31.
   */
  type_0 = 0, Climb1 = 1, Climb2 = 2, Climb3 = 3, Climb4 = 4, pvp = 11, xyt = 12, xytMulti1 = 13, xytMulti2 = 14,
  FactionBoss1 = 15, FactionBoss2 = 16, FairyLand = 17, HaoTianTower1 = 18, HaoTianTower2 = 19, WanXianZhengDao1 = 20,
  WanXianZhengDao2 = 21, WenDingSanJing1 = 22, WenDingSanJing2 = 23, WenDingSanJing3 = 24, DongTianFuDi1 = 25,
  DongTianFuDi2 = 26, DongTianFuDi3 = 27, DongTianFuDi4 = 28, DongTianFuDi5 = 29, Era = 30, Climb0 = 31,
  XianRenYiJi1 = 32, XianRenYiJi2 = 33, XianRenYiJi3 = 34, XianRenYiJi4 = 35, XianRenYiJi5 = 36, QmhdYang = 37,
  QmhdYin = 38, EraAssit = 39, KUN_LUN = 40, XianLinFaXiang = 41, LianGu = 42, LeiTaiBattle = 43,
  /**
   * WanXianZhengDao goes on here at 44, after 20 and 21 for the first two, so the third cannot be
   * had by adding 2 to the first.
   */
  WanXianZhengDao3 = 44, WanXianZhengDao4 = 45, WanXianZhengDao5 = 46, dragonCrave_fs1 = 47, dragonCrave_fs2 = 48,
  MartialBossBattle = 49, TYPE53 = 53, TYPE54 = 54, TYPE55 = 55, TYPE56 = 56, TYPE57 = 57, TYPE58 = 58, TYPE59 = 59,
  TYPE60 = 60, TYPE61 = 61, TYPE62 = 62, TYPE66 = 66, TYPE67 = 67, TYPE68 = 68, TYPE70 = 70, TYPE71 = 71, TYPE72 = 72,
  TYPE73 = 73, TYPE74 = 74, TYPE75 = 75, TYPE76 = 76, TYPE77 = 77, TYPE78 = 78, TYPE79 = 79, TYPE80 = 80, TYPE81 = 81,
  TYPE82 = 82, TYPE83 = 83, TYPE84 = 84, TYPE85 = 85, TYPE86 = 86, TYPE87 = 87, TYPE88 = 88, TYPE89 = 89, TYPE90 = 90,
  TYPE91 = 91, TYPE92 = 92, TYPE93 = 93, TYPE94 = 94, TYPE95 = 95, TYPE96 = 96, TYPE97 = 97, TYPE98 = 98, TYPE99 = 99,
  TYPE100 = 100, TYPE101 = 101, TYPE102 = 102, TYPE103 = 103, ENDLESS_TOWER = 104, SLG = 105, NotSave = 1000,
}

/** Lists of recommended line-ups. */
export enum EFormationRecommendType {
  /**
   * A numbering of its own: EXORCISM is 10 here and 29 in `EFightType`.
   */
  NONE = 0,
  RECURIT = 1,
  DAILY_LUNJIANFENG = 2,
  BUZHOUSHAN = 3,
  ZHANYAOTAI = 4,
  GUIXUZHIDI = 5,
  FEISHENGTAI = 6,
  TYPE7 = 7,
  FAIRYLAND = 8,
  HEAVENEARTH = 9,
  EXORCISM = 10,
  STRATEGY_RECOMMEND = 11,
  STRATEGY_HOT = 12,
}

/** Where the season of a boss stands. */
export enum DemonBossStep {
  /**
   * The steps start at 1, so 0 is none of them.
   */
  END = 1,
  HOLIDAY = 2,
  ACTIVINT = 3,
}

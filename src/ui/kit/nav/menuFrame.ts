/** The main screen's tabs. The configuration names them by these numbers. */
export enum EMenuFrameTabType {
  NONE = 0,
  DONG_TIAN = 1,
  FACTION = 2,
  XIU_XING = 3,
  LI_LIAN = 4,
  MINI_GAMES = 5,
  ROLE = 6,
  CHAT = 7,
  ENDLESS_TOWER = 8,
  LUN_JIAN = 9,
}

export enum EMenuFrameSystemType {
  CAVE_HEAVEN = 1,
  ZONG_MEN = 2,
  TRAINING = 3,
  UNDERGO = 4,
  MINI_GAMES = 5,
  ROLE = 6,
  CHAT = 7,
}

export enum EStageType {
  NONE = 0,
  BOSS = 1,
}

export enum EDifficulty {
  NONE = 0,
}

export enum EEventType {
  NONE = 0,
}

export enum EDialogType {
  NONE = 0,
  /** After this line the player picks a reply. */
  CANCHOOSE = 1,
}

/** The main climb mountain and one for each ordinary camp. */
export enum EClimbType {
  None = 0,
  BUZHOU = 1,
  WARRIOR = 2,
  ZEN = 3,
  TAOISM = 4,
  CONFUCIANIST = 5,
}

/** What waits on a cell of the xuanyuan platform. */
export enum EXuanYuanEventType {
  NONE = 0,
  MONSTER = 1,
  EMPTY = 2,
  SHOP = 3,
  NPC = 4,
  HEALTH = 5,
  ADDHP = 6,
  REVIVE = 7,
  TWOMONSTER = 8,
  CHALLENGE_SHOP = 9,
  CHALLENGE_REWARD = 10,
  NPC_BOSS = 11,
}

export enum EXuanYuanGoodsType {
  NONE = 0,
}

export enum EEndlessTowerLayerType {
  NONE = 0,
  BATTLE = 1,
  EQUIP = 2,
  BUFF = 3,
  LUCKY = 4,
  RECRUIT = 5,
  REWARD = 6,
  PROP = 7,
}

export enum EEndlessTowerLayerSignType {
  NONE = 0,
  /** Where a level is entered. */
  INIT = 1,
  /** The last layer of a level. */
  BOSS = 2,
}

/** How a layer changes the player's tower power. */
export enum EEndlessTowerOperationType {
  NONE = 0,
  ADD = 1,
  SUBTRACT = 2,
  /** This one and the next take their factor in 1/10000. */
  MULTIPLY = 3,
  DIVIDE = 4,
}

export enum EEndlessTowerConditionType {
  POWER = 0,
  STAGE = 1,
}

export enum EEndlessTowerMainLevelType {
  NONE = 0,
}

export enum EEndlessTowerSubLevelType {
  NONE = 0,
}

/** What an object of a tiled map is shown as. */
export enum EnumMapResourceType {
  ROLE = 1,
  GOODS = 2,
  IMAGE = 3,
  EFFECT = 4,
}

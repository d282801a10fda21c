export enum ELangType {
  NONE = 0,
  CN = 1,
  TW = 2,
}

/** Corner mark of a server in the server list. */
// biome-ignore format: a second name stands beside its number
export enum EServerStatus {
  TYPE_0 = 0, NONE = TYPE_0,
  NEW_SERVER = 1,
  HOT_SERVER = 2,
  FULL = 3,
  RECOMMON_SERVER = 4,
  MERGE_SERVER = 5,
  VIRTUAL_SERVER = 6,
}

export enum EChatType {
  NONE = 0,
  CHAT_WORLD = 1,
  CHAT_USER = 2,
  CHAT_GUILD = 3,
  CHAT_GM = 4,
  CHAT_CROSS = 5,
  CHAT_DRAGON_CAVE_TEAM = 6,
  CHAT_WORLD_TEAM = 7,
  CHAT_RECURIT = 8,
  CHAT_SYSTEM = 9,
}

export enum EHeadFrameGainType {
  NONE = 0,
}

export enum EHeadFrameTriggerType {
  NORMAL = 0,
}

export enum EDesignationTimeType {
  NONE = 0,
  /** Shown without a countdown. */
  CHANGE = 1,
}

/** The `type` of a `ShareReq`. */
export enum EShareType {
  EQUIP = 1,
  RECRUIT = 4,
  GUILD = 8,
}

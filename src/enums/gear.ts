/** The places on a role that take equipment. */
export enum ERoleEquipType {
  NONE = 0,
  WEAPON = 1,
  HELMET = 2,
  ARMOR = 3,
  BOOTS = 4,
}

export enum ERoleEquipPlayType {
  NONE = 0,
}

export enum ERoleEquipConditionType {
  NONE = 0,
}

/** What else the window of a piece of equipment offers. */
export enum EEquipOperateType {
  NONE = 0,
  DECOMPOSE = 1,
}

/** The keys of the tabs on which a piece of equipment is worked. */
export enum EquipOperateTabType {
  NONE = '0',
  WASH = '1',
  HARDENING = '2',
  Upgrade = '3',
  Awakening = '4',
}

export enum EEquipHardeningType {
  /** One attempt. */
  NORMAL = 0,
  /** As many attempts as the chosen level takes. */
  QUICK_SELECT = 1,
}

/** How one attempt of a hardening ended. */
export enum EHardeningStatus {
  SUCCESS = 1,
  FAILURE = 2,
}

export enum EWashType {
  NONE = 0,
  NORMAL = 1,
  ADVANCE = 2,
}

export enum ERoleDestinyGridPosType {
  NONE = 0,
  POS1 = 1,
  POS2 = 2,
  POS3 = 3,
  POS4 = 4,
  POS5 = 5,
  POS6 = 6,
}

/** The three kinds of sky books. */
// biome-ignore format: a second name stands beside its number
export enum EGodWareType {
  NONE = 0,
  TYPE1 = 1, GOLDEN_BOOK = TYPE1,
  TYPE2 = 2, GHOST_RECORD = TYPE2,
  TYPE3 = 3, HEAVEN_BOOK = TYPE3,
}

/** The tabs of the recycling altar. */
export enum EGuiZhenTanShowType {
  ROLE_WASH = 1,
  ROLE_REBIRTH = 2,
  ROLE_BINGJIE = 3,
  EQUIP = 4,
  DESTINY_GRID = 5,
}

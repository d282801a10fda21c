/** The kind of step that a command stands for. */
export enum CommandType {
  START = 0,
  ACTION = 1,
  /** Has no step: nothing below it plays. */
  SELECT_TARGET = 2,
  MOVE = 3,
  EFFECT = 4,
  SHAKE = 5,
  /** Has no step either. */
  FLASH = 6,
  DELAY = 7,
  SOUND = 8,
  DAMAGE = 9,
  BACK = 10,
  BULLET = 11,
  TRIGGER = 12,
  SHOW_OR_HIDE = 13,
  CREATE_ROLE = 14,
  REMOVE_ROLE = 15,
  ZOOM = 16,
  NUM_SELECT = 17,
}

/** Where a move goes. */
export enum AttackPosType {
  ORIGIN = 1,
  CENTER = 2,
  TARGET = 3,
  ORIGIN_CENTER = 4,
  TARGET_CENTER = 5,
}

/** ORIGIN, TARGET and CREATE are points on fighters; the others are anchors of the scene. */
export enum EffectPosType {
  ORIGIN = 1,
  TARGET = 2,
  CENTER = 3,
  ORIGIN_CENTER = 4,
  TARGET_CENTER = 5,
  CENTER_TOP = 6,
  ORIGIN_CENTER_TOP = 7,
  TARGET_CENTER_TOP = 8,
  LEFT_TOP = 9,
  LEFT_BOTTOM = 10,
  RIGHT_TOP = 11,
  RIGHT_BOTTOM = 12,
  CREATE = 13,
}

/** From the lowest to the highest. */
export enum EffectLayerType {
  BEST_BOTTOM = 1,
  BOTTOM = 2,
  TOP = 3,
  BEST_TOP = 4,
}

/** Whom a command acts on: the caster, its targets, the summoned figures, or a whole side. */
export enum MotionType {
  ORIGIN = 1,
  TARGET = 2,
  CREATE = 3,
  ORIGIN_ALL = 4,
  TARGET_ALL = 5,
}

/** When an ACTION completes: at once, with its animation, or with its shift. */
export enum MotionWaitType {
  NONE = 0,
  WAIT_ACTION = 1,
  WAIT_MOVE = 2,
}

/** What a NUM_SELECT counts: the targets, or the most hits or heals on one of them. */
export enum NumSelectType {
  TARGET_NUM = 1,
  DAMAGE_NUM = 2,
}

export enum NumOperatorType {
  EQUAL = 0,
  NOT_EQUAL = 1,
  LESS = 2,
  LESS_EQUAL = 3,
  GREATER = 4,
  GREATER_EQUAL = 5,
}

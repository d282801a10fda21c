import type { EBattleQueueType } from './wireEnums';

export enum EBattleTeamType {
  NONE = 0,
  RED = 1,
  BLUE = 2,
}

/** The phase that a batch of actions belongs to. */
export enum EBattleActionType {
  START = 1,
  TURN_BEGIN = 2,
  NORMAL = 3,
  TURN_END = 4,
}

export enum BattleState {
  INIT = 1,
  PREPARE = 2,
  START_ATTR = 3,
  WAIT_READY = 4,
  TURN = 5,
  MINI_TURN_ACTION = 6,
  MINI_TURN_ACTION_WAIT = 7,
  TURN_ACTION_WAIT = 8,
  TURN_WAIT = 9,
  SETTLE = 10,
  STOP = 11,
  TERMINATE = 12,
}

export enum EBattleWinType {
  NONE = 0,
  WIN = 1,
  FAIL = 2,
}

export interface BattleSettleInfo {
  /** Unset until the wave is decided. */
  winType?: EBattleWinType;
}

/** One entry of a turn's order. */
export interface BattleQueueEntry {
  readonly grid: number;
  readonly type: EBattleQueueType;
}

export interface BattleTurnInfo {
  readonly totalTurnNum: number;
  readonly currentTurnNum: number;
  readonly currentAttackNum: number;
}

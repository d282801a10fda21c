import { bool, int32, list, message, milliseconds, service } from './wire';

export class AdventureNewsTaskInfo extends message({
  instanceId: int32,
  id: int32,
  /** 0 until roles are sent. */
  endTime: milliseconds,
  /** The roles sent, one a camp slot. */
  roleIds: list(int32),
  /** Kept when the board is refreshed. */
  lock: bool,
}) {}

export class AdventureNewsTarget extends message({ instanceId: int32, roleIds: list(int32) }) {}

const setting = {
  /** 1 the quality below which tasks are refreshed, 2 the qualities for the one-key dispatch. */
  type: int32,
  /** One entry for type 1, in which 9 is sent as 10. */
  value: list(int32),
};

export class GetAdventureNewsMsg extends message({
  infos: list(AdventureNewsTaskInfo),
  level: int32,
  /** The player has not seen the level-up yet. */
  upLv: bool,
  /** Left. */
  restTime: milliseconds,
  flushQuality: int32,
  oneKeySet: list(int32),
}) {}

export class DispatchAdventureNewsRequest extends message({
  /** None sends roles on every idle task. */
  targets: list(AdventureNewsTarget),
}) {}

export class FlushAdventureNewsRequest extends message({
  /** 1 and 2 are paid with an item each, 3 with spirit stones. */
  type: int32,
}) {}

export class FlushAdventureNewsResponse extends message({
  /** The whole new board. */
  infos: list(AdventureNewsTaskInfo),
}) {}

export class AdventureNewsService extends service('AdventureNewsService', {
  send: {
    DispatchAdventureNewsRequest: [7682, DispatchAdventureNewsRequest],
    ReceiveAdventureNewsRewardRequest: [7683, { instanceIds: list(int32) }],
    FlushAdventureNewsRequest: [7684, FlushAdventureNewsRequest],
    AdventureNewsSetRequest: [7686, setting, 'repeatable'],
    AdventureNewsUpLvEnter: [7687, {}],
    AdventureNewsLock: [7689, { ids: list(int32) }],
    AdventureNewsCancel: [7690, { id: int32 }],
  },
  on: {
    GetAdventureNewsMsg: [7681, GetAdventureNewsMsg],
    DispatchAdventureNewsResponse: [7682, { infos: list(AdventureNewsTaskInfo) }],
    ReceiveAdventureNewsRewardResponse: [7683, { instanceIds: list(int32) }],
    FlushAdventureNewsResponse: [7684, FlushAdventureNewsResponse],
    AdventureNewsSetResponse: [7686, setting],
    AdventureNewsUpLvEnterResponse: [7687, { upLv: bool }],
    AdventureNewsLvUp: [7688, {}],
    AdventureNewsLockResponse: [7689, { updates: list(AdventureNewsTaskInfo) }],
    AdventureNewsCancelResponse: [7690, { update: AdventureNewsTaskInfo }],
  },
}) {}

import type { EItemType, EWindowType } from '#enums';
import { bool, dict, enum16, enumU32, list, listOf, table, text, textId, uint32 } from './codec';
import { FunctionOpenConditionInfo, RewardInfo } from './shared';

export class FunctionOpenTpl extends table('FunctionOpenTpl', {
  id: uint32,
  desc: textId,
  rewards: listOf(() => RewardInfo),
  icon: text,
  hide: bool,
  /** Where on the main screen the icon flies when the function opens. */
  resway: uint32,
  notice: uint32,
  /** All of them must be met. */
  condition1: listOf(() => FunctionOpenConditionInfo),
  /** One of them is enough. A row has either these or the ones above. */
  condition2: listOf(() => FunctionOpenConditionInfo),
  memoirId: uint32,
  sort: uint32,
  /** Shown for a touch while the function is closed. */
  openTips: textId,
}) {}

export class FunctionOpenDict extends dict('FunctionOpenDict', () => FunctionOpenTpl) {}

/** How to gain a thing. Keys: item id and `_0`, or `0_` and the kind of resource. */
export class ResWayTpl extends table('ResWayTpl', {
  resId: uint32,
  resType: enum16<EItemType>(),
  /** Ids of ResWayInfoTpl. */
  way: list(uint32),
}) {}

export class ResWayDict extends dict('ResWayDict', () => ResWayTpl, text) {}

/** A place that the player can be taken to. */
export class ResWayInfoTpl extends table('ResWayInfoTpl', {
  id: uint32,
  /** Which of the window's tabs to open. */
  type: uint32,
  kind: uint32,
  desc: textId,
  /** The function that must be open. */
  functionId: uint32,
  /** NONE closes all windows. */
  windowType: enumU32<EWindowType>(),
  /** Tab of the main screen to go to first; 0 stays. */
  isMainTab: uint32,
}) {}

export class ResWayInfoDict extends dict('ResWayInfoDict', () => ResWayInfoTpl) {}

import type { EFateTravelType } from '#enums';
import { dict, enum16, listOf, table, text, textId, uint32 } from './codec';
import { RewardInfo } from './shared';

/** A reward line. The free one stands before the bought one. */
export class FateTravelTpl extends table('FateTravelTpl', {
  id: uint32,
  rewardGroupID: uint32,
  rewardType: enum16<EFateTravelType>(),
  /** Id of RechargePriceTpl; 0 is free. */
  rechageID: uint32,
}) {}

export class FateTravelDict extends dict('FateTravelDict', () => FateTravelTpl) {}

export class FateTravelRewardTpl extends table('FateTravelRewardTpl', {
  id: uint32,
  reward: listOf(() => RewardInfo),
  /** Stage, from 0. */
  taskGroupID: uint32,
  taskNum: uint32,
  /** Stages that are bought together. */
  rewardGroupID: uint32,
  rewardType: enum16<EFateTravelType>(),
}) {}

export class FateTravelRewardDict extends dict('FateTravelRewardDict', () => FateTravelRewardTpl) {}

export class FateTravelTaskTpl extends table('FateTravelTaskTpl', {
  id: uint32,
  name: textId,
  /** Stage, from 0. */
  groupID: uint32,
  type: uint32,
  /** 1203 shows a star. */
  triggerType: uint32,
  conition: uint32,
  targetValue: uint32,
  beforeID: uint32,
  rewards: listOf(() => RewardInfo),
  desc: textId,
  iconID: uint32,
  /** Id of ResWayInfoTpl. */
  jumpPath: text,
}) {}

export class FateTravelTaskDict extends dict('FateTravelTaskDict', () => FateTravelTaskTpl) {}

import type { ERankType, ETrilifeSeasonType, TaskEnum } from '#enums';
import { dict, enum16, enumU32, listOf, table, text, textId, uint32 } from './codec';
import { RewardInfo } from './shared';

export class RankConfigTpl extends table('RankConfigTpl', {
  rankType: enum16<ERankType>(),
  name: text,
  tip: text,
  topTip: text,
  /** Text of the value in a row. */
  cellDes: text,
  openFunctionId: uint32,
  /** Places that are kept. */
  maxAmount: uint32,
  sort: uint32,
  dailyLikeTimes: uint32,
  likeReward: listOf(() => RewardInfo),
  headReward: uint32,
  /** Places that are shown. */
  showAmount: uint32,
}) {}

export class RankConfigDict extends dict('RankConfigDict', () => RankConfigTpl) {}

/** The first player to reach the target gains `firstRewards`, and everybody may then claim `rewards`. */
export class RankRewardTpl extends table('RankRewardTpl', {
  id: uint32,
  type: enumU32<ERankType>(),
  /** A stage id for stage ranks, else the value that the list is ordered by. */
  param: uint32,
  rewards: listOf(() => RewardInfo),
  firstRewards: listOf(() => RewardInfo),
}) {}

export class RankRewardDict extends dict('RankRewardDict', () => RankRewardTpl) {}

export class TopRankGardeTpl extends table('TopRankGardeTpl', {
  id: uint32,
  name: textId,
  tasks: text,
  gradeTaskId: uint32,
}) {}

export class TopRankGardeDict extends dict('TopRankGardeDict', () => TopRankGardeTpl) {}

export class TopRankTaskTpl extends table('TopRankTaskTpl', {
  id: uint32,
  name: textId,
  type: enumU32<TaskEnum>(),
  /** 1 the task of the grade, 2 a place in a rank list, 3 the chest of the grade. */
  subType: uint32,
  gradeId: uint32,
  rewards: listOf(() => RewardInfo),
  desc: textId,
  target: uint32,
  /** For a place in a rank list: the `ERankType` of the list. */
  condition: text,
}) {}

export class TopRankTaskDict extends dict('TopRankTaskDict', () => TopRankTaskTpl) {}

/** Keys: season and rank, joined by `.`; later seasons add 50 to the rank. */
export class ExperienceRankMailTpl extends table('ExperienceRankMailTpl', {
  id: uint32,
  rank: uint32,
  prize: listOf(() => RewardInfo),
  rankType: enumU32<ETrilifeSeasonType>(),
}) {}

export class ExperienceRankMailDict extends dict('ExperienceRankMailDict', () => ExperienceRankMailTpl, text) {}

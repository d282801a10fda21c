import { bool, int32, list, message, service } from './wire';

export class MiniGameStages extends message({ stageIds: list(int32) }) {}

export class MiniGameRewards extends message({ rewardIds: list(int32) }) {}

export class MiniGameService extends service('MiniGameService', {
  send: {
    GetMiniGameInfo: [24577, {}, 'repeatable'],
    MiniGamePassStage: [24578, { stageId: int32, skip: bool }],
    MiniGameGetStageProgressReward: [24579, { rewardIds: list(int32) }],
  },
  on: {
    MiniGameInfo: [24577, { miniGameId: int32, stageIds: list(int32), rewardIds: list(int32) }],
    MiniGamePassStageResult: [24578, { stageId: int32, update: MiniGameStages }],
    MiniGameGetStageProgressRewardResult: [24579, { update: MiniGameRewards }],
  },
}) {}

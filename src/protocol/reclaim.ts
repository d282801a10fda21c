import { int32, list, message, service } from './wire';

export class ReclaimStageInfo extends message({
  id: int32,
  /** The stars that are won, from 1. */
  status: list(int32),
}) {}

export class ReclaimChapterInfo extends message({
  id: int32,
  /** The boxes that were claimed, from 1. */
  boxes: list(int32),
}) {}

export class ReclaimInfoRes extends message({
  /** The next one to fight; the last one stays. */
  stageId: int32,
  stages: list(ReclaimStageInfo),
  chapters: list(ReclaimChapterInfo),
  /** Today's. */
  collectCount: int32,
}) {}

export class ReclaimStarsRewardsReq extends message({
  chapterId: int32,
  /** The box, 1 to 3. */
  index: int32,
}) {}

export class ReclaimService extends service('ReclaimService', {
  send: {
    ReclaimInfoReq: [26625, {}, 'repeatable'],
    ReclaimChallenge: [26626, { stageId: int32 }],
    ReclaimCollectReq: [26627, {}],
    ReclaimStarsRewardsReq: [26628, ReclaimStarsRewardsReq],
  },
  on: {
    ReclaimInfoRes: [26625, ReclaimInfoRes],
    ReclaimCollectRes: [26627, { collectCount: int32 }],
    ReclaimStarsRewardsRes: [26628, { chapter: ReclaimChapterInfo }],
    ReclaimStarsUpdate: [26629, { stageId: int32, stage: ReclaimStageInfo }],
  },
}) {}

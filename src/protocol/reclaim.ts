import { int32, message, service } from './wire';

export class ReclaimStarsRewardsReq extends message({
  chapterId: int32,
  /** The box, 1 to 3. */
  index: int32,
}) {}

export class ReclaimService extends service('ReclaimService', {
  send: {
    ReclaimInfoReq: [26625, {}],
    ReclaimChallenge: [26626, {}],
    ReclaimCollectReq: [26627, {}],
    ReclaimStarsRewardsReq: [26628, ReclaimStarsRewardsReq],
  },
  on: {
    ReclaimInfoRes: [26625, {}],
    ReclaimCollectRes: [26627, {}],
    ReclaimStarsRewardsRes: [26628, {}],
    ReclaimStarsUpdate: [26629, {}],
  },
}) {}

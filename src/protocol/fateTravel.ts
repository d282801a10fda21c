import { int32, list, message, service } from './wire';

export class FateTravelInfoMsg extends message({
  /** Groups of advanced rewards bought. */
  travelIds: list(int32),
  /** Rewards drawn. */
  rewardIds: list(int32),
}) {}

export class GetFateTravelRewardsResult extends message({
  update: FateTravelInfoMsg,
  /** The rewards that were just drawn. */
  rewardIds: list(int32),
}) {}

export class FateTravelService extends service('FateTravelService', {
  send: {
    GetFateTravelRewards: [22530, { rewardIds: list(int32) }],
  },
  on: {
    FateTravelInfoMsg: [22529, FateTravelInfoMsg],
    GetFateTravelRewardsResult: [22530, GetFateTravelRewardsResult],
    FateTravelBuySuccess: [22531, { update: FateTravelInfoMsg }],
  },
}) {}

import type { ENoviceSignType } from '#enums';
import { enumOf, int32, list, message, milliseconds, service } from './wire';

export class NoviceSignInfo extends message({
  day: int32,
  types: list(enumOf<ENoviceSignType>()),
  /** The rewards claimed. */
  rewardIds: list(int32),
  timeRewardIds: list(int32),
  /** The time reward that is due. */
  timeReward: int32,
  /** When the next one falls due; 0 for none. */
  timeRewardTime: milliseconds,
}) {}

export class NoviceSignService extends service('NoviceSignService', {
  send: {
    GetNoviceSignInfo: [24065, {}, 'repeatable'],
    NoviceSignGetReward: [24066, { type: enumOf<ENoviceSignType>() }],
    NoviceSignGetTimeReward: [24067, {}],
  },
  on: {
    NoviceSignInfo: [24065, NoviceSignInfo],
    NoviceSignGetRewardResult: [24066, { update: NoviceSignInfo }],
    NoviceSignGetTimeRewardResult: [24067, { update: NoviceSignInfo }],
  },
}) {}

import { int32, list, message, milliseconds, service } from './wire';

const choice = {
  /** The option's place from 1; 0 for none. */
  index: int32,
  /** 0 open, 1 taken, 2 fixed and to be bought. */
  status: int32,
};

/** One of the month's two rewards of choice. */
export class MonthTaskSelectInfo extends message({ id: int32, ...choice }) {}

export class MonthTaskSelectUpdate extends message(choice) {}

export class MonthTaskService extends service('MonthTaskService', {
  send: {
    MonthTaskDoSelect: [23298, { id: int32, index: int32 }],
    MonthTaskGetSelectReward: [23299, { id: int32 }],
    MonthTaskBuySelectReward: [23300, { id: int32 }],
  },
  on: {
    MonthTaskInfo: [23297, { selects: list(MonthTaskSelectInfo), time: milliseconds }],
    MonthTaskDoSelectResult: [23298, { id: int32, index: int32, update: MonthTaskSelectUpdate }],
    MonthTaskGetSelectRewardResult: [23299, { id: int32, update: MonthTaskSelectUpdate }],
    MonthTaskBuySelectRewardResult: [23300, { id: int32, update: MonthTaskSelectUpdate }],
  },
}) {}

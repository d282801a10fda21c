import type { EMonthFundType } from '#enums';
import { bool, enumOf, int32, list, message, milliseconds, service } from './wire';

/** The reward chosen for a day, by its place from 1. */
export class MonthFundIndexInfo extends message({ day: int32, index: int32 }) {}

export class MonthFundInfo extends message({
  type: enumOf<EMonthFundType>(),
  isActive: bool,
  day: int32,
  /** When the offer ends. */
  time: milliseconds,
  receiveDays: list(int32),
  indexInfo: list(MonthFundIndexInfo),
}) {}

export class MonthFundService extends service('MonthFundService', {
  send: {
    ReceiveMonthFundRequest: [14434, { id: int32 }],
    OneKeyReceiveMonthFundRequest: [14435, { type: enumOf<EMonthFundType>() }],
    ChoiceIndexRequest: [14436, { id: int32, index: int32 }],
  },
  on: {
    GetMonthFundMsg: [14433, { info: list(MonthFundInfo) }],
    ReceiveMonthFundMsg: [14434, { type: enumOf<EMonthFundType>(), day: int32 }],
    OnekeyReceiveMonthFundMsg: [14435, { type: enumOf<EMonthFundType>(), receiveDays: list(int32) }],
    ChoiceIndexResponse: [14436, { type: enumOf<EMonthFundType>(), day: int32, index: int32 }],
  },
}) {}

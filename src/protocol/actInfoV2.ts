import type { EActivityType } from '#enums';
import { enumOf, int32, list, message, milliseconds, service } from './wire';

/** A running activity. */
export class ActInfo extends message({
  id: int32,
  type: enumOf<EActivityType>(),
  startTime: milliseconds,
  endTime: milliseconds,
  /** The role that stands for it. */
  showRole: int32,
}) {}

export class GetActInfoResult extends message({
  /** All of them. */
  infos: list(ActInfo),
}) {}

export class ActInfoV2Service extends service('ActInfoV2Service', {
  send: {},
  on: {
    GetActInfoResult: [25857, GetActInfoResult],
    UpdateActInfo: [25858, { info: ActInfo }],
    EndAct: [25859, { id: int32 }],
  },
}) {}

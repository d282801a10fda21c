import { int32, list, message, seconds, service } from './wire';

export class PreachPosInfo extends message({
  pos: int32,
  /** 0 for an empty slot. */
  roleId: int32,
  /** From then on an empty slot takes a role again. */
  unLockTime: seconds,
  /** The level that the role returns to when it is taken off. */
  originLevel: int32,
  /** The level that it has in the slot. */
  level: int32,
}) {}

export class GetPreachAreaResponse extends message({
  /** The unlocked slots. */
  posInfo: list(PreachPosInfo),
  areaLevel: int32,
  /** 1 after the platform's breakthrough. */
  breach: int32,
  /** The roles that preach, the highest first. */
  preacherIds: list(int32),
}) {}

export class MosaicRequest extends message({
  /** 0 places the role, 1 takes it off. */
  operation: int32,
  roleId: int32,
  pos: int32,
}) {}

export class PreachAreaService extends service('PreachAreaService', {
  send: {
    GetPreachAreaRequest: [5121, {}, 'repeatable'],
    MosaicRequest: [5122, MosaicRequest],
    UnLockRequest: [5123, { pos: int32 }],
    ClearLockCdRequest: [5124, { pos: int32 }],
    AreaLevelUpRequest: [5125, {}],
  },
  on: {
    GetPreachAreaResponse: [5121, GetPreachAreaResponse],
    MosaicResponse: [5122, GetPreachAreaResponse],
    UnLockResponse: [5123, GetPreachAreaResponse],
    ClearLockCdResponse: [5124, GetPreachAreaResponse],
    AreaLevelUpResponse: [5125, GetPreachAreaResponse],
  },
}) {}

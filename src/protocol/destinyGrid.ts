import { bool, int32, list, message, service } from './wire';

export class DestinyGridItemInfo extends message({
  instanceId: int32,
  id: int32,
  quality: int32,
  /** The owned role that wears it; 0 in the bag. */
  roleId: int32,
  level: int32,
  awakenLevel: int32,
  mainId: int32,
  extraAttrIds: list(int32),
}) {}

export class DestinyGridAwaken extends message({
  instanceId: int32,
  /** The grid spent on it; 0 for none. */
  targetId: int32,
  num: int32,
}) {}

export class DestinyGridService extends service('DestinyGridService', {
  send: {
    DestinyGridEquipRequest: [8450, { roleId: int32, instanceIds: list(int32) }],
    DestinyGridUnEquipRequest: [8451, { roleId: int32, instanceId: int32 }],
    DestinyGridOneKeyUpEquipRequest: [8453, {}],
    DestinyGridIntensifyRequest: [8457, { instanceId: int32, level: int32 }],
    DestinyGridResolveRequest: [8458, { instanceIds: list(int32) }],
    DestinyGridObtainStatusRequest: [8460, {}],
    DestinyGridAwaken: [8461, DestinyGridAwaken],
  },
  on: {
    GetDestinyGridMsg: [8449, { infos: list(DestinyGridItemInfo) }],
    DestinyGridEquipResponse: [8450, { updates: list(DestinyGridItemInfo) }],
    DestinyGridUnEquipResponse: [8451, { update: DestinyGridItemInfo }],
    DestinyGridIntensifyResponse: [8457, { instanceId: int32, level: int32, update: DestinyGridItemInfo }],
    DestinyGridResolveResponse: [8458, { instanceIds: list(int32) }],
    DestinyGridObtainStatusResponse: [8460, {}],
    /** `spentId` is the twin that has gone into it. */
    DestinyGridAwakenResponse: [8461, { instanceId: int32, success: bool, awakenLevel: int32, spentId: int32 }],
  },
}) {}

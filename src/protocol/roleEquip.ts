import type { ECampType } from '#enums';
import { bool, enumOf, int32, list, message, service, text } from './wire';

export class RoleEquipmentInfo extends message({
  instanceId: int32,
  /** The item; an upgrade changes it. */
  id: int32,
  level: int32,
  exp: int32,
  num: int32,
  /** The owned role that wears it; 0 in the bag. */
  roleId: int32,
  /** The camp whose attributes were chosen. */
  camp: enumOf<ECampType>(),
  lock: bool,
  entryIds: list(int32),
  resonateId: int32,
  awakenLevel: int32,
}) {}

/** What hardening changes of an item. */
export class RoleEquipIntensifyInfo extends message({ level: int32, entryIds: list(int32) }) {}

export class RoleEquipReplaceInfo extends message({
  instanceId: int32,
  /** The item taken off for it; 0 for an empty place. */
  replaceId: int32,
}) {}

export class RoleEquipDecomposeInfo extends message({ instanceId: int32, num: int32 }) {}

export class GetRoleEquipMsg extends message({
  /** Items that are missing have not changed. */
  equipmentInfos: list(RoleEquipmentInfo),
}) {}

export class RoleEquipResponse extends message({
  /** The item put on and the one taken off for it. */
  updates: list(RoleEquipmentInfo),
}) {}

export class IntensifyRoleEquipRequest extends message({
  instanceId: int32,
  level: int32,
  /** One level, or straight to the level asked for. */
  type: int32,
}) {}

export class IntensifyRoleEquipResponse extends message({
  instanceId: int32,
  update: RoleEquipIntensifyInfo,
  /** The level reached. */
  level: int32,
  type: int32,
  /** All that was spent, as a reward text. */
  costs: text,
  /** One entry an attempt. */
  statusNum: list(int32),
}) {}

export class AwakeRoleEquipRequest extends message({
  instanceId: int32,
  camp: enumOf<ECampType>(),
  /** The resonance. */
  attrId: int32,
}) {}

export class RoleEquipFlushEntry extends message({
  instanceId: int32,
  /** 1 normal, 2 advanced. */
  type: int32,
}) {}

export class RoleEquipFlushEntryResponse extends message({
  instanceId: int32,
  /** On offer: the item keeps its own until they are saved. */
  entryIds: list(int32),
}) {}

export class RoleEquipAwaken extends message({
  instanceId: int32,
  /** The item spent on it; 0 for none. */
  targetId: int32,
  /** Additions to the chance bought. */
  num: int32,
}) {}

export class RoleEquipService extends service('RoleEquipService', {
  send: {
    RoleEquipRequest: [9987, { roleId: int32, instanceId: int32 }],
    OneKeyUpRoleEquipRequest: [9988, { roleId: int32, infos: list(RoleEquipReplaceInfo) }],
    /** The piece 0 stands for all that the role wears. */
    UnequipRoleRequest: [9989, { roleId: int32, instanceId: int32 }],
    IntensifyRoleEquipRequest: [9990, IntensifyRoleEquipRequest],
    AwakeRoleEquipRequest: [9991, AwakeRoleEquipRequest],
    RoleEquipDecompose: [9992, { infos: list(RoleEquipDecomposeInfo) }],
    RoleEquipFlushEntry: [9993, RoleEquipFlushEntry],
    RoleEquipFlushEntrySave: [9994, { instanceId: int32 }],
    RoleEquipLock: [9995, { instanceId: int32, lock: bool }],
    RoleEquipSelectResonateAttr: [9996, { instanceId: int32, attrId: int32 }],
    RoleEquipAwaken: [9997, RoleEquipAwaken],
  },
  on: {
    GetRoleEquipMsg: [9985, GetRoleEquipMsg],
    DelRoleEquipMsg: [9986, { instanceIds: list(int32) }],
    RoleEquipResponse: [9987, RoleEquipResponse],
    OneKeyUpRoleEquipResponse: [9988, { updates: list(RoleEquipmentInfo) }],
    UnequipRoleResponse: [9989, { update: RoleEquipmentInfo }],
    IntensifyRoleEquipResponse: [9990, IntensifyRoleEquipResponse],
    AwakeRoleEquipResponse: [9991, { instanceId: int32, id: int32, camp: enumOf<ECampType>(), attrId: int32 }],
    RoleEquipDecomposeResponse: [9992, { instanceIds: list(int32) }],
    RoleEquipFlushEntryResponse: [9993, RoleEquipFlushEntryResponse],
    RoleEquipFlushEntrySaveResponse: [9994, { instanceId: int32, entryIds: list(int32) }],
    RoleEquipLockResponse: [9995, { instanceId: int32, lock: bool }],
    RoleEquipSelectResonateAttrResponse: [9996, { instanceId: int32, attrId: int32 }],
    RoleEquipAwakenResponse: [9997, { instanceId: int32, success: bool, awakenLevel: int32 }],
  },
}) {}

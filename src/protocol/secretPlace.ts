import type { ECampType, SecretPlaceOperateType } from '#enums';
import { bool, enumOf, int32, int64, list, message, milliseconds, service } from './wire';

export class SecretPlaceGoods extends message({ id: int32, num: int64 }) {}

/** A role at work on a point of the map. */
export class SecretPlaceTask extends message({
  pointId: int32,
  /** The owned role that was sent, and its id in the tables. */
  id: int32,
  roleId: int32,
  roleQua: int32,
  level: int32,
  /** What it will bring. */
  goods: list(SecretPlaceGoods),
  /** Added to that, in 1/10000. */
  rate: int32,
  startTime: milliseconds,
  endTime: milliseconds,
}) {}

export class SecretPlaceMap extends message({
  /** 0 while none is chosen. */
  mapId: int32,
  passPoints: list(int32),
  /** Points that the player may act on. */
  lightPoints: list(int32),
  taskPoints: list(SecretPlaceTask),
  goods: list(SecretPlaceGoods),
}) {}

export class SecretPlacePoint extends message({ point: int32, level: int32 }) {}

/** What all points of a camp add up to. */
export class SecretPlaceCampLevel extends message({ type: enumOf<ECampType>(), level: int32 }) {}

export class SecretPlaceGetInfo extends message({
  endTime: milliseconds,
  count: int32,
  unLockMaps: list(int32),
  /** Maps that can be unlocked. */
  activityMaps: list(int32),
  /** The one-key exploration was bought. */
  oneKeyStatus: bool,
  currentMap: SecretPlaceMap,
  /** Maps that cannot be run again in this period. */
  spentMaps: list(int32),
}) {}

export class SecretPlaceOperateMoveRequest extends message({
  pointId: int32,
  type: enumOf<SecretPlaceOperateType>(),
  /** The role sent to the point. */
  roleId: int32,
}) {}

export class SecretPlaceOperateMove extends message({
  type: enumOf<SecretPlaceOperateType>(),
  /** The move passed the point, too. */
  isAutoPass: bool,
  pointId: int32,
  task: SecretPlaceTask,
  /** Above 0, a map that can be unlocked now. */
  activeMapId: int32,
}) {}

export class SecretPlaceResonanceGetInfo extends message({
  campTotalLevel: list(SecretPlaceCampLevel),
  pointInfo: list(SecretPlacePoint),
  resetCount: int32,
}) {}

export class SecretPlaceResonanceUpLevel extends message({
  type: enumOf<ECampType>(),
  /** The level of the camp. */
  level: int32,
  point: SecretPlacePoint,
}) {}

export class SecretPlaceService extends service('SecretPlaceService', {
  send: {
    SecretPlaceGetInfoRequest: [26369, {}, 'repeatable'],
    SecretPlaceLockMapRequest: [26370, { mapId: int32 }],
    SecretPlaceSelectMapRequest: [26371, { mapId: int32 }],
    SecretPlaceOperateMoveRequest: [26372, SecretPlaceOperateMoveRequest],
    SecretPlaceDispatchRewardRequest: [26373, {}],
    SecretPlaceComeBackRequest: [26374, {}],
    SecretPlaceOperateOneKeyRequest: [26375, {}],
    SecretPlaceResonanceRequest: [26376, {}, 'repeatable'],
    SecretPlaceResonanceUpLevelRequest: [26377, { point: int32 }],
    SecretPlaceResonanceResetRequest: [26378, {}],
    SecretPlaceOperateOneKeyUnlockRequest: [26379, {}, 'repeatable'],
  },
  on: {
    SecretPlaceGetInfo: [26369, SecretPlaceGetInfo],
    SecretPlaceLockMap: [26370, { mapId: int32 }],
    SecretPlaceSelectMap: [26371, { currentMap: SecretPlaceMap, count: int32 }],
    SecretPlaceOperateMove: [26372, SecretPlaceOperateMove],
    SecretPlaceDispatchReward: [26373, { goods: list(SecretPlaceGoods) }],
    SecretPlaceComeBack: [
      26374,
      { endTime: milliseconds, count: int32, unLockMaps: list(int32), activityMap: list(int32) },
    ],
    SecretPlaceOperateOneKey: [26375, { currentMap: SecretPlaceMap, activeMapId: int32 }],
    SecretPlaceResonanceGetInfo: [26376, SecretPlaceResonanceGetInfo],
    SecretPlaceResonanceUpLevel: [26377, SecretPlaceResonanceUpLevel],
    SecretPlaceResonanceReset: [26378, SecretPlaceResonanceGetInfo],
    SecretPlaceOperateOneKeyUnlock: [26379, { oneKeyStatus: bool }],
  },
}) {}

import type { EAttributeType, EFormationType, EHeadResType, ErrorCode } from '#enums';
import { DestinyGridItemInfo } from './destinyGrid';
import { GodWareItemInfo } from './godWare';
import { FormationRole, RewardItemInfo } from './records';
import { RoleTalentAttrInfo } from './role';
import { RoleEquipmentInfo } from './roleEquip';
import { bool, enumOf, int32, int64, list, message, milliseconds, service, text } from './wire';

export class ResourceInfo extends message({ type: enumOf<EHeadResType>(), number: int64 }) {}

/** How many of a recoverable resource or good were bought in this period. */
export class RecoverInfo extends message({ id: int32, number: int32 }) {}

/** What anybody may know of a player. */
export class PlayerDetail extends message({
  playerId: int64,
  name: text,
  serverName: text,
  /** Empty without a guild. */
  guildName: text,
  /** The furthest campaign stage passed. */
  stageId: int32,
  useIcon: int32,
  useFrame: int32,
  level: int32,
  power: int64,
  sex: int32,
  vipLevel: int32,
  /** 0 while the player is in the game. */
  logoutTime: milliseconds,
}) {}

export class RoleAttributeInfo extends message({ id: enumOf<EAttributeType>(), value: int64 }) {}

/** Another player's role with its gear. */
export class PlayerRoleDetail extends message({
  roleId: int32,
  level: int32,
  quality: int32,
  power: int64,
  /** By slot. */
  talents: list(int32),
  gridInfos: list(DestinyGridItemInfo),
  godWareInfo: GodWareItemInfo,
  /** The role's weapon. */
  godwareId: int32,
  godwareLevel: int32,
  equips: list(RoleEquipmentInfo),
  /** With all that its owner adds, which the viewer cannot know. */
  attributes: list(RoleAttributeInfo),
  talentAttrs: list(RoleTalentAttrInfo),
}) {}

export class PlayerFormation extends message({
  type: enumOf<EFormationType>(),
  power: int64,
  roles: list(FormationRole),
}) {}

export class ErrorCodeMsg extends message({
  code: enumOf<ErrorCode>(),
  /** The refused request. */
  msgId: int32,
}) {}

export class ResourceUpdateMsg extends message({
  /** Kinds that are missing have not changed. */
  infos: list(ResourceInfo),
}) {}

export class GetPlayerRequest extends message({
  playerId: int64,
  /** 0. */
  type: int32,
}) {}

export class GetVortexInfoResp extends message({
  /** The highest level of the mystical realm passed. */
  level: int32,
}) {}

export class ChallengeVortexReq extends message({
  stageId: int32,
  /** The level's own fighters by slot, 0 for an empty one. */
  roleIds: list(int32),
}) {}

export class GeneralService extends service('GeneralService', {
  send: {
    ErrorReport: [32517, {}],
    GetPlayerRequest: [32519, GetPlayerRequest, 'repeatable'],
    GetPlayerFormationRequest: [32520, { playerId: int64, types: list(enumOf<EFormationType>()) }, 'repeatable'],
    BuyRecoverResourceRequest: [32522, { id: int32, number: int32 }],
    BuyRecoverGoodsRequest: [32523, { id: int32, number: int32 }],
    GetOtherRoleRequest: [32524, {}],
    GetPlayerFromCrossRequest: [32525, {}],
    GetOtherRoleFromCrossRequest: [32526, {}],
    BuyDailyResourceRequest: [32528, { id: int32, number: int32 }],
    SaveBattleSpeedRequest: [32529, { speedIndex: int32, isAuto: bool }, 'repeatable'],
    UpdateFirstFailStatusRequest: [32530, {}],
    ModifyPresetsFormationRequest: [32532, {}],
    DelPresetsFormationRequest: [32533, {}],
    ChallengeVortexReq: [32536, ChallengeVortexReq],
  },
  on: {
    ErrorCodeMsg: [32513, ErrorCodeMsg],
    RewardMsg: [32514, { items: list(RewardItemInfo) }],
    ResourceUpdateMsg: [32515, ResourceUpdateMsg],
    ServerInfoMsg: [32516, {}],
    GetRecoverGoodsMsg: [32518, { infos: list(RecoverInfo) }],
    GetPlayerMsg: [32519, { info: PlayerDetail, roles: list(PlayerRoleDetail) }],
    GetPlayerFormationMsg: [32520, { playerId: int64, formations: list(PlayerFormation) }],
    GetRecoverResourceMsg: [32521, { infos: list(RecoverInfo) }],
    BuyRecoverGoodsResponse: [32523, { info: RecoverInfo }],
    GetOtherRoleResponse: [32524, {}],
    GetDailyResourceMsg: [32527, { infos: list(RecoverInfo) }],
    BuyDailyResourceResponse: [32528, { info: RecoverInfo }],
    SaveBattleSpeedResponse: [32529, { speedIndex: int32, isAuto: bool }],
    SendFirstFailStatusMsg: [32530, { status: int32 }],
    PresetsFormationMsg: [32531, {}],
    ModifyPresetsFormationResponse: [32532, {}],
    DelPresetsFormationResponse: [32533, {}],
    AdvertMsg: [32534, {}],
    GetVortexInfoResp: [32535, GetVortexInfoResp],
  },
}) {}

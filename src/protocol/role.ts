import type { EFormationType, EQualityType } from '#enums';
import { RewardItemInfo, ValueInfo } from './records';
import { bool, enumOf, int32, int64, list, message, service } from './wire';

/** The attribute chosen for a talent. */
export class RoleTalentAttrInfo extends message({
  pos: int32,
  /** 0 adds nothing yet. */
  level: int32,
  /** Places, from 1, in the list of attributes that the position offers. */
  number: list(int32),
}) {}

/** An owned role. */
export class IRoleInfo extends message({
  /** Unique among the player's roles; below 0 for a role that a game mode lends. */
  instanceId: int32,
  id: int32,
  level: int32,
  quality: enumOf<EQualityType>(),
  starlevel: int32,
  linkId: int32,
  /** 1 while the preaching platform raises the level. */
  area: int32,
  /** The role's own level, without the preaching platform. */
  orginLevel: int32,
  artifactId: int32,
  artifactLevel: int32,
  gridLock: bool,
  godwareId: int32,
  exp: int64,
  lock: bool,
  /** By slot; 0 for an empty one. */
  talentIds: list(int32),
  talentAttrs: list(RoleTalentAttrInfo),
}) {}

export class FormationInfo extends message({
  type: enumOf<EFormationType>(),
  /** By slot; 0 for an empty one. */
  roleIds: list(int32),
  jointSpellIds: list(int32),
}) {}

/** A role's entry in the codex. */
export class RoleBookInfo extends message({
  /** The role's id in the tables, not that of an owned role. */
  roleId: int32,
  /** 0 until it is activated. */
  level: int32,
  /** The level that it may be raised to. */
  number: int32,
}) {}

export class RoleBookAwardInfo extends message({
  roleId: int32,
  /** A story gift's quality in `v1`; it was claimed unless `v2` is 0. */
  status: list(ValueInfo),
}) {}

export class FormationLikeInfo extends message({ id: int32, count: int32 }) {}

export class RoleQualityInfo extends message({ roleId: int32, quality: enumOf<EQualityType>() }) {}

export class RoleQualityUpInfo extends message({
  roleId: int32,
  /** The roles spent on it; for a spirit body its item's id, once for each unit. */
  targetRoleIds: list(int32),
}) {}

export class UpRoleLevelRequest extends message({
  roleId: int32,
  /** Levels to gain. */
  count: int32,
}) {}

export class UpRoleLevelResponse extends message({
  roleId: int32,
  level: int32,
  orginLevel: int32,
  area: int32,
  /** Levels gained. */
  count: int32,
}) {}

export class BuyRolePackResponse extends message({
  /** How many roles the player can hold. */
  packNum: int32,
}) {}

export class WashingRoleResponse extends message({
  roleId: int32,
  level: int32,
  /** The first of the returned costs, the others follow. */
  target: RewardItemInfo,
  rewards: list(RewardItemInfo),
}) {}

export class RebornRoleResponse extends message({
  roleId: int32,
  quality: enumOf<EQualityType>(),
  /** The returned role. */
  target: RewardItemInfo,
  rewards: list(RewardItemInfo),
}) {}

export class FormationRequest extends message({
  type: enumOf<EFormationType>(),
  roleIds: list(int32),
  jointSpellIds: list(int32),
  /** What the battle adds, such as the legend arena's grade. */
  params: list(int32),
}) {}

export class GetRebornRolesResponse extends message({
  instanceId: int32,
  target: RewardItemInfo,
  items: list(RewardItemInfo),
}) {}

export class FormationLikeRequest extends message({
  /** Likes the recommended line-up, or takes the like back. */
  id: int32,
}) {}

export class FormationLikeInfoRes extends message({
  infos: list(FormationLikeInfo),
  /** The line-ups that the player likes. */
  likeIds: list(int32),
}) {}

export class RoleTalentActiveResp extends message({
  roleId: int32,
  /** By slot, as in the role's record. */
  talentIds: list(int32),
}) {}

export class RoleTalentAttrSelectResp extends message({
  roleId: int32,
  /** Begins anew at level 0. */
  pos: int32,
  number: list(int32),
}) {}

export class RoleTalentAttrResetResp extends message({
  roleId: int32,
  pos: int32,
  /** Like the next one, all that the reset has left, as in the role's record. */
  talentIds: list(int32),
  talentAttrs: list(RoleTalentAttrInfo),
}) {}

export class SendUserFormationMsg extends message({
  /** Types that are missing have not changed. */
  infos: list(FormationInfo),
}) {}

export class RoleService extends service('RoleService', {
  send: {
    LockRoleRequest: [516, { roleId: int32, lock: bool }],
    UpRoleLevelRequest: [517, UpRoleLevelRequest],
    UpRoleQualityRequest: [518, RoleQualityUpInfo],
    OneKeyUpRoleQualityRequest: [519, { infos: list(RoleQualityUpInfo) }],
    BuyRolePackRequest: [521, { number: int32 }],
    LinkRoleRequest: [522, {}],
    UnLinkRoleRequest: [523, {}],
    WashingRoleRequest: [524, { roleId: int32 }],
    DecomposeRoleRequest: [525, { roleIds: list(int32) }],
    RebornRoleRequest: [526, { roleId: int32 }],
    UpLevelRoleBooksRequest: [528, { roleId: int32 }],
    ReceiveRoleBooksRewardRequest: [530, {}],
    ReceiveRoleStoryRewardRequest: [531, {}],
    FormationRequest: [533, FormationRequest],
    ActiveRoleBookNumAttrRequest: [534, {}],
    ActiveRoleJointSpellRequest: [536, {}],
    GetCopyRoleRequest: [537, {}],
    UpdateUserFormationRequest: [539, {}],
    UpdateUserJointSpellRequest: [540, {}],
    GridLockRoleRequest: [541, { roleId: int32, gridLock: bool }],
    LookMemoirsRequest: [543, {}],
    PraiseMemoirsRequest: [544, {}],
    ModifyMemoirsStatusRequest: [545, {}],
    ReceiveMemoirsRewardsRequest: [547, {}],
    GetRebornRolesRequest: [548, { roleId: int32 }, 'repeatable'],
    RoleRecommendRewardRequest: [550, {}],
    SetAutoDecomposeStatus: [556, {}],
    ActiveRoleBookRequest: [557, { roleIds: list(int32) }],
    FormationLikeRequest: [559, FormationLikeRequest],
    FormationLikeInfoRequest: [560, {}, 'repeatable'],
    RoleTalentActiveRequest: [561, { roleId: int32, talentId: int32 }],
    GetRoleBookAwardReq: [562, { roleId: int32 }],
    RoleTalentAttrSelectReq: [563, { roleId: int32, pos: int32, number: list(int32) }],
    RoleTalentAttrLevelUpReq: [564, { roleId: int32, pos: int32 }],
    RoleTalentAttrResetReq: [565, { roleId: int32, pos: int32, talentId: int32 }],
  },
  on: {
    LockRoleResponse: [516, { roleId: int32, lock: bool }],
    UpRoleLevelResponse: [517, UpRoleLevelResponse],
    UpRoleQualityResponse: [518, RoleQualityInfo],
    OneKeyUpRoleQualityResponse: [519, { msgs: list(RoleQualityInfo) }],
    BuyRolePackResponse: [521, BuyRolePackResponse],
    LinkRoleResponse: [522, {}],
    UnLinkRoleResponse: [523, {}],
    WashingRoleResponse: [524, WashingRoleResponse],
    RebornRoleResponse: [526, RebornRoleResponse],
    UpLevelRoleBooksResponse: [528, { info: RoleBookInfo }],
    ReceiveRoleBooksRewardResponse: [530, {}],
    ReceiveRoleStoryRewardResponse: [531, {}],
    FormationResponse: [533, {}],
    ActiveRoleBookNumAttrResponse: [534, {}],
    ActiveRoleJointSpellResponse: [536, {}],
    GetCopyRoleResponse: [537, {}],
    UpdateUserJointSpellResponse: [540, {}],
    GridLockRoleResponse: [541, { roleId: int32, gridLock: bool }],
    LookMemoirsResponse: [543, {}],
    PraiseMemoirsResponse: [544, {}],
    ModifyMemoirsStatusResponse: [545, {}],
    ReceiveMemoirsRewardsResponse: [547, {}],
    GetRebornRolesResponse: [548, GetRebornRolesResponse],
    ActiveRoleBookResponse: [557, { infos: list(RoleBookInfo) }],
    FormationLikeUpdate: [559, { info: FormationLikeInfo, like: bool }],
    FormationLikeInfoRes: [560, FormationLikeInfoRes],
    RoleTalentActiveResp: [561, RoleTalentActiveResp],
    GetRoleBookAwardResp: [562, { info: RoleBookAwardInfo }],
    RoleTalentAttrSelectResp: [563, RoleTalentAttrSelectResp],
    RoleTalentLevelUpResp: [564, { roleId: int32, pos: int32, level: int32 }],
    RoleTalentAttrResetResp: [565, RoleTalentAttrResetResp],
    GetRoleMsg: [576, { infos: list(IRoleInfo), packNum: int32 }],
    DelRoleMsg: [577, { instanceIds: list(int32) }],
    UpdateRoleMsg: [578, { infos: list(IRoleInfo) }],
    GetNewRoleMsg: [579, { infos: list(IRoleInfo) }],
    UpSkillMsg: [580, {}],
    GetRoleBooksMsg: [581, { infos: list(RoleBookInfo), awards: list(RoleBookAwardInfo) }],
    RoleBookUpdate: [582, { infos: list(RoleBookInfo) }],
    UpdateAutoDecomposeMsg: [583, {}],
    GetFormationMsg: [584, { infos: list(FormationInfo) }],
    SendUserFormationMsg: [585, SendUserFormationMsg],
    GetRoleJointSpellListResponse: [586, {}],
    RoleRecommendRewardMsg: [587, {}],
    GetFormationRecommendMsg: [588, {}],
    BuyFormationRecommendGiftResponse: [589, {}],
    SendFreeRebornMsg: [590, {}],
    GetMemoirsMsg: [591, {}],
    TriggerMemoirsMsg: [592, {}],
    UnlockRoleQualityMsg: [593, {}],
    GodWareEffectRoleMsg: [594, {}],
  },
}) {}

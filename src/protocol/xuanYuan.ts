import type { EXuanYuanEventType } from '#enums';
import { bool, enumOf, int32, int64, list, message, milliseconds, service } from './wire';

export class XuanYuanEventInfo extends message({
  /** From 1. */
  pos: int32,
  /** 2 passed, 3 closed, else open. */
  status: int32,
  type: enumOf<EXuanYuanEventType>(),
  npcId: int32,
  arrayId: int32,
  /** Up to 10000 for each enemy place; where two teams stand, the second half is the second team's. */
  hps: list(int32),
  /** Laid out like `hps`. */
  angers: list(int32),
}) {}

export class XuanYuanLayerInfo extends message({ layer: int32, infos: list(XuanYuanEventInfo) }) {}

/** Roles without a record are unhurt and without anger. */
export class XuanYuanRoleHp extends message({ id: int32, hp: int32, anger: int32 }) {}

/** A role that joins the player's own. */
export class XuanYuanNpcRole extends message({
  /** Below 0. */
  instanceId: int32,
  roleId: int32,
  level: int32,
  quality: int32,
  power: int64,
  hp: int32,
  anger: int32,
}) {}

/** The health of the whole party. */
const party = { roleHps: list(XuanYuanRoleHp), npcRoles: list(XuanYuanNpcRole) };

export class GetXuanYuanResponse extends message({
  stageId: int32,
  chapter: int32,
  difficalty: int32,
  /** 1 once the chapter's last box is claimed. */
  status: int32,
  infos: list(XuanYuanLayerInfo),
  /** When it begins anew. */
  endTime: milliseconds,
  /** The node whose buffs are still to be chosen from; 0 for none. */
  buffLayer: int32,
  buffPos: int32,
}) {}

export class GetXuanYuanEventResponse extends message({
  layer: int32,
  pos: int32,
  goodsIds: list(int32),
  npcRoleInfos: list(XuanYuanNpcRole),
  soldIds: list(int32),
}) {}

export class XuanYuanService extends service('XuanYuanService', {
  send: {
    GetXuanYuanRequest: [5377, {}, 'repeatable'],
    GetXuanYuanRolePackRequest: [5378, {}, 'repeatable'],
    GetXuanYuanBuffPackRequest: [5379, {}, 'repeatable'],
    GetXuanYuanEventRequest: [5380, { layer: int32, pos: int32 }, 'repeatable'],
    TriggerXuanYuanEventRequest: [5381, { layer: int32, pos: int32, skip: bool }],
    GetXuanYuanBuffsRequest: [5382, { layer: int32, pos: int32 }, 'repeatable'],
    SelectXuanYuanBuffRequest: [5383, { layer: int32, pos: int32, buffId: int32 }],
    BuyXuanYuanGoodsRequest: [5384, { layer: int32, pos: int32, goodsId: int32 }],
    SelectXuanYuanNpcRequest: [5385, { layer: int32, pos: int32, instanceId: int32 }],
    ReceiveXuanYuanRewardRequest: [5386, {}],
    ResetXuanYuanRequest: [5387, {}],
    EnterXuanYuanNextRequest: [5389, { difficulty: int32 }],
    GetXuanYuanNpcRequest: [5390, {}],
    SelectXuanYuanEventRequest: [5391, {}],
    UseXuanYuanRecoverGoodsRequest: [5393, {}],
    XuanYuanBossPreview: [5394, { chapter: int32, difficulty: int32 }, 'repeatable'],
  },
  on: {
    GetXuanYuanResponse: [5377, GetXuanYuanResponse],
    GetXuanYuanRolePackResponse: [5378, party],
    GetXuanYuanBuffPackResponse: [5379, { buffIds: list(int32) }],
    GetXuanYuanEventResponse: [5380, GetXuanYuanEventResponse],
    TriggerXuanYuanEventResponse: [5381, {}],
    GetXuanYuanBuffsResponse: [5382, { buffIds: list(int32) }],
    SelectXuanYuanBuffResponse: [5383, {}],
    SelectXuanYuanNpcResponse: [5385, {}],
    ReceiveXuanYuanRewardResponse: [5386, {}],
    UpdateXuanYuanRoleHpMsg: [5388, party],
    UpdateXuanYuanMsg: [5392, {}],
    UseXuanYuanRecoverGoodsResponse: [5393, {}],
    XuanYuanBossPreviewResp: [5394, { npcId: int32, chapter: int32, difficalty: int32 }],
    XuanYuanReliveRole: [5395, { id: int32 }],
  },
}) {}

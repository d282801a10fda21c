import type { EAttributeType } from '#enums';
import { RewardItemInfo } from './records';
import { bool, enumOf, int32, int64, list, message, service } from './wire';

export class EndlessTowerAttr extends message({ attrType: enumOf<EAttributeType>(), attrValue: int64 }) {}

/** A role that fights for the player in the tower. */
export class EndlessTowerRole extends message({
  instanceId: int32,
  roleId: int32,
  level: int32,
  quality: int32,
  /** The configured fighter whose attributes the role has; 0 for its own. */
  npcId: int32,
}) {}

/** A draw kept in one of a pool's slots, 1 to 3. */
export class EndlessTowerRecruitSave extends message({ recruit_index: int32, decomposes: list(RewardItemInfo) }) {}

export class EndlessTowerLayerRecord extends message({ rank: int32 }) {}

const progress = {
  level: int32,
  /** Layers passed of this level. */
  layerId: list(int32),
  /** Layers passed in all. */
  myLayerNum: int32,
  attr: list(EndlessTowerAttr),
  myRank: int32,
  roles: list(EndlessTowerRole),
  /** The tower's pool in effect; 0 for none. */
  nextRecruitLevel: int32,
};

export class EndlessTowerInfoRequest extends message({
  /** A pool: 0 the endless one, 1 the tower's. */
  type: int32,
}) {}

export class EndlessTowerInfo extends message({
  ...progress,
  /** Roles that a draw has revealed before. */
  highQuaRoles: list(int32),
  layerRecord: list(EndlessTowerLayerRecord),
  /** The endless pool's; those of the tower's pool end in 2. */
  recruits: list(EndlessTowerRecruitSave),
  recruits2: list(EndlessTowerRecruitSave),
  /** The last draw, until it is saved. */
  decomposes: list(RewardItemInfo),
  decomposes2: list(RewardItemInfo),
  /** The last draw was saved. */
  recruitStatus: bool,
  recruitStatus2: bool,
  useItem: bool,
  useItem2: bool,
  firstRecruit: bool,
  firstRecruit2: bool,
  recruitId: int32,
  recruitCount: int32,
}) {}

export class EndlessTowerLayerRewardRequest extends message({
  layerId: int32,
  /** The role or reward chosen, where a layer offers one. */
  roleId: int32,
}) {}

export class EndlessTowerRecruitReward extends message({
  type: int32,
  /** Nothing was taken when it is empty. */
  decomposes: list(RewardItemInfo),
  firstRecruit: bool,
  recruitId: int32,
  recruitCount: int32,
}) {}

export class EndlessTowerRefresh extends message({
  ...progress,
  layerRecord: list(EndlessTowerLayerRecord),
  /** The pool that `useItem` is of. */
  type: int32,
  useItem: bool,
}) {}

export class EndlessTowerService extends service('EndlessTowerService', {
  send: {
    EndlessTowerInfoRequest: [24833, EndlessTowerInfoRequest, 'repeatable'],
    EndlessTowerLayerRewardRequest: [24834, EndlessTowerLayerRewardRequest],
    EndlessTowerRecruitReplaceRequest: [24835, { replaceId: int32, type: int32 }],
    EndlessTowerRecruitRequest: [24836, { type: int32 }],
    EndlessTowerRecruitRewardRequest: [24837, { replaceId: int32, type: int32 }],
    EndlessTowerChallengeRequest: [24838, { layerId: int32, skip: bool }],
    EndlessTowerRankInfoRequest: [24839, {}],
    EndlessTowerTipsRequest: [24841, { starTips: int32, levelTips: int32 }],
  },
  on: {
    EndlessTowerInfo: [24833, EndlessTowerInfo],
    EndlessTowerLayerReward: [24834, { layerId: int32, roles: EndlessTowerRole }],
    EndlessTowerRecruitReplace: [24835, { type: int32, recruit: EndlessTowerRecruitSave }],
    EndlessTowerRecruitInfo: [24836, { type: int32, newItem: list(RewardItemInfo), useItem: bool }],
    EndlessTowerRecruitReward: [24837, EndlessTowerRecruitReward],
    EndlessTowerChallenge: [24838, {}],
    EndlessTowerRank: [24839, {}],
    EndlessTowerRefresh: [24840, EndlessTowerRefresh],
    EndlessTowerTips: [24841, {}],
  },
}) {}

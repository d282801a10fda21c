import type {
  EAttributeType,
  ECampType,
  EHomeBuildID,
  EHomeGodResonanceType,
  EHomeRaffleType,
  EHomeSecretPointType,
  EHomeSkillType,
  EQualityType,
  HomeAchevementType,
} from '#enums';
import { dict, enum16, int32, list, listOf, rec, seconds, table, text, textId, uint32 } from './codec';
import { AttributeInfo, ConsumeInfo, RewardInfo } from './shared';

export class PositionInfo extends table('PositionInfo', {
  x: int32,
  y: int32,
}) {}

export class HomePointPos extends table('HomePointPos', {
  x: int32,
  y: int32,
}) {}

export class HomeBuildTpl extends table('HomeBuildTpl', {
  /** Order of drawing; the buildings are told by `index`. */
  id: uint32,
  /** 0 is the main building. */
  index: uint32,
  buildID: enum16<EHomeBuildID>(),
  name: text,
  position: rec(() => PositionInfo),
}) {}

export class HomeBuildLevelTpl extends table('HomeBuildLevelTpl', {
  id: uint32,
  level: uint32,
  /** From this level to the next. */
  cost: listOf(() => ConsumeInfo),
  /** What it produces. */
  type: rec(() => RewardInfo),
  /** Hundredths of a unit a second. */
  speed: uint32,
  capacity: uint32,
  buildProgress: uint32,
  buildID: enum16<EHomeBuildID>(),
}) {}

export class HomeMainBuildLevelTpl extends table('HomeMainBuildLevelTpl', {
  id: uint32,
  /** From this level to the next. */
  cost: listOf(() => ConsumeInfo),
  level: uint32,
  subBuildMaxLevel: uint32,
  /** Buildings that this level opens. */
  unlockBuildIndex: list(uint32),
  raffleUpReward: listOf(() => RewardInfo),
  rafflePlunderReward: listOf(() => RewardInfo),
  raffleSeniorPlunderReward: listOf(() => RewardInfo),
}) {}

export class HomeBuildDict extends table('HomeBuildDict', {
  builds: listOf(() => HomeBuildTpl),
  buildLevels: listOf(() => HomeBuildLevelTpl),
  mainBuildLevels: listOf(() => HomeMainBuildLevelTpl),
}) {}

export class HomeAchievementTpl extends table('HomeAchievementTpl', {
  id: uint32,
  type: enum16<HomeAchevementType>(),
  targetValue: uint32,
  desc: text,
  reward: listOf(() => RewardInfo),
}) {}

export class HomeAchievementDict extends dict('HomeAchievementDict', () => HomeAchievementTpl) {}

export class HomeSkillTpl extends table('HomeSkillTpl', {
  skillId: uint32,
  skillType: enum16<EHomeSkillType>(),
  /** Head of the family; a main skill names itself. */
  mainSkillId: uint32,
  icon: text,
  name: text,
  /** `kind_id_value`, for a main skill. */
  openConditions: text,
  /** From level 0 up. */
  level: listOf(() => HomeSkillLevelTpl),
}) {}

export class HomeSkillLevelTpl extends table('HomeSkillLevelTpl', {
  id: uint32,
  /** Id of RoleSkillTpl; 0 for none. */
  skillId: uint32,
  /** Skill that the list shows from this level on; 0 for none. */
  skillDisplay: uint32,
  mainHomeSkillId: uint32,
  level: uint32,
  /** Skill of the family that this level opens; 0 for none. */
  unlockSkillList: uint32,
  /** `kind_skill_level` that the next level asks for. */
  conditions: text,
  /** From this level to the next. */
  cost: listOf(() => ConsumeInfo),
  attribute: listOf(() => AttributeInfo),
  passiveSkill: list(uint32),
}) {}

export class HomeSkillDict extends dict('HomeSkillDict', () => HomeSkillTpl) {}

export class HomeRaffleTpl extends table('HomeRaffleTpl', {
  id: uint32,
  reward: listOf(() => RewardInfo),
  type: enum16<EHomeRaffleType>(),
  lv: uint32,
  /** `kind_id_reels`: the symbol, and how many of the three reels show it. */
  show: text,
}) {}

export class HomeRaffleDict extends dict('HomeRaffleDict', () => HomeRaffleTpl) {}

export class HomeRaffleAwardTpl extends table('HomeRaffleAwardTpl', {
  id: uint32,
  reward: listOf(() => RewardInfo),
  index: uint32,
}) {}

export class HomeRaffleAwardDict extends dict('HomeRaffleAwardDict', () => HomeRaffleAwardTpl) {}

export class HomeGodResonanceMapTpl extends table('HomeGodResonanceMapTpl', {
  pointId: uint32,
  campType: enum16<ECampType>(),
  /** With y growing downwards. */
  pos: rec(() => HomePointPos),
  connectPoint: list(uint32),
  attrType: enum16<EAttributeType>(),
  levelLimit: uint32,
  skillCost: listOf(() => ConsumeInfo),
  /** Whose skill a ROLE_SKILL point opens. */
  roleId: uint32,
  skill: uint32,
  pointType: enum16<EHomeGodResonanceType>(),
  /** The last one is the highest. */
  levels: listOf(() => HomeGodResonanceLevelTpl),
}) {}

export class HomeGodResonanceLevelTpl extends table('HomeGodResonanceLevelTpl', {
  pointType: enum16<EHomeGodResonanceType>(),
  level: uint32,
  /** From the level before to this one. */
  cost: listOf(() => ConsumeInfo),
  /** In place of what the level before gave. */
  attr: listOf(() => AttributeInfo),
}) {}

export class HomeGodResonanceMapDict extends dict('HomeGodResonanceMapDict', () => HomeGodResonanceMapTpl) {}

export class HomeSecretPlaceMapTpl extends table('HomeSecretPlaceMapTpl', {
  mapId: uint32,
  /** Points that the map has; also the id of a map. */
  mapType: uint32,
  cost: listOf(() => ConsumeInfo),
  resetCount: uint32,
  unlockCount: uint32,
  /** `least_most` that exploring adds, in 1/10000. */
  rate: text,
  recommendQuality: enum16<EQualityType>(),
  minQuality: enum16<EQualityType>(),
  name: textId,
  desc: textId,
}) {}

export class HomeSecretPlacePointTpl extends table('HomeSecretPlacePointTpl', {
  /** Among the points of the same `mapType`. */
  pointId: uint32,
  mapType: uint32,
  pos: rec(() => HomePointPos),
  pointType: enum16<EHomeSecretPointType>(),
  connectPoint: list(uint32),
  reward: listOf(() => RewardInfo),
  time: seconds,
}) {}

export class HomeSecretPlaceMapDict extends table('HomeSecretPlaceMapDict', {
  map: listOf(() => HomeSecretPlaceMapTpl),
  point: listOf(() => HomeSecretPlacePointTpl),
}) {}

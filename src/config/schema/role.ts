import type { ECampAttributeType, ECampType, EGeniusType, EOutlineType, EQualityType, ESex } from '#enums';
import { bool, dict, enum16, enumU32, int32, list, listOf, rec, table, text, textId, uint32 } from './codec';
import { AttributeInfo, RewardInfo } from './shared';

/** A role. Its basic attack has no row among the skills: the id of the role stands for it. */
export class RoleTpl extends table('RoleTpl', {
  id: uint32,
  name: textId,
  sex: enum16<ESex>(),
  quality: enum16<EQualityType>(),
  qualityOne: uint32,
  /** The highest quality that the role can reach. */
  qualityMax: enum16<EQualityType>(),
  genius: enum16<EGeniusType>(),
  /** Shown with a mark of its own. */
  core: bool,
  outline: enum16<EOutlineType>(),
  camp: enum16<ECampType>(),
  /** The codex shows the role unless this is 0. */
  onShow: uint32,
  openDay: uint32,
  attribute: listOf(() => AttributeInfo),
  /** Growth of `attribute` a level; attributes that it lacks do not grow. */
  levelUp: listOf(() => AttributeInfo),
  normalAttack: uint32,
  /** The anger skill. */
  skill: uint32,
  passiveSkill: list(uint32),
  /** Further skills that come with `skill`. */
  serverSkill: rec(() => ServerSkillInfo),
  /** Entry k comes with entry k of `passiveSkill`. */
  serverPassiveSkill: listOf(() => ServerSkillInfo),
  skillHeji: uint32,
  bondage: uint32,
  description: textId,
  npcDescription: textId,
  /** Picture number of head, bust, portrait and figure. */
  image: uint32,
  soulCardId: uint32,
  soulCardNum: uint32,
  /** Pieces that summon the role. */
  mergeCardNum: uint32,
  bestQuality: uint32,
  initStarLevel: uint32,
  maxStarLevel: uint32,
  posRoleStatic: uint32,
  posRolePaint: rec(() => RolePaintPosInfo),
  posRoleFight: uint32,
  /** Where the role comes from. */
  location: textId,
  /** Second line of `location`. */
  location2: textId,
  roleTd: uint32,
  /** A banner goes before the anger skill. */
  skillShow: bool,
  /** Recommended sky books. */
  skybookId: list(uint32),
  /** Recommended talents, one for each place. */
  talentId: list(uint32),
  /** Recommended destiny grids: item ids. */
  destinyId: list(uint32),
  /** Ids of FormationRecommendTpl. */
  recommendId: list(uint32),
  /** For the role book, by rising quality. */
  storyGift: listOf(() => RoleStoryGiftInfo),
}) {}

/** Where the portrait stands on the role screen. */
export class RolePaintPosInfo extends table('RolePaintPosInfo', {
  x: int32,
  y: int32,
  /** 1 is the size of the picture. */
  scale: uint32,
}) {}

export class ServerSkillInfo extends table('ServerSkillInfo', {
  skillId: uint32,
  /** The last digit is the level, which follows the skill that they come with. */
  otherSkillId: list(uint32),
}) {}

export class RoleStoryGiftInfo extends table('RoleStoryGiftInfo', {
  /** What the role book must have reached. */
  quality: enum16<EQualityType>(),
  reward: rec(() => RewardInfo),
}) {}

export class RoleDict extends dict('RoleDict', () => RoleTpl) {}

/** Rows of a role stand together, by rising level. */
export class RoleBooksTpl extends table('RoleBooksTpl', {
  id: uint32,
  roleId: uint32,
  level: enumU32<EQualityType>(),
  attributes: listOf(() => AttributeInfo),
}) {}

export class RoleBooksDict extends dict('RoleBooksDict', () => RoleBooksTpl) {}

/** What a role says: names of voice files. */
export class SoundTpl extends table('SoundTpl', {
  /** Role id. */
  id: uint32,
  soundNum: uint32,
  fightIndex: uint32,
  sound1: text,
  sound2: text,
  /** Also heard with the anger skill. */
  sound3: text,
}) {}

export class SoundDict extends dict('SoundDict', () => SoundTpl) {}

/** What the camps in a line-up bring. Of the rows that hold, the one with the highest id counts. */
export class CampAttributeTpl extends table('CampAttributeTpl', {
  id: uint32,
  type: enum16<ECampAttributeType>(),
  /** Roles of one camp. */
  samecamp: uint32,
  /** Roles of a second camp; 0 needs none. */
  othercamp: uint32,
  attribute: listOf(() => AttributeInfo),
  /** Filled with the two numbers. */
  details: textId,
  sort: uint32,
}) {}

export class CampAttributeDict extends dict('CampAttributeDict', () => CampAttributeTpl) {}

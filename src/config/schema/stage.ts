import type { ECampType, EDifficulty, EEventType, EQualityType, EStageType } from '#enums';
import { dict, enum16, int32, list, listOf, rec, seconds, table, text, textId, uint16, uint32 } from './codec';
import { AttributeInfo, PosInfo, RewardInfo } from './shared';

/** Stages of a chapter have consecutive ids; the last row is the last stage. */
export class StageDataTpl extends table('StageDataTpl', {
  id: uint32,
  /** Number of the chapter: `id` of StageMapInfoTpl. */
  mapid: uint32,
  difficulty: enum16<EDifficulty>(),
  /** Place in the chapter, from 1. */
  stageid: uint32,
  type: enum16<EStageType>(),
  /** Shown as it stands, such as "1-1". */
  stagename: text,
  description: textId,
  /** Line-up of the first wave: ids of NpcInstanceTpl joined by `,`. */
  npc: text,
  /** Line-up of the second wave. If it is empty, the third wave comes second. */
  npc2: text,
  npc3: text,
  bossIndex: uint32,
  money: uint32,
  exp: uint32,
  roleExp: uint32,
  drop: text,
  dropShow: uint32,
  fightBg: uint32,
  reqiureLevel: uint32,
  recommendPower: uint32,
  explain: textId,
  /** Coins for each idle period. The next two fields also count for each. */
  hangupMoney: uint32,
  hangupExp: uint32,
  hangupRoleExp: uint32,
  /** For each thing of the next field, once in how many periods it is found; joined by `|`. */
  hangupDrop: text,
  /** What idling may find. */
  hangupDropShow: listOf(() => RewardInfo),
  experienceOnlineTime: uint32,
  experienceEventMax: uint32,
  practiceId: uint32,
  stateNum: uint32,
  statePracticeId: uint32,
  statePracticeAdd: uint32,
  skipStageId: uint32,
  destiny: uint32,
  eventType: enum16<EEventType>(),
  /** Ids of StageMissionTpl for the three stars, joined by `|`. */
  mission: text,
  /** A stronger line-up may win at once. */
  pressPower: uint32,
  heros: uint32,
  /** What one use of the golden hand brings. */
  goldFinger: uint32,
  /** Not 0 presents the boss before the fight. */
  bossShow: uint32,
  /** Longest idle time that counts, before privileges. */
  hangUpLimit: seconds,
  bossIndex2: uint32,
  bossIndex3: uint32,
  bossShow2: uint32,
  bossShow3: uint32,
  recommendPower2: uint32,
  recommendPower3: uint32,
}) {}

export class StageDataDict extends dict('StageDataDict', () => StageDataTpl) {}

/** A chapter. Keys: `mapId`. */
export class StageMapInfoTpl extends table('StageMapInfoTpl', {
  /** Number of the chapter. */
  id: uint32,
  mapId: uint32,
  name: textId,
  /** Tab of the world map, from 1. */
  area: uint16,
  areaName: textId,
  mapImg: text,
  pointImp: text,
  nextMapImg: text,
  nextBossImg: uint32,
  /** On the world map. */
  coordinate: rec(() => PosInfo),
  detail: text,
  /** 2 does not begin an area. */
  type: uint32,
}) {}

export class StageMapDict extends dict('StageMapDict', () => StageMapInfoTpl) {}

export class StageMissionTpl extends table('StageMissionTpl', {
  id: uint32,
  name: text,
  type: uint32,
  /** What the line-up must be, for missions from 9 on. */
  condition: text,
}) {}

export class StageMissionTplDict extends dict('StageMissionTplDict', () => StageMissionTpl) {}

/** Keys: stage ids. */
export class StageTargetRewardTpl extends table('StageTargetRewardTpl', {
  /** 0 gives no reward. */
  id: uint32,
  type: uint32,
  target: uint32,
  targetChapter: uint32,
  reward: listOf(() => RewardInfo),
  kind: uint32,
  display: uint32,
  icon: uint32,
  videoIcon: uint32,
  video: uint32,
}) {}

export class StageTargetTplDict extends dict('StageTargetTplDict', () => StageTargetRewardTpl) {}

export class NpcInstanceTpl extends table('NpcInstanceTpl', {
  id: uint32,
  roleId: uint32,
  level: uint16,
  quality: enum16<EQualityType>(),
  camp: enum16<ECampType>(),
  /** Used at skill level 1, as are the passive ones. */
  skill: uint32,
  passiveSkill: list(uint32),
  attribute: listOf(() => AttributeInfo),
  /** Figure; 0 takes that of the role. */
  image: uint32,
  lifebarOffsetY: int32,
  /** Bars of a boss; 0 shows an ordinary one. */
  lifebarNum: int32,
  desc: textId,
}) {}

export class NpcInstanceDict extends dict('NpcInstanceDict', () => NpcInstanceTpl) {}

export class MysticalDictTpl extends table('MysticalDictTpl', {
  /** From 1, one after the other. */
  stageId: uint32,
  stageName: textId,
  desc: textId,
  enemyAnalysis: textId,
  copingStrategy: textId,
  /** Ids of DialogTpl joined by `,`. */
  postwarDialog: text,
  npcList: list(uint32),
  /** Places that are open to the player, from 1; also the most roles. */
  locakPos: list(uint32),
  /** Whom the player may field instead of own roles. */
  myNpc: list(uint32),
  /** Who stands there already: `npc_place` joined by `|`, places from 1. */
  fixFormation: text,
  reward: listOf(() => RewardInfo),
  condition: text,
}) {}

export class MysticalDict extends dict('MysticalDict', () => MysticalDictTpl) {}

export class LoadingBgTpl extends table('LoadingBgTpl', {
  /** From this stage on. */
  stageId: uint32,
  /** `loading` and the number of the picture. */
  loadingBg: text,
}) {}

export class LoadingBgArray extends table('LoadingBgArray', {
  items: listOf(() => LoadingBgTpl),
}) {}

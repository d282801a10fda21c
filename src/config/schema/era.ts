import { dict, listOf, rec, table, text, textId, uint32 } from './codec';
import { PosInfo, RewardInfo } from './shared';

export class EraCharacterTpl extends table('EraCharacterTpl', {
  id: uint32,
  characterId: uint32,
  characterBg: text,
  tabsBg: text,
  /** `1_stage` of the campaign, and `&` with anything behind it when all boxes must be found, too. */
  characterOpenNeed: text,
  charaterName: textId,
}) {}

export class EraCharacterTplDict extends dict('EraCharacterTplDict', () => EraCharacterTpl) {}

export class EraStageTpl extends table('EraStageTpl', {
  id: uint32,
  stageId: uint32,
  characterId: uint32,
  rewards: listOf(() => RewardInfo),
  mapId: uint32,
  stagePosIdx: uint32,
  /** `1_stage` of the campaign, and `&2_station_share`: how much of a station must be explored, in 1/10000. */
  openStageNeed: text,
  birthPos: rec(() => PosInfo),
  stageImage: text,
  stageName: text,
  stageDesc: textId,
  mapDesc: textId,
}) {}

export class EraStageTplDict extends dict('EraStageTplDict', () => EraStageTpl) {}

export class EraStageRewardTpl extends table('EraStageRewardTpl', {
  id: uint32,
  boxId: uint32,
  mapId: uint32,
  characterId: uint32,
  /** 1 small, 2 big. */
  boxType: uint32,
  rewards: listOf(() => RewardInfo),
  stageId: uint32,
}) {}

export class EraStageRewardTplDict extends dict('EraStageRewardTplDict', () => EraStageRewardTpl) {}

export class EraMapFightTpl extends table('EraMapFightTpl', {
  id: uint32,
  /** Map id, whatever its name says. */
  mapName: uint32,
  /** The number by which an object on the map names the fight. */
  fightId: uint32,
  headRes: uint32,
  type: uint32,
  /** Joined by `,`; empty places are closed up. */
  npcList: text,
  power: uint32,
}) {}

export class EraMapFightTplDict extends dict('EraMapFightTplDict', () => EraMapFightTpl) {}

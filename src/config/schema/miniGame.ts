import { dict, list, listOf, table, text, textId, uint32 } from './codec';
import { PosInfo, RewardInfo } from './shared';

export class MiniGameChapterTpl extends table('MiniGameChapterTpl', {
  id: uint32,
  name: textId,
  icon: uint32,
  /** Key of MapConfigTpl. */
  mapId: uint32,
  condition: text,
}) {}

export class MiniGameChapterDict extends dict('MiniGameChapterDict', () => MiniGameChapterTpl) {}

export class MiniGameStageTpl extends table('MiniGameStageTpl', {
  id: uint32,
  chapterId: uint32,
  condition: text,
  /** Place in the chapter, from 1. */
  stageOrder: uint32,
  name: textId,
  reward: listOf(() => RewardInfo),
  /** 1 can be left out while the guide runs. */
  skip: uint32,
}) {}

export class MiniGameStageDict extends dict('MiniGameStageDict', () => MiniGameStageTpl) {}

export class MiniGameStageProgressRewardTpl extends table('MiniGameStageProgressRewardTpl', {
  id: uint32,
  chapterId: uint32,
  /** Stages passed. */
  progress: uint32,
  reward: listOf(() => RewardInfo),
}) {}

export class MiniGameStageProgressRewardDict extends dict(
  'MiniGameStageProgressRewardDict',
  () => MiniGameStageProgressRewardTpl,
) {}

export class MiniGameSpellTpl extends table('MiniGameSpellTpl', {
  id: uint32,
  /** The player's side by place. */
  selfNpc: list(uint32),
  emeryNpc: list(uint32),
  /** What the puzzle grants in turn. */
  spellId: list(uint32),
  fightBg: uint32,
}) {}

export class MiniGameSpellDict extends dict('MiniGameSpellDict', () => MiniGameSpellTpl) {}

export class DogPointsTpl extends table('DogPointsTpl', {
  id: uint32,
  /** Outline of a polygon in the pixels of the picture. */
  points: listOf(() => PosInfo),
  /** 0 box, 1 circle, 2 polygon, 3 none. */
  shapeType: uint32,
  /** 1 hurts on contact, 2 hurts and lets pass; else harmless. */
  unitType: uint32,
}) {}

export class DogPointsDict extends dict('DogPointsDict', () => DogPointsTpl) {}

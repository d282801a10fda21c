import { dict, listOf, rec, table, text, textId, uint32 } from './codec';
import { PosInfo, RewardInfo } from './shared';

export class ReclaimStageMapTpl extends table('ReclaimStageMapTpl', {
  id: uint32,
  mapName: textId,
  des: textId,
}) {}

export class ReclaimStageMapTplDict extends dict('ReclaimStageMapTplDict', () => ReclaimStageMapTpl) {}

export class ReclaimStageChapterTpl extends table('ReclaimStageChapterTpl', {
  id: uint32,
  chapterName: textId,
  mapId: uint32,
  /** Skill that helps in the chapter. */
  spellId: uint32,
  /** For 10 stars; the next ones for 20 and 30. */
  rewards1: listOf(() => RewardInfo),
  rewards2: listOf(() => RewardInfo),
  rewards3: listOf(() => RewardInfo),
}) {}

export class ReclaimStageChapterTplDict extends dict('ReclaimStageChapterTplDict', () => ReclaimStageChapterTpl) {}

/** In the order of play, by rising id. */
export class ReclaimStageDataTpl extends table('ReclaimStageDataTpl', {
  id: uint32,
  chapterId: uint32,
  /** Picture number. */
  stageId: uint32,
  /** Shown as it stands. */
  stageName: text,
  /** Joined by `,`. */
  npc: text,
  /** Ids of StageMissionTpl for the three stars, joined by `|`. */
  mission: text,
  reward: listOf(() => RewardInfo),
  preStageId: uint32,
  pos: rec(() => PosInfo),
}) {}

export class ReclaimStageDataTplDict extends dict('ReclaimStageDataTplDict', () => ReclaimStageDataTpl) {}

export class ReclaimCollectTpl extends table('ReclaimCollectTpl', {
  /** Stages with three stars. */
  needCount: uint32,
  reward: listOf(() => RewardInfo),
}) {}

export class ReclaimCollectTplTable extends dict('ReclaimCollectTplTable', () => ReclaimCollectTpl) {}

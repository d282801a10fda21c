import { KeyedTable } from '../KeyedTable';
import { tpl } from '../schema';

export class MiniGameChapterTpl extends KeyedTable(tpl.MiniGameChapterDict, 'miniGameChapter') {
  getTpl(id: number) {
    return this.plain(id);
  }

  getTplByMapId(mapId: number) {
    return this.first(row => row.mapId() === mapId);
  }

  getChapterList() {
    return this.all();
  }
}

export class MiniGameStageTpl extends KeyedTable(tpl.MiniGameStageDict, 'miniGameStage') {
  getTpl(id: number) {
    return this.plain(id);
  }

  getOrderTpl(chapterId: number, stageOrder: number) {
    return this.first(row => row.chapterId() === chapterId && row.stageOrder() === stageOrder);
  }

  getMaxLevel(chapterId: number) {
    return this.getTplList(chapterId).length;
  }

  getTplList(chapterId: number) {
    return this.all(row => row.chapterId() === chapterId);
  }

  getAllTplList() {
    return this.all();
  }
}

export class MiniGameStageProgressRewardTpl extends KeyedTable(
  tpl.MiniGameStageProgressRewardDict,
  'miniGameStageProgressReward',
) {
  getTpl(id: number) {
    return this.plain(id);
  }

  getListByChapterId(chapterId: number) {
    return this.all(row => row.chapterId() === chapterId);
  }
}

export class MiniGameSpellTpl extends KeyedTable(tpl.MiniGameSpellDict, 'miniGameSpell') {
  getTpl(id: number) {
    return this.plain(id);
  }
}

export class DogPointsTpl extends KeyedTable(tpl.DogPointsDict, 'dogPoints') {
  getTpl(id: number) {
    return this.plain(id);
  }
}

/*
 * Lookups over four separate reclaim tables, each class bound to one of them. Chapters carry a
 * `mapId` and stages a `chapterId`, so a caller goes from map to chapters to stages by filtering
 * one table after the other. Single rows are fetched by key.
 */
import { KeyedTable } from '../KeyedTable';
import { tpl } from '../schema';

export class ReclaimStageChapterTpl extends KeyedTable(tpl.ReclaimStageChapterTplDict, 'reclaimStageChapter') {
  getReclaimStageChapterTpl(id: number) {
    return this.guarded(id);
  }

  getReclaimStageChapcterTplList(mapId: number) {
    return this.all(row => row.mapId() === mapId);
  }

  getReclaimAllChapcterTplList() {
    return this.all();
  }
}

export class ReclaimStageDataTpl extends KeyedTable(tpl.ReclaimStageDataTplDict, 'reclaimStageData') {
  getReclaimStageDataTpl(id: number) {
    return this.guarded(id);
  }

  getAllStages() {
    return this.all();
  }

  getReclaimStageDataTpls(chapterId: number) {
    return this.all(row => row.chapterId() === chapterId);
  }
}

export class ReclaimStageMapTpl extends KeyedTable(tpl.ReclaimStageMapTplDict, 'reclaimStageMap') {
  getReclaimStageMapTpl(id: number) {
    return this.guarded(id);
  }

  getReclaimStageChapcterTplList() {
    return this.all();
  }

  /**
   * The number of rows, which equals the highest map id only while ids run from 1 without gaps.
   */
  getReclaimMapMax() {
    return this.length;
  }
}

export class ReclaimCollectTpl extends KeyedTable(tpl.ReclaimCollectTplTable, 'reclaimCollect') {
  getReclaimCollectTpl(key: number) {
    return this.guarded(key);
  }

  getAllCollectList() {
    return this.all();
  }
}

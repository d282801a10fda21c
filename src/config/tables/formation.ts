/*
 * Finds recommended formations by id or by type, and the gifts that go with them by id; a type can
 * have several rows, so that lookup gives a list.
 */
import type { EFormationRecommendType } from '#enums';
import { KeyedTable } from '../KeyedTable';
import { tpl } from '../schema';

export class FormationRecommendTpl extends KeyedTable(tpl.FormationRecommendDict, 'formationRecommend') {
  getTpl(id: number) {
    return this.plain(id);
  }

  getListForType(type: EFormationRecommendType) {
    return this.all(row => row.type() === type);
  }
}

export class FormationRecommendGiftTpl extends KeyedTable(tpl.FormationRecommendGiftDict, 'formationRecommendGift') {
  getTpl(id: number) {
    return this.plain(id);
  }
}

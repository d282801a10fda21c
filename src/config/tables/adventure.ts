import { elements } from '../elements';
import { KeyedTable } from '../KeyedTable';
import { numbersOf } from '../numbers';
import { tpl } from '../schema';

/** How often events of each quality appear. */
const weights = (row: tpl.AdventureNewsTpl) =>
  elements(row, 'qualitys').map(text => numbersOf(text, '_') as [quality: number, weight: number]);

export class AdventureNewsTpl extends KeyedTable(tpl.AdventureNewsDict, 'adventureNews') {
  getTpl(level: number) {
    return this.plain(level);
  }

  /** The level of whoever has passed a stage. */
  getLevelAt(stageId: number) {
    return Math.max(1, ...this.all(row => row.stage() <= stageId).map(row => row.level()));
  }

  getMaxLevel() {
    return Math.max(0, ...this.rows().map(row => row.level()));
  }

  /** The weight of each quality, and the one that it had a level before. */
  getChangeEffectList(level: number) {
    const before = new Map(weights(this.getTpl(Math.max(0, level - 1))));
    return weights(this.getTpl(level)).map(([quality, value]) => ({
      quality,
      value,
      preValue: before.get(quality) ?? 0,
    }));
  }
}

export class AdventureNewsEventTpl extends KeyedTable(tpl.AdventureNewsEventDict, 'adventureNewsEvent') {
  getTpl(id: number) {
    return this.plain(id);
  }

  getListOfQuality(quality: number) {
    return this.all(row => row.quality() === quality);
  }
}

/*
 * Finds boss rows and the rewards tied to damage, rank or page. Damage goes through `nextStep`,
 * which takes the first step at or above it, so steps have to rise within a row. Ranks are matched
 * in a similar way, but there the rows are sorted first.
 */
import { elements } from '../elements';
import { KeyedTable } from '../KeyedTable';
import { tpl } from '../schema';
import { nextStep } from './damageSteps';

export class DemonBossTpl extends KeyedTable(tpl.DemonBossTplDict, 'demonBoss') {
  getDemonBossTpl(id: number) {
    return this.plain(id);
  }

  getListOfLayer(layer: number) {
    return this.all(row => row.layer() === layer);
  }

  /** The reward that the player fights for; beyond the last one, that one. */
  getDemonBossRewardNextReward(id: number, damage: number) {
    const steps = elements(this.plain(id), 'damageReward');
    // With steps 100, 200 and 300, damage 150 gives 200 and damage 301 falls back to 300. Null is
    // left for a boss without steps.
    return nextStep(steps, damage) ?? steps.at(-1) ?? null;
  }

  getDemonBossIconBox(id: number, damage: number) {
    // There is no fallback here: damage beyond the last icon gives null.
    return nextStep(elements(this.plain(id), 'damageIcon'), damage);
  }
}

export class DemonBossLayerRankTpl extends KeyedTable(tpl.DemonBossLayerRankDict, 'demonBossLayerRank') {
  /** What a place is rewarded with. */
  getDemonBossLayerBox(layer: number, rank: number) {
    // A row covers the places down to its rank. With ranks 10, 1 and 3, place 5 leaves only 10;
    // place 11 leaves nothing and gives null.
    const rows = this.all(row => row.layer() === layer && row.rank() >= rank);
    return rows.sort((a, b) => a.rank() - b.rank())[0] ?? null;
  }

  getDemonBossLayerBoxRankById(id: number) {
    return this.first(row => row.id() === id);
  }

  getDemonBossLayerList() {
    return this.all();
  }
}

export class EquipBossGroupTpl extends KeyedTable(tpl.EquipBossGroupDict, 'equipBossGroup') {
  private readonly _byPage = this.groupBy(row => row.page());

  getTpl(id: number) {
    return this.plain(id);
  }

  getList() {
    return this.all();
  }

  /** The first group of each page. */
  getPageList() {
    return [...this._byPage().values()].map(([first]) => first);
  }

  getTplList(page: number) {
    // The copy lets a caller reorder the list without touching the stored group.
    return [...(this._byPage().get(page) ?? [])];
  }
}

export class EquipBossTpl extends KeyedTable(tpl.EquipBossDict, 'equipBoss') {
  getTpl(id: number) {
    return this.plain(id);
  }

  getTplList(group: number) {
    return this.all(row => row.group() === group);
  }
}

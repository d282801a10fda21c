import { KeyedTable } from '../KeyedTable';
import { tpl } from '../schema';

export class UnitExpTpl extends KeyedTable(tpl.UnitExpDict, 'unitExp') {
  get maxLevel() {
    return this.length;
  }

  getExpInfo(level: number) {
    return this.guarded(level);
  }

  getExpMaxLevel() {
    return this.keys().length;
  }
}

export class HeadPicFrameTpl extends KeyedTable(tpl.HeadPicFrameDict, 'headPicFrame') {
  getHeadTplDataById(id: number) {
    return this.guarded(id);
  }

  getAllConfigs() {
    return this.all();
  }
}

export class DesignationTpl extends KeyedTable(tpl.DesigtionTplDict, 'designation') {
  private readonly _types = this.groupBy(row => row.type());
  private readonly _idsByType = this.lazily(
    () => new Map([...this._types()].map(([type, rows]) => [type, rows.map(row => row.titleID())])),
  );

  /** In the order in which the file first names them. */
  get typeList() {
    return [...this._types().keys()];
  }

  /** The titles of each type. */
  get typeMap(): ReadonlyMap<number, readonly number[]> {
    return this._idsByType();
  }

  getDesignationById(id: number) {
    return this.guarded(id);
  }

  getDesignationList() {
    return this.keys();
  }
}

import type { EQualityType } from '#enums';
import { KeyedTable } from '../KeyedTable';
import { tpl } from '../schema';
import type { TableSet } from '../TableSet';
import { AttrInfo } from '../values';

export class DestinyGridTpl extends KeyedTable(tpl.DestinyGridDict, 'destinyGrid') {
  constructor(private readonly _others: Pick<TableSet, 'itemTpl'>) {
    super();
  }

  getDestinyGridTpl(id: number) {
    return this.plain(id);
  }

  /** The picture of a suit: that of its first grid. */
  getSuitIconBySuiId(suitId: number): number {
    const grid = this.first(row => row.suitId() === suitId);
    return (grid && this._others.itemTpl.getItem(grid.id())?.display()) ?? 1;
  }
}

export class DestinyGridMainTpl extends KeyedTable(tpl.DestinyGridMainDict, 'destinyGridMain') {
  getDestinyGridMainTpl(id: number) {
    return this.plain(id);
  }
}

export class DestinyGridExtraTpl extends KeyedTable(tpl.DestinyGridExtraDict, 'destinyGridExtra') {
  getDestinyGridExtraTpl(id: number) {
    return this.plain(id);
  }

  /** The lines from which a grid of that `extraAttrId` draws. */
  getGroup(attrId: number) {
    return this.all(row => row.attrId() === attrId);
  }

  getAttrInfoById(id: number): AttrInfo {
    const attribute = this.plain(id).attr();
    return new AttrInfo(attribute?.id() ?? 0, attribute?.value() ?? 0);
  }
}

export class DestinyGridSuitTpl extends KeyedTable(tpl.DestinyGridSuitDict, 'destinyGridSuit') {
  private readonly _bySuit = this.groupBy(row => row.suitId());
  private readonly _numbers = this.lazily(
    () => new Map(this.rows().map(row => [`${row.suitId()}_${row.quality()}`, row.number()])),
  );

  /** How many grids of a suit and quality, `suit_quality`, must be worn. */
  get suitMap(): ReadonlyMap<string, number> {
    return this._numbers();
  }

  getDestinyGridSuitTpl(id: number) {
    return this.plain(id);
  }

  /** One row for each suit. */
  getDestinyGridSuitConfigs() {
    return [...this._bySuit().values()].map(([first]) => first);
  }

  getConfigBySuitIdAndQuality(suitId: number, quality: EQualityType) {
    return this.last(row => row.suitId() === suitId && row.quality() === quality);
  }

  getMaxIdBySuitId(suitId: number) {
    return this._bySuit().get(suitId)?.at(-1)?.id() ?? 0;
  }

  /** The given row and one for each other level of its suit, by rising id. */
  getAllLevelSuitById(id: number) {
    const own = this.plain(id);
    const idsByLevel = new Map([[own.level(), id]]);
    for (const row of this._bySuit().get(own.suitId()) ?? []) {
      if (!idsByLevel.has(row.level())) idsByLevel.set(row.level(), row.id());
    }
    return [...idsByLevel.values()].sort((a, b) => a - b);
  }
}

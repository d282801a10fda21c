/*
 * Arranges the endless tower's grades as a nested list and answers questions about its levels and
 * recruitments. Both classes build their groupings through `lazily` or `groupBy` and read from
 * them afterwards. The order of rows in the table matters, since several answers take the first or
 * last row that fits.
 */
import { groupBy } from '../groupBy';
import { KeyedTable } from '../KeyedTable';
import { tpl } from '../schema';

/** A grade of the tower and its parts, at the places of their numbers; places without rows are empty. */
interface Grade {
  readonly mainLevel: number;
  readonly subLevelList: { readonly subLevel: number; readonly starList: number[] }[];
}

export class EndlessLevelTpl extends KeyedTable(tpl.EndlessLevelDict, 'endlessLevel') {
  /** Layers of a level. */
  readonly totalLayerNum = 7;

  private readonly _grades = this.lazily(() => {
    // The numbers serve as array indexes, so a table starting at main level 1 leaves index 0
    // empty. Code that walks these lists must expect such holes.
    const grades: Grade[] = [];
    for (const row of this.rows()) {
      const [mainLevel, subLevel] = [row.mainLevel(), row.subLevel()];
      const { subLevelList } = (grades[mainLevel] ??= { mainLevel, subLevelList: [] });
      // The part is created with its first star; later rows of the same part only add theirs, in
      // table order.
      (subLevelList[subLevel] ??= { subLevel, starList: [] }).starList.push(row.star());
    }
    return grades;
  });

  getEndlessLevelTpl(id: number) {
    return this.guarded(id);
  }

  getEndlessLevelList(): readonly Grade[] {
    return this._grades();
  }
}

export class EndlessTowerTpl extends KeyedTable(tpl.EndlessTowerDict, 'endlessTower') {
  private readonly _levels = this.groupBy(row => row.level());
  /** The first row of each level that opens a recruitment. */
  private readonly _recruits = this.lazily(() => {
    // Rows are filtered before grouping, so the row kept for a level need not be that level's
    // first row overall.
    const rows = this.all(row => row.recruitId() > 0);
    return new Map([...groupBy(rows, row => row.level())].map(([level, [first]]) => [level, first]));
  });

  getEndlessTowerTplById(id: number) {
    return this.guarded(id);
  }

  getEndlessTowerTpl(level: number, showLayer: number) {
    return (
      this._levels()
        .get(level)
        ?.findLast(row => row.showLayer() === showLayer) ?? null
    );
  }

  getEndlessLevelMax() {
    // The 0 covers an empty table, for which `Math.max` would give minus infinity.
    return Math.max(0, ...this._levels().keys());
  }

  getEndlessTowerRate(level: number) {
    // A rate of 0 counts as unset and becomes 1, just like an unknown level.
    return this._levels().get(level)?.[0].powerRate() || 1;
  }

  getEndlessTowerCondition(level: number) {
    return this._levels().get(level)?.[0].condition() ?? '';
  }

  getEndlessTowerRecruit(level: number) {
    return this._recruits().get(level) ?? null;
  }

  getEndlessTowerRecruitMap(): ReadonlyMap<number, tpl.EndlessTowerTpl> {
    return this._recruits();
  }

  getNextRecruitLevel(level: number) {
    // This takes the first higher level in the map's order, not the smallest one, so it is the
    // nearest only if the table lists levels in rising order.
    return [...this._recruits().values()].find(row => row.level() > level) ?? null;
  }
}

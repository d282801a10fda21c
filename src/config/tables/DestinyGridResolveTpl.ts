import { EHeadResType } from '#enums';
import { KeyedTable } from '../KeyedTable';
import { tpl } from '../schema';
import { ItemIconParamsInfo } from '../values';

/** The cost of each level together with those before it, by level. */
type Costs = Map<number, ItemIconParamsInfo>;

/** A cost with the amount of earlier ones on top. */
const add = (cost: tpl.ConsumeInfo | null, before = 0) =>
  new ItemIconParamsInfo(cost?.type() ?? EHeadResType.NONE, cost?.id(), (cost?.num() ?? 0) + before);

/** How much of a thing the player has. */
type AmountOf = (type: EHeadResType, itemId: number) => number;

interface OwnedGrid {
  readonly level: number;
  readonly destinyGridTpl: tpl.DestinyGridTpl;
  readonly itemTpl: tpl.ItemTpl;
}

/** What raising a destiny grid costs, from each level to the next. The costs of the last level are never paid. */
export class DestinyGridResolveTpl extends KeyedTable(tpl.DestinyGridResolveDict, 'destinyGridResolve') {
  private readonly _byResolveId = this.groupBy(row => row.resolveId());

  getDestinyGridResolveTpl(id: number) {
    return this.plain(id);
  }

  getMaxLevelByResolveId(resolveId: number) {
    return Math.max(0, ...this.levels(resolveId).map(row => row.level()));
  }

  getConfigByResolveIdAndLevel(resolveId: number, level: number) {
    return this.levels(resolveId).findLast(row => row.level() === level) ?? null;
  }

  /** Both costs from a level on, added up level by level. */
  getTotalCost(resolveId: number, fromLevel: number): readonly [Costs, Costs] {
    const totals = [new Map(), new Map()] as const satisfies [Costs, Costs];
    for (let level = fromLevel; level <= this.getMaxLevelByResolveId(resolveId); level++) {
      const row = this.getConfigByResolveIdAndLevel(resolveId, level);
      [row?.cost1(), row?.cost2()].forEach((cost, i) => {
        totals[i].set(level, add(cost ?? null, totals[i].get(level - 1)?.amount));
      });
    }
    return totals;
  }

  /** How far the player can raise a grid at once, and for what; 0 if not at all. */
  getCanUpLevel(
    resolveId: number,
    level: number,
    amountOf: AmountOf,
  ): { canUpLevel: number; costList: ItemIconParamsInfo[] } {
    const totals = this.getTotalCost(resolveId, level);
    const answer = { canUpLevel: 0, costList: [] as ItemIconParamsInfo[] };
    for (let from = level; from < this.getMaxLevelByResolveId(resolveId); from++) {
      const costList = totals.map(costs => costs.get(from)!);
      if (!costList.every(({ type, itemId, amount }) => amountOf(type, itemId) >= amount)) break;
      answer.canUpLevel = from + 1;
      answer.costList = costList;
    }
    return answer;
  }

  /** What a grid of the player has taken so far, its own worth included. */
  getArriveLevelCost(grid: OwnedGrid | undefined): [ItemIconParamsInfo, ItemIconParamsInfo | null] {
    let first = add(grid?.itemTpl.destinyGrid()?.back() ?? null);
    let second: ItemIconParamsInfo | null = null;
    for (const row of this.levels(grid?.destinyGridTpl.resolveId() ?? 0)) {
      if (row.level() >= (grid?.level ?? 0)) continue;
      first = add(row.cost1(), first.amount);
      second = add(row.cost2(), second?.amount);
    }
    return [first, second];
  }

  private levels(resolveId: number): readonly tpl.DestinyGridResolveTpl[] {
    return this._byResolveId().get(resolveId) ?? [];
  }
}

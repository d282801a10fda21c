import { EFunctionOpenType } from '#enums';
import { elements } from '../elements';
import { KeyedTable } from '../KeyedTable';
import { type TextId, tpl } from '../schema';
import type { TableSet } from '../TableSet';

type Conditions = tpl.FunctionOpenConditionInfo[];

/** The stage that opens a function, 0 if none does. */
function openingStage(row: tpl.FunctionOpenTpl): number {
  const conditions = [...elements(row, 'condition1'), ...elements(row, 'condition2')];
  return conditions.findLast(one => one.type() === EFunctionOpenType.STAGE)?.value() ?? 0;
}

const unlessEmpty = (conditions: Conditions): Conditions | null => (conditions.length > 0 ? conditions : null);

export class FunctionOpenTpl extends KeyedTable(tpl.FunctionOpenDict, 'functionOpen') {
  constructor(private readonly _others: Pick<TableSet, 'stageDataTpl'>) {
    super();
  }

  getFunctionOpenTpl(id: number) {
    return this.plain(id);
  }

  getFunctionOpenTplList() {
    return this.all();
  }

  getOpenCondition(id: number) {
    const row = this.plain(id);
    return {
      condition1: unlessEmpty(elements(row, 'condition1')),
      condition2: unlessEmpty(elements(row, 'condition2')),
    };
  }

  /** What the player can look forward to after a stage: the name of the next stage that opens something, and what. */
  getNextFunctionByStageId(stageId: number): { stageStr: string; nameStr: TextId } | null {
    const next = this.all(row => row.notice() !== 0 && openingStage(row) > stageId).sort((a, b) => a.sort() - b.sort());
    if (next.length === 0) return null;
    const stage = this._others.stageDataTpl.getStageDataTpl(openingStage(next[0]));
    return { stageStr: stage?.stagename() ?? '', nameStr: next[0].desc() };
  }
}

export class ResWayInfoTpl extends KeyedTable(tpl.ResWayInfoDict, 'reswayInfo') {
  getResWayInfoTpl(id: number) {
    return this.plain(id);
  }
}

export class ResWayTpl extends KeyedTable(tpl.ResWayDict, 'resway') {
  /** `item_0` or `0_resource`. */
  getResWayTpl(key: string) {
    return this.plain(key);
  }
}

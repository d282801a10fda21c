import { ELimitTaskOpenType } from '#enums';
import { elements } from '../elements';
import { KeyedTable } from '../KeyedTable';
import { tpl } from '../schema';
import type { TableSet } from '../TableSet';

/** How far a player is in the limited events. */
export interface LimitTaskProgress {
  /** Whether the event's condition holds for the player and its time has not run out. */
  runs(event: tpl.LimitTaskOpenTpl): boolean;
  isClaimed(taskId: number): boolean;
}

export class LimitTaskTpl extends KeyedTable(tpl.LimitTaskDict, 'limitTask') {
  constructor(private readonly _others: Pick<TableSet, 'limitTaskOpenTpl'>) {
    super();
  }

  getTpl(id: number) {
    return this.plain(id);
  }

  /** The tasks of an event while it runs. */
  getListByType(openId: number, progress: LimitTaskProgress) {
    const event = this._others.limitTaskOpenTpl.getTpl(openId);
    if (!progress.runs(event)) return [];
    const tasks = new Set(elements(event, 'tasks'));
    return this.allByKey().filter(row => tasks.has(row.id()));
  }

  /** Whether an event, or that of an id, is still of use: draws go on when everything is claimed. */
  checkTaskOpen(open: tpl.LimitTaskOpenTpl | number, progress: LimitTaskProgress) {
    const event = typeof open === 'number' ? this._others.limitTaskOpenTpl.getTpl(open) : open;
    if (!progress.runs(event)) return false;
    return (
      event.type() === ELimitTaskOpenType.FORTUNE_RAFFLE ||
      !elements(event, 'tasks').every(id => progress.isClaimed(id))
    );
  }
}

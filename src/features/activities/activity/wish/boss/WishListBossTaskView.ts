import { dal } from '#core/dal';
import { LocaleDesc } from '#core/text/Locale';
import { WealType } from '#enums';
import { byTaskState, type TaskEntry } from '#ui/tasks';
import { activityTaskEntry } from '../../lists';
import type { WishActivityInfo } from '../../records';
import { WishTasks } from '../rules';
import { WishTaskWindow, wishTaskWindow } from '../WishTaskWindow';

/** The tasks name their damage in ten thousands; whole numbers would not fit on the bar. */
const UNIT = 10_000;

/** The rewards for the damage that the player deals in a run. */
export class WishListBossTaskView extends WishTaskWindow {
  protected tasksOf(record: WishActivityInfo): TaskEntry[] {
    return record
      .tasksOf(WishTasks.BOSS)
      .sort(byTaskState)
      .map(task => ({
        ...activityTaskEntry(task),
        amount: Math.floor(task.amount / UNIT),
        target: Math.ceil(task.target / UNIT),
        name: LocaleDesc(dal.tploader.guiGuFreelyTaskTpl.getTpl(task.id).name()),
        redPointKey: task.status === WealType.FINISHED ? 'wishList-boss' : undefined,
      }));
  }
}

export default wishTaskWindow(WishListBossTaskView, '#wish.boss.tasks', 660);

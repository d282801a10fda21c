import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { WealType } from '#enums';
import { byTaskState, type TaskEntry } from '#ui/tasks';
import { activityTaskEntry } from '../../lists';
import type { WishActivityInfo } from '../../records';
import { WishTasks } from '../rules';
import { WishTaskWindow, wishTaskWindow } from '../WishTaskWindow';

/** What the damage of a run is paid. */
export class WishListBossTaskView extends WishTaskWindow {
  protected tasksOf(record: WishActivityInfo): TaskEntry[] {
    return record
      .tasksOf(WishTasks.BOSS)
      .sort(byTaskState)
      .map(task => ({
        ...activityTaskEntry(task),
        name: Locale(dal.tploader.guiGuFreelyTaskTpl.getTpl(task.id).name()),
        redPointKey: task.status === WealType.FINISHED ? 'wishList-boss' : undefined,
      }));
  }
}

export default wishTaskWindow(WishListBossTaskView, '#wish.boss.tasks', 660);

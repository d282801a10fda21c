import type { TaskEntry } from '#ui/tasks';
import { groupedTasks } from '../../lists';
import type { WishActivityInfo } from '../../records';
import { WishTasks } from '../rules';
import { WishTaskWindow, wishTaskWindow } from '../WishTaskWindow';

export class WishListRecruitTaskWindow extends WishTaskWindow {
  protected tasksOf(record: WishActivityInfo): TaskEntry[] {
    return groupedTasks(record, { module: WishTasks.DRAWS, redPointKey: id => `wishList-recruit-task-${id}` });
  }
}

export default wishTaskWindow(WishListRecruitTaskWindow, '#wish.draw.tasks', 530);

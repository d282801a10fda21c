import { dal } from '#core/dal';
import type { TaskEnum } from '#enums';
import type { ListView } from '../kit/list';
import { UIBaseWindow } from '../kit/UIBaseWindow';
import { type TaskEntry, taskEntryOf } from './TaskEntry';

/** Lists the tasks of one kind that has no event of its own. A window adds the kind and the layout. */
export abstract class MissionListWindow extends UIBaseWindow {
  listView!: ListView<TaskEntry>;
  protected abstract readonly kind: TaskEnum;

  protected override onLoad(): void {
    super.onLoad();
    this.listen(dal.mission.evtOtherTaskUpdate, this.refresh);
    this.refresh();
  }

  private refresh(): void {
    const tasks = dal.mission.getTasksByType(this.kind).map(task => taskEntryOf(task, task.tpl));
    this.listView.InitWithNum(tasks.length, tasks);
  }
}

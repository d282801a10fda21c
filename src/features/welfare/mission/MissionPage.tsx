import { space } from '#art/theme';
import { dal } from '#core/dal';
import { Column, type NodeProps, whole } from '#engine';
import type { TaskEnum } from '#enums';
import type { ListView } from '#ui/kit/list';
import { TabPanelComp } from '#ui/kit/tab';
import { type TaskEntry, taskEntryOf } from '#ui/tasks';

/** A tab of the task window. Its key is the kind of its tasks. */
export abstract class MissionPage extends TabPanelComp {
  tasks!: ListView<TaskEntry>;

  protected get kind(): TaskEnum {
    return Number(this.selectKey);
  }

  protected showTasks(entries = dal.mission.getTasksByType(this.kind).map(task => taskEntryOf(task, task.tpl))): void {
    this.tasks.InitWithNum(entries.length, entries);
  }
}

export const Page = (props: NodeProps & { gap?: number }) => <Column {...whole} gap={space.tight} {...props} />;

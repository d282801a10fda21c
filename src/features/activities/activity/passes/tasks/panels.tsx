import { space } from '#art/theme';
import { FormatNumStr } from '#core/text/FormatNumStr';
import { LocaleFormat } from '#core/text/Locale';
import { FormatTime } from '#core/time/FormatTime';
import { zeroTime } from '#core/time/serverTime';
import { Column, Component, Label, prefab } from '#engine';
import type { ListView } from '#ui/kit/list';
import { Text } from '#ui/kit/look';
import { WindowKit } from '#ui/kit/WindowKit';
import { type TaskEntry, Tasks } from '#ui/tasks';
import { ActivityPanel, type ActivityWindow } from '../../frame';
import type { Base_ActivityInfo } from '../../records';
import { advanceEntry, challengeEntry, passTaskEntry } from './entries';
import { byDifficulty, claimableFirst, type PassTask, passTasks, walkChains } from './order';

type Listing = (tasks: PassTask[], window: ActivityWindow) => TaskEntry[];

export class PassTaskPanel extends ActivityPanel {
  module!: number;
  listing!: Listing;
  listView!: ListView<TaskEntry>;

  protected override show(record: Base_ActivityInfo): void {
    const entries = this.listing(passTasks(record, this.module), this._window);
    this.listView.InitWithNum(entries.length, entries);
  }
}

/** Writes the time until midnight into its label. */
class ResetClock extends Component {
  protected override start(): void {
    this.every(1, () => this.show());
    this.show();
  }

  private show(): void {
    const { h, m, s } = FormatTime(zeroTime());
    this.getComponent(Label)!.text = LocaleFormat('Task_count_down_tips', ...[h, m, s].map(part => FormatNumStr(part)));
  }
}

const taskPanel = (module: number, listing: Listing, { showsReset = false } = {}) =>
  prefab(
    PassTaskPanel,
    f => (
      <Column left={0} right={0} top={0} bottom={0} gap={space.tight}>
        {showsReset && <Text name="Reset" add={<ResetClock />} size="small" tone="light" align="center" height={28} />}
        <Tasks bind={f.listView} />
      </Column>
    ),
    { module, listing },
  );

export const dailyTaskPanel = (module: number) =>
  taskPanel(module, tasks => tasks.sort(claimableFirst).map(passTaskEntry), { showsReset: true });

export const challengeTaskPanel = (module: number) =>
  taskPanel(module, tasks => walkChains(tasks).sort(byDifficulty).map(challengeEntry));

/** Going to a task leaves the activity. */
export const advanceTaskPanel = (module: number) =>
  taskPanel(module, (tasks, window) =>
    tasks.sort(claimableFirst).map(task => advanceEntry(task, () => WindowKit.instance.CloseThisWindow(window))),
  );

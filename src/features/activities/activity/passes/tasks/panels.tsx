import { FormatNumStr } from '#core/text/FormatNumStr';
import { LocaleFormat } from '#core/text/Locale';
import { FormatTime } from '#core/time/FormatTime';
import { zeroTime } from '#core/time/serverTime';
import { Component, Label } from '#engine';
import { Text } from '#ui/kit/look';
import { WindowKit } from '#ui/kit/WindowKit';
import { Tasks } from '#ui/tasks';
import { listPanel } from '../../frame';
import { advanceEntry, challengeEntry, passTaskEntry } from './entries';
import { byDifficulty, claimableFirst, passTasks, walkChains } from './order';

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

export const dailyTaskPanel = (module: number) =>
  listPanel(
    record => passTasks(record, module).sort(claimableFirst).map(passTaskEntry),
    list => [
      <Text name="Reset" add={<ResetClock />} size="small" tone="light" align="center" height={28} />,
      <Tasks bind={list} />,
    ],
  );

export const challengeTaskPanel = (module: number) =>
  listPanel(
    record => walkChains(passTasks(record, module)).sort(byDifficulty).map(challengeEntry),
    list => <Tasks bind={list} />,
  );

/** Going to a task leaves the activity. */
export const advanceTaskPanel = (module: number) =>
  listPanel(
    (record, window) =>
      passTasks(record, module)
        .sort(claimableFirst)
        .map(task => advanceEntry(task, () => WindowKit.instance.CloseThisWindow(window))),
    list => <Tasks bind={list} />,
  );

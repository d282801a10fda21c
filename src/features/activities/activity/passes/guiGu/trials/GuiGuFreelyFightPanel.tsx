import type { tpl } from '#config/schema';
import { Column, prefab, whole } from '#engine';
import { ListView } from '#ui/kit/list';
import { ActivityPanel } from '../../../frame';
import type { GuiGuActivityInfo } from '../../../records';
import { fightItem } from './GuiGuFreelyFightItem';

/** How many later trials show above the next one. */
const AHEAD = 2;

/** A ladder that is climbed from below. */
export class GuiGuFreelyFightPanel extends ActivityPanel<GuiGuActivityInfo> {
  listView!: ListView<tpl.GuiGuFreelyFightTpl, GuiGuActivityInfo>;
  private _shownId: number | undefined;

  protected override show(record: GuiGuActivityInfo): void {
    const trials = record.trials.toReversed();
    this.listView.InitWithNum(trials.length, trials, record);
    if (this._shownId === record.currId) return;
    this._shownId = record.currId;
    const next = trials.findIndex(trial => trial.id() === record.nextTrial?.id());
    this.listView.selectItemToScrollTop(Math.max(next - AHEAD, 0));
  }
}

export const fightPanel = prefab(GuiGuFreelyFightPanel, f => (
  <Column {...whole}>
    <ListView name="Trials" bind={f.listView} m_CellGameObject={fightItem} m_Spacing={4} grow={1} />
  </Column>
));

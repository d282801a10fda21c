import { space } from '#art/theme';
import { dal } from '#core/dal';
import { Column, Component, prefab } from '#engine';
import { ListView } from '#ui/kit/list';
import { type SuitEntry, suitCell } from './DestinyGridSuitSelectItem';

/** All suits to pick one from; the first entry stands for any. */
export class DestinyGridSuitSelectPanel extends Component {
  listView!: ListView<SuitEntry, number>;
  onPick: (suit: SuitEntry) => void = () => {};

  updateView(selectedId: number): void {
    const suits = [undefined, ...dal.tploader.destinyGridSuitTpl.getDestinyGridSuitConfigs()];
    this.listView.InitCallBackParam({ target: this, OnItemClick: (_, index) => this.onPick(suits[index]) });
    this.listView.InitWithNum(suits.length, suits, selectedId);
  }
}

export const suitSelectPanel = prefab(DestinyGridSuitSelectPanel, f => (
  <Column name="Suits">
    <ListView bind={f.listView} m_CellGameObject={suitCell} m_Spacing={space.tight} grow={1} />
  </Column>
));

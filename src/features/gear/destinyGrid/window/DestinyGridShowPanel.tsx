import { space } from '#art/theme';
import type { tpl } from '#config/schema';
import { PathConfig } from '#core/PathConfig';
import { Locale, LocaleDesc } from '#core/text/Locale';
import { Column, Component, Nested, prefab, Row, Sprite } from '#engine';
import { TabListComp } from '#ui/kit/tab';
import { pillTab } from '#ui/kit/tab/pillTab';
import { type DestinyGridSuitSelectPanel, suitSelectPanel } from '../suits/DestinyGridSuitSelectPanel';
import { type DestinyGridListPanel, listPanel } from './DestinyGridListPanel';
import type { DestinyGridWindow } from './DestinyGridWindow';

enum Tab {
  /** No tab: the list shows the place that is selected on the circle. */
  PLACE = '0',
  ALL = '1',
  SUITS = '2',
}

/** The owned grids, and the choice of a suit that narrows them. */
export class DestinyGridShowPanel extends Component {
  tabListComp!: TabListComp;
  suitIcon!: Sprite;
  listPanel!: DestinyGridListPanel;
  suitPanel!: DestinyGridSuitSelectPanel;
  private _destinyGridWindow!: DestinyGridWindow;

  updateView(window: DestinyGridWindow): void {
    this._destinyGridWindow = window;
    this.listPanel.updateView(window);
    this.suitPanel.onPick = suit => this.selectSuit(suit);
    this.tabListComp.onSelectChangeEvent(() => this.showTab());
  }

  /** Lists the window's selected place. */
  updateList(): void {
    this.tabListComp.selectedKey = Tab.PLACE;
    this.showTab();
  }

  /** Nothing stands for all suits. */
  private selectSuit(suit: tpl.DestinyGridSuitTpl | undefined): void {
    this._destinyGridWindow.suitId = suit?.suitId() ?? 0;
    this.tabListComp.setTabCompText(Tab.SUITS, suit ? LocaleDesc(suit.suitName()) : Locale('destinyGrid.v2.text.5'));
    this.suitIcon.path = suit ? PathConfig.Img_destinyGrid_Btn.setValues(suit.suitId()) : '';
    this.tabListComp.selectedKey = Tab.ALL;
  }

  private showTab(): void {
    const { selectedKey } = this.tabListComp;
    const window = this._destinyGridWindow;
    if (selectedKey === Tab.ALL) window.cancelSelect();
    this.suitPanel.node.active = selectedKey === Tab.SUITS;
    this.listPanel.node.active = selectedKey !== Tab.SUITS;
    if (selectedKey === Tab.SUITS) this.suitPanel.updateView(window.suitId);
    else this.listPanel.cancelSelect();
  }
}

export const showPanel = prefab(DestinyGridShowPanel, f => (
  <Column gap={space.small}>
    <Row height={46} gap={space.tight}>
      <TabListComp
        name="Filter"
        bind={f.tabListComp}
        tabPre={pillTab(140)}
        width={296}
        height={46}
        selectedKey={Tab.ALL}
        items={[
          { key: Tab.ALL, text: '#destinyGrid.v2.text.4' },
          { key: Tab.SUITS, text: '#destinyGrid.v2.text.5' },
        ]}
      />
      <Sprite bind={f.suitIcon} width={44} height={44} />
    </Row>
    <Nested of={listPanel} bind={f.listPanel} grow={1} />
    <Nested of={suitSelectPanel} bind={f.suitPanel} grow={1} active={false} />
  </Column>
));

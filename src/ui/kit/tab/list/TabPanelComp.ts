import { UIBasePanel } from '../../UIBasePanel';

/** Base of the panels that a `TabListComp` shows, one a tab. */
export class TabPanelComp extends UIBasePanel {
  /** The tab that it was made for. */
  selectKey = '';

  /** Runs once, when the panel is made. */
  init(key: string): void {
    this.selectKey = key;
  }

  /** Shows the panel anew. The window calls it whenever the tab is selected, with whatever the two have agreed on. */
  updateView(..._values: unknown[]): void {}
}

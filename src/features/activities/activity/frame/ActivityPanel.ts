import { TabPanelComp } from '#ui/kit/tab';
import type { Base_ActivityInfo } from '../records';
import type { ActivityWindow } from './ActivityWindow';

/** A tab of an activity's window. It is shown anew when it is selected, and after every change of the record. */
export abstract class ActivityPanel<Record extends Base_ActivityInfo = Base_ActivityInfo> extends TabPanelComp {
  /** Set before the first `show`. */
  protected _window!: ActivityWindow;
  protected _record!: Record;

  protected override onLoad(): void {
    super.onLoad();
    // Until the record has come there is nothing to tap.
    this.node.on('touchStart', touch => this._record || touch.stop(), this, true);
  }

  override updateView(window: ActivityWindow, record: Record): void {
    this._window = window;
    this._record = record;
    this.show(record);
  }

  protected abstract show(record: Record): void;
}

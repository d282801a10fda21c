import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { Component } from '#engine';
import { isFunctionOpen } from '#ui/kit/nav';
import { WindowKit } from '#ui/kit/WindowKit';
import { presentFunctions } from './presented';

const isOpen = (row: tpl.FunctionOpenTpl) => isFunctionOpen(row.id());

/** Presents what has opened, by whatever condition, as soon as the player is back on the main screen. */
export class OpeningNews extends Component {
  /** What was open before is no news. Unknown until the server has told the player's progress. */
  private _closed: readonly tpl.FunctionOpenTpl[] | undefined;

  protected override onLoad(): void {
    dal.fight.evtCurrentMapDataUpdate.attach(this.checkSoon, this);
    WindowKit.instance.evtWindowChange.attach(this.checkSoon, this);
    dal.mq.evtEmpty.attach(this.checkSoon, this);
    this.noteClosed();
  }

  protected override onEnable(): void {
    this.checkSoon();
  }

  private noteClosed(): void {
    if (this._closed || !dal.fight.currentMapStageData) return;
    const announced = dal.tploader.functionOpenTpl.getFunctionOpenTplList().filter(row => !row.hide());
    this._closed = announced.filter(row => !isOpen(row));
  }

  /** One window often closes for the next one to open. */
  private checkSoon(): void {
    this.noteClosed();
    this.after(0, this.check);
  }

  private check(): void {
    if (!this.node.activeInHierarchy || WindowKit.instance.hasOpenWindow || !dal.mq.empty()) return;
    const opened = this._closed?.filter(isOpen) ?? [];
    this._closed = this._closed?.filter(row => !opened.includes(row));
    presentFunctions(opened);
  }
}

import { dal } from '#core/dal';
import { Component } from '#engine';
import type { EWindowType } from '#enums';
import { WindowKit } from '../WindowKit';

/** Seconds without a new hold after which the popups may come. */
const QUIET = 0.8;

/** Keeps popups back while something is raised tap after tap, so that the team's new power is told once, afterwards. */
export class PopupHold extends Component {
  /** The hold lasts as long as one of these is open. */
  waitsFor: readonly EWindowType[] = [];
  private _secondsLeft: number | undefined;

  hold(): void {
    if (!this.node.activeInHierarchy) return;
    this._secondsLeft = QUIET;
    dal.mq.lock();
  }

  protected override update(seconds: number): void {
    if (this._secondsLeft === undefined || this.waitsFor.some(type => WindowKit.instance.getWindow(type))) return;
    this._secondsLeft -= seconds;
    if (this._secondsLeft <= 0) this.release();
  }

  protected override onDisable(): void {
    if (this._secondsLeft !== undefined) this.release();
  }

  private release(): void {
    this._secondsLeft = undefined;
    dal.mq.unLock();
  }
}

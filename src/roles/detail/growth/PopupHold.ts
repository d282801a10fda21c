import { dal } from '#core/dal';
import { Component } from '#engine';
import { EWindowType } from '#enums';
import { WindowKit } from '#ui/kit/WindowKit';

/** Seconds without a new level after which the popups may come. */
const QUIET = 0.8;
const BREAK_WINDOWS = [EWindowType.ROLE_INFO_BREAK_CONFIRM, EWindowType.ROLE_INFO_BREAK];

/** Keeps popups back while levels come and a break is shown, so that the team's new power is told once, afterwards. */
export class PopupHold extends Component {
  private _secondsLeft: number | undefined;

  hold(): void {
    if (!this.node.activeInHierarchy) return;
    this._secondsLeft = QUIET;
    dal.mq.lock();
  }

  protected override update(seconds: number): void {
    if (this._secondsLeft === undefined || BREAK_WINDOWS.some(type => WindowKit.instance.getWindow(type))) return;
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

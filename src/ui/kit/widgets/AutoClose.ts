import { Component, stopTweens } from '#engine';
import { EWindowType } from '#enums';
import { WindowKit } from '../WindowKit';

/**
 * Seconds for which taps are ignored: the one that has opened the popup, or was meant for what lay there, must not
 * close it.
 */
const IGNORE_TAPS_SECONDS = 0.5;

/** On the dimmed ground of a popup: a tap there closes it. */
export class AutoClose extends Component {
  static override readonly single = true;

  isWindowClose = true;
  /** The window to close; `NONE` stands for the top one. */
  windowType = EWindowType.NONE;
  /** Called after the window was closed. */
  callBackEvents: (() => unknown)[] = [];

  protected override start(): void {
    stopTweens(this.node);
    this.after(IGNORE_TAPS_SECONDS, () => this.node.on('touchEnd', this.close, this));
  }

  private close(): void {
    if (!this.isWindowClose) return;
    const { windowType, callBackEvents } = this;
    if (windowType === EWindowType.NONE) WindowKit.instance.CloseView();
    else WindowKit.instance.CloseWindow(windowType);
    for (const callback of callBackEvents) callback();
  }
}

import { MINUTE } from '#core/time/units';
import { engine } from '#engine';

const MAX_IN_ROW = 2;
/** Milliseconds without an unasked popup after which a new row begins, for players who do not fight. */
export const ROW_BREAK = 5 * MINUTE;

/** Counts the popups that have come unasked since the last fight: only a few may come in a row. */
export class PopupRow {
  private _count = 0;
  private _latestAt = 0;

  /** More news has to wait. */
  get isFull(): boolean {
    return this._count >= MAX_IN_ROW && !this.isOver;
  }

  add(): void {
    this._count = this.isOver ? 1 : this._count + 1;
    this._latestAt = engine.platform.uptime();
  }

  end(): void {
    this._count = 0;
  }

  private get isOver(): boolean {
    return engine.platform.uptime() - this._latestAt >= ROW_BREAK;
  }
}

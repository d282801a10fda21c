import { getTime } from '#core/time/serverTime';
import { MINUTE } from '#core/time/units';

const MOST = 2;
/** Milliseconds without any after which a new row begins, for players who do not fight. */
export const ROW_BREAK = 5 * MINUTE;

/** The popups that have come up unasked, one after the other, since the last fight. */
export class PopupRow {
  private _count = 0;
  private _latestAt = 0;

  /** More news has to wait. */
  get isFull(): boolean {
    return this._count >= MOST && !this.isOver;
  }

  add(): void {
    this._count = this.isOver ? 1 : this._count + 1;
    this._latestAt = getTime();
  }

  end(): void {
    this._count = 0;
  }

  private get isOver(): boolean {
    return getTime() - this._latestAt >= ROW_BREAK;
  }
}

const REPLAYED = 5;

/** Each new notice runs once, ahead of a round of the last five. */
export class MarqueeQueue {
  private readonly _new: string[] = [];
  private _old: string[] = [];
  private _place = 0;
  private _isResting = false;

  addNew(notice: string): void {
    this._new.push(notice);
    this._isResting = false;
  }

  addOld(notice: string): void {
    this._old = [...this._old, notice].slice(-REPLAYED);
    this._place = 0;
  }

  /** Ends the repeats. Notices that still wait run once, and no more. */
  endReplay(): void {
    this._isResting = true;
    this._old = [];
  }

  /** Empty when there is none. */
  next(): string {
    const fresh = this._new.shift();
    if (fresh === undefined) return this._old[this._place++ % this._old.length] ?? '';
    if (!this._isResting) this.addOld(fresh);
    return fresh;
  }
}

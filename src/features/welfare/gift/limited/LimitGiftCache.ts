/** Which of the limited gifts on offer the player has seen. */
export class LimitGiftCache {
  private readonly _seen = new Map<number, boolean>();

  setLimitStat(giftId: number, isSeen: boolean): void {
    this._seen.set(giftId, isSeen);
  }

  deleteLimit(giftId: number): void {
    this._seen.delete(giftId);
  }

  /** A gift that went and is offered again is a new one. */
  updateLimit(offered: readonly number[]): void {
    for (const id of this._seen.keys()) if (!offered.includes(id)) this.deleteLimit(id);
    for (const id of offered) if (!this._seen.has(id)) this.setLimitStat(id, false);
  }

  /** Whether there is one to be shown. */
  checkCanOpenWindow(): boolean {
    return [...this._seen.values()].includes(false);
  }
}

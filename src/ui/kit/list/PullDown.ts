/** Share of the list's height by which it must be pulled down for the tips to show. */
const SHOWN = 0.05;
/** Share from which on letting go refreshes the list. */
const ENOUGH = 0.25;
/** Share from which on the tips say that letting go refreshes the list. */
const FAR = 0.3;

/** Gets whether the pull is far enough to refresh (or the refresh has begun), and whether the tips are to be shown. */
export type PullTips = (isEnough: boolean, isShown: boolean) => unknown;

/** Pulling a list down beyond its start, and letting go, refreshes it: once, until the list has come back to rest. */
export class PullDown {
  private canRefresh = true;
  private isRefreshTips = true;

  constructor(
    private readonly onRefresh: (() => unknown) | undefined,
    private readonly onTips: PullTips | undefined,
  ) {}

  /** `offset` is negative while the content is pulled down. */
  check(offset: number, height: number, isMoving: boolean): void {
    const pulled = offset < 0 ? -offset : 0;
    if (this.canRefresh && pulled > 0) this.showTips(pulled / height, isMoving);
    if (this.canRefresh && offset > 0) this.onTips?.(false, false);
    if (this.canRefresh && !isMoving && pulled >= ENOUGH * height) {
      this.canRefresh = false;
      this.onRefresh?.();
      this.onTips?.(true, false);
    }
    if (Math.abs(offset) < 1) {
      this.canRefresh = true;
      this.isRefreshTips = true;
    }
  }

  private showTips(share: number, isMoving: boolean): void {
    if (this.isRefreshTips && share >= SHOWN) {
      this.isRefreshTips = false;
      this.onTips?.(false, true);
    }
    if (share < FAR && !isMoving) this.onTips?.(false, false);
    else if (share >= FAR) this.onTips?.(true, true);
    else if (share >= SHOWN) this.onTips?.(false, true);
  }
}

import { UIRoot } from '#core/UIRoot';

/**
 * The battle's request for the loading indicator. The indicator counts its requests: this is one of them, however often
 * it is shown.
 */
export class LoadingMask {
  private isShown = false;

  show(): void {
    // The indicator also ends by itself, after a while.
    if (!this.isShown || !UIRoot.instance.isLoading) UIRoot.instance.onLoadingStart();
    this.isShown = true;
  }

  lift(): void {
    if (this.isShown) UIRoot.instance.onLoadingFinish();
    this.isShown = false;
  }
}

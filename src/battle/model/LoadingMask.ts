import { UIRoot } from '#core/UIRoot';

/** The battle's share of the loading indicator, which counts its requests: however often it is shown, it holds one. */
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

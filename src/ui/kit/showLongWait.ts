import { UIRoot } from '#core/UIRoot';
import { engine } from '#engine';

/** Seconds that leave no trace. From then on the loading indicator takes the taps, and soon it shows. */
const SHORT = 0.1;

/** For what a tap has asked for: if it takes long, the loading indicator says so. Gives the call that ends it. */
export function showLongWait(): () => void {
  const root = UIRoot.instance;
  let isShown = false;
  const timer = engine.clock.after(SHORT, () => {
    isShown = true;
    root.onLoadingStart();
  });
  return () => {
    timer.stop();
    if (isShown) root.onLoadingFinish();
    isShown = false;
  };
}

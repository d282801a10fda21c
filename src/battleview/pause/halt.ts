import { UIRoot } from '#core/UIRoot';
import { engine } from '#engine';

/** Stops all timers and motions, or lets them go on. Taps and the server are still heard. */
export function halt(isHalted: boolean): void {
  engine.paused = isHalted;
  UIRoot.instance.enableClickFlower(!isHalted);
}

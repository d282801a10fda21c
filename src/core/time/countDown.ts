import type { Component, Timer } from '#engine';
import { timestampMs } from './serverTime';

/**
 * Shows the milliseconds left until an end time on the server's clock, now and every second. It stops by itself, with a
 * last 0, or with its component.
 */
export function countDown(owner: Component, endTime: number, show: (left: number) => void, onEnd?: () => void): Timer {
  const tick = () => {
    const left = Math.max(endTime - timestampMs(), 0);
    show(left);
    if (left > 0) return;
    timer.stop();
    onEnd?.();
  };
  const timer = owner.every(1, tick);
  tick();
  return timer;
}

import type { Component, Timer } from '#engine';
import { currentReader } from '../following';
import { timestampMs } from './serverTime';

/**
 * Shows the milliseconds left until an end time on the server's clock, now and every second. It stops by itself, with a
 * last 0, or with its component. If a panel has started it while drawing, the panel is drawn anew at the end.
 */
export function countDown(owner: Component, endTime: number, show: (left: number) => void, onEnd?: () => void): Timer {
  const reader = timestampMs() < endTime ? currentReader() : undefined;
  const tick = () => {
    const left = Math.max(endTime - timestampMs(), 0);
    show(left);
    if (left > 0) return;
    timer.stop();
    onEnd?.();
    reader?.onModelChange();
  };
  const timer = owner.every(1, tick);
  tick();
  return timer;
}

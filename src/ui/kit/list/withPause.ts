import type { Component } from '#engine';

/** Seconds for which calls are dropped: after a double tap's first tap, the next row has moved up under the finger. */
const PAUSE = 0.5;

/** For what takes a row out of a list: a call that comes too soon after the last one is dropped. */
export function withPause<Args extends unknown[]>(
  owner: Component,
  act: (...args: Args) => void,
): (...args: Args) => void {
  let isPausing = false;
  return (...args) => {
    if (isPausing) return;
    isPausing = true;
    owner.after(PAUSE, () => {
      isPausing = false;
    });
    act(...args);
  };
}

import { type Component, engine } from '#engine';

/**
 * Calls `work` for each index from `start` on. Whenever the budget of milliseconds is used up, it goes on in the next
 * frame. It ends with the component that it is called on.
 */
export function frameLoader(
  this: Component,
  count: number,
  work?: (index: number) => unknown,
  budget = 16,
  start = 0,
): void {
  const step = (index: number) => {
    try {
      work?.(start + index);
    } catch (error) {
      console.error('frameLoader Error:', error);
    }
  };
  if (start < count) engine.clock.spread(count - start, step, this, budget);
}

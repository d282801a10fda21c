import { type Component, engine } from '#engine';

/**
 * Calls `work` for each index from `start` on, as a component's own: whenever the budget of milliseconds is used up, it
 * goes on in the next frame, and it ends with the component.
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

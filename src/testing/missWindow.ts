import { vi } from 'vitest';
import { engine } from '#engine';
import { EWindowType } from '#enums';
import { expectError } from './loggedErrors';

/** Makes the next attempt to load a window's script fail, once `after` is complete. */
export function missWindow(type: EWindowType, after: Promise<void> = Promise.resolve()): void {
  const name = EWindowType[type];
  const { pending } = engine;
  const { track } = pending;
  expectError(`Window ${name} could not be opened`);
  const tracking = vi.spyOn(pending, 'track').mockImplementation((what, work) => {
    if (what !== `window ${name}`) return track.call(pending, what, work) as typeof work;
    tracking.mockRestore();
    return after.then(() => Promise.reject(new Error('offline')));
  });
}

import { engine } from '#engine';
import type { MemoryPlatform } from '#engine/platform/memory/MemoryPlatform';

/** A long time passes at once on the device and on the server. What was due meanwhile happens in the next frames. */
export function leap(seconds: number): void {
  (engine.platform as MemoryPlatform).time += seconds * 1000;
  for (const clock of [engine.clock, engine.steadyClock]) clock.skip(seconds);
}

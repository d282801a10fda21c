import { engine } from '#engine';
import { nextTask } from '#engine/platform/browser/nextTask';
import { MemoryPlatform } from '#engine/platform/memory/MemoryPlatform';

const FRAME = 1 / 60;

/** Waits for files, scripts and promises without letting time pass. */
export async function settle(): Promise<void> {
  do {
    await engine.pending.settle();
    await nextTask();
  } while (engine.pending.count > 0);
}

/** Lets time pass as fast as the frames can be run, and draws none of them. */
export async function turn(seconds: number): Promise<void> {
  const { platform } = engine;
  for (let left = Math.round(seconds / FRAME); left > 0; left--) {
    await settle();
    if (platform instanceof MemoryPlatform) platform.time += FRAME * 1000;
    engine.frame(FRAME);
  }
  await settle();
}

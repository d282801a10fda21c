import { engine } from '#engine';
import { MemoryPlatform } from '#engine/platform/memory/MemoryPlatform';

const FRAME = 1 / 60;

/** Lets every promise call back. A timer would do, but waits 4 ms. */
const nextTask = () =>
  new Promise(resolve => {
    const { port1, port2 } = new MessageChannel();
    port1.onmessage = resolve;
    port2.postMessage(undefined);
  });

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

import { setImmediate } from 'node:timers/promises';
import { onTestFinished } from 'vitest';
import { noteWholeState } from '#core/following';
import { Engine, engine, runEngine } from '#engine';
import { MemoryPlatform } from '#engine/platform/memory/MemoryPlatform';

export interface TestEngine extends Engine {
  readonly platform: MemoryPlatform;
}

/** Starts an engine for the running test, on a machine in memory, and ends it with the test. */
export function startEngine(platform = new MemoryPlatform()): TestEngine {
  engine?.end();
  const started = new Engine(platform) as TestEngine;
  runEngine(started);
  // The last test may have ended while disconnected.
  noteWholeState();
  onTestFinished(async () => {
    // A script that is still loading would open its window in the next test's game.
    await started.pending.settle();
    await setImmediate();
    started.end();
  });
  return started;
}

import { onTestFinished } from 'vitest';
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
  onTestFinished(() => started.end());
  return started;
}

/*
 * Runs PreloadSystem on a fresh engine and compares what its hooks report. One log takes progress,
 * completion and failure alike, so a single comparison checks both the values and their order.
 */
import { beforeEach, expect, test } from 'vitest';
import { Box, Component, engine, prefab } from '#engine';
import { expectError, startEngine, turn } from '#testing';
import type { PreloadAsset } from './PreloadDefine';
import { PreloadSystem } from './PreloadSystem';

class Window extends Component {}
const window = prefab(Window, () => <Box />);

beforeEach(() => {
  startEngine();
  const content = { prefabs: { First: window, Second: window }, files: { data: {} } };
  engine.assets.bundles.register('Role', async () => ({ default: content }));
  engine.assets.bundles.register('Common');
});

async function preload(bundles: string[], assets: PreloadAsset[]) {
  const system = new PreloadSystem(bundles, assets);
  const log: unknown[] = [];
  // The constructor only queues the run, so hooks set before the first await are in time.
  system.updateLoadingProgress = progress => log.push(progress);
  system.prelodedComplete = () => log.push('complete');
  system.preloadFailed = error => log.push((error as Error).message);
  await turn();
  return log;
}

test('progress counts bundles, and the assets of each kind in a bundle', async () => {
  const assets: PreloadAsset[] = [
    { bundle: 'Role', url: 'First', type: 'Prefab' },
    { bundle: 'Role', url: 'data', type: 'Json' },
    { bundle: 'Role', url: 'Second', type: 'Prefab' },
  ];
  // Two bundles and two groups, Role's prefabs and its json, make four steps of 0.25 for three
  // assets.
  expect(await preload(['Common', 'Role'], assets)).toEqual([0.25, 0.5, 0.75, 1, 'complete']);
  expect(await preload([], [])).toEqual(['complete']);
});

test('assets of a missing bundle end it with a word', async () => {
  expectError('Nowhere');
  const assets: PreloadAsset[] = [{ bundle: 'Nowhere', url: 'First', type: 'Prefab' }];
  // The bundle that failed still counts as a step, 1 of 2; only the group that needs it throws.
  expect(await preload(['Nowhere'], assets)).toEqual([0.5, '预加载资源失败: Prefab, 因为Bundle未加载: Nowhere']);
});

/*
 * Follows a shared wrapper from its first request to its release, and then through a failed load,
 * using a subclass that counts its loads and fails on demand. Time passes only by turning the
 * engine, and cleanup is called by hand.
 */
import { expect, test, vi } from 'vitest';
import { engine } from '#engine';
import { expectError, startEngine, turn } from '#testing';
import { assetManagerAdapter } from './assetManagerAdapter';
import { ReferenceableAssetBase } from './ReferenceableAssetBase';

class Scroll extends ReferenceableAssetBase<{ fails: boolean }> {
  loads = 0;
  protected override onLoad() {
    this.loads++;
    return Promise.resolve(!this._options?.fails);
  }
  protected override onDispose() {}
}

test('one wrapper for each key, ended some time after its last user', async () => {
  startEngine();
  // The first call caches its wrapper before it waits, so the second finds it and joins the same
  // load.
  const [scroll, again] = await Promise.all([1, 2].map(() => assetManagerAdapter.getOrCreate('a', Scroll)));
  expect(scroll).toBe(again);
  expect([scroll?.loads, scroll?.loaded]).toEqual([1, true]);
  scroll!.addRef();
  await turn(10);
  assetManagerAdapter.intervalCleanup();
  expect(scroll?.loaded).toBe(true);
  scroll!.decRef();
  // This has to follow decRef, which sets the last active time to now. Two seconds ahead, it
  // leaves 4 after six seconds, within the limit of 5, and 6 after two more.
  scroll!.makeActive(2);
  await turn(6);
  expect(scroll!.checkAndRelease(engine.clock.now)).toBe(false);
  await turn(2);
  assetManagerAdapter.intervalCleanup();
  expect(scroll?.loaded).toBe(false);
  expect(await assetManagerAdapter.getOrCreate('a', Scroll)).not.toBe(scroll);
});

test('a failed load gives nothing, and the next request tries again', async () => {
  startEngine();
  const errors = expectError('load fail');
  expect(await assetManagerAdapter.getOrCreate('b', Scroll, { fails: true })).toBeUndefined();
  const done = vi.fn();
  // The failed wrapper has left the cache, so a new one is built without the failing option.
  const scroll = assetManagerAdapter.getOrCreateSync('b', Scroll, done);
  expect(done).not.toHaveBeenCalled();
  await turn();
  expect([scroll.loaded, done.mock.calls]).toEqual([true, [[undefined]]]);
  expect(errors).toHaveLength(1);
});

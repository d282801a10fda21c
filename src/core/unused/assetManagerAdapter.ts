import { engine } from '#engine';
import { onePerEngine } from '../util/onePer';
import type { ReferenceableAssetBase } from './ReferenceableAssetBase';

const cache = onePerEngine(() => new Map<string, ReferenceableAssetBase>());

async function loadOf(wrapper: ReferenceableAssetBase): Promise<Error | undefined> {
  if (wrapper.loaded || (await wrapper.load())) return undefined;
  // A fresh wrapper tries again with the next request.
  cache().delete(wrapper.url);
  const error = new Error('load fail');
  console.error(`${wrapper.url}:load fail`, error);
  return error;
}

/** One shared wrapper for each key. */
export const assetManagerAdapter = {
  async getOrCreate<T extends ReferenceableAssetBase<O>, O>(
    key: string,
    type: new (url: string, options?: O) => T,
    options?: O,
  ): Promise<T | undefined> {
    const wrapper = (cache().get(key) as T | undefined) ?? new type(key, options);
    cache().set(key, wrapper as ReferenceableAssetBase);
    return (await loadOf(wrapper as ReferenceableAssetBase)) ? undefined : wrapper;
  },

  /** Gives the wrapper at once, and calls back when it is loaded. */
  getOrCreateSync<T extends ReferenceableAssetBase>(
    key: string,
    type: new (url: string) => T,
    done: (error?: Error) => void,
  ): T {
    const wrapper = (cache().get(key) as T | undefined) ?? new type(key);
    cache().set(key, wrapper);
    if (wrapper.loaded) done();
    else loadOf(wrapper).then(done);
    return wrapper;
  },

  /** Ends what nobody has used for a while. */
  intervalCleanup(): void {
    for (const [key, wrapper] of cache()) if (wrapper.checkAndRelease(engine.clock.now)) cache().delete(key);
  },
};

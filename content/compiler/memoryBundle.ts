import { zlibSync } from 'fflate';
import { remembered } from '#core/util/remembered';
import type { BundleContent } from '#engine';
import { compile } from './compile';
import type { World } from './Feature';
import { textFiles } from './textFiles';

const bundles = new WeakMap<World, BundleContent>();

/** Only wraps the bytes, which is quick. */
const wrap = (bytes: Uint8Array) => zlibSync(bytes, { level: 0 });

function once<T>(make: () => T): () => T {
  let made: T | undefined;
  return () => (made ??= make());
}

function bundleOf(world: World): BundleContent {
  const { files, texts } = compile(world);
  const written = Object.entries(textFiles(texts)).map(([name, make]) => [name, once(() => wrap(make()))] as const);
  return {
    files: {
      ...Object.fromEntries(Array.from(files, ([name, bytes]) => [name, wrap(bytes)])),
      ...Object.fromEntries(written),
    },
  };
}

/** Loads a world as the configuration bundle without a build, for tests. Each world is compiled once. */
export const memoryBundle = (world: World) => async (): Promise<{ default: BundleContent }> => ({
  default: remembered(bundles, world, () => bundleOf(world)),
});

import { type AssetKind, type AssetKinds, type Bundle, engine } from '#engine';

/** Loads bundles and what is in them. What cannot be loaded is logged, and returned as undefined. */
export class ResManager {
  static readonly instance = new ResManager();

  LoadBundle(name: string): Promise<Bundle | undefined> {
    return engine.assets.bundles.load(name);
  }

  async preloadBundle(name: string): Promise<void> {
    await this.LoadBundle(name);
  }

  /** A bundle that is loaded already. */
  getBundle(name: string): Bundle | undefined {
    return engine.assets.bundles.get(name);
  }

  /** Loads the bundles that this one needs, too. */
  LoadAsset<K extends AssetKind>(bundle: string, path: string, type: K): Promise<AssetKinds[K] | undefined> {
    return engine.assets.load(type, bundle, path);
  }

  /** Returns the assets in the order of their paths, or undefined if any of them is missing. */
  async loadAssetList<K extends AssetKind>(
    bundle: string,
    paths: readonly string[],
    type: K,
    onProgress?: (done: number, total: number) => void,
  ): Promise<AssetKinds[K][] | undefined> {
    if (!(await this.LoadBundle(bundle))) {
      console.error(`AssetsManager加载Bundle异常:${bundle}.`);
      return undefined;
    }
    const assets = await engine.assets.loadAll(type, bundle, paths, onProgress);
    const missing = paths.filter((_, i) => assets[i] === undefined);
    if (missing.length === 0) return assets as AssetKinds[K][];
    console.error(`AssetsManager加载资源:${paths},异常:${missing} missing`);
    return undefined;
  }
}

import type { AssetKind, AssetKinds, Bundle, Component, Sprite } from '#engine';
import { PathUtils } from '../util/PathUtils';
import { AssetsManager } from './AssetsManager';
import { ResManager } from './ResManager';

/** Loads assets for one component. They are released some time after its node is destroyed. */
export class AssetsProxy {
  constructor(private readonly comp: Component) {}

  getBundle(name: string): Bundle | undefined {
    return ResManager.instance.getBundle(name);
  }

  LoadAsset<K extends AssetKind>(bundle: string, path: string, type: K): Promise<AssetKinds[K]>;
  LoadAsset<K extends AssetKind>(
    bundle: string,
    path: string,
    type: K,
    quiet: true,
  ): Promise<AssetKinds[K] | undefined>;
  async LoadAsset<K extends AssetKind>(
    bundle: string,
    path: string,
    type: K,
    quiet = false,
  ): Promise<AssetKinds[K] | undefined> {
    const asset = await ResManager.instance.LoadAsset(bundle, path, type);
    if (asset !== undefined) {
      AssetsManager.instance.setAssetRef(this.comp.node, asset);
      return asset;
    }
    if (!quiet) throw new Error(failure(bundle, path));
    console.warn(failure(bundle, path));
    return undefined;
  }

  /** Shows a picture. Its path is enough, whatever the bundle, and is set at once, so that the latest call wins. */
  LoadImageAsset(_bundle: string, path: string, sprite: Sprite, done?: () => void): void {
    if (!sprite.isValid) return;
    sprite.path = PathUtils.realImagePath(path);
    done?.();
  }

  /** The asset stays until `AssetsManager.releasePersistAsset` names its bundle and path. */
  async LoadPersistAsset<K extends AssetKind>(bundle: string, path: string, type: K): Promise<AssetKinds[K]> {
    const key = `${bundle}/${path}`;
    console.log(`持久化路径:${key}`);
    const kept = AssetsManager.instance.getPersistAsset(key);
    if (kept !== undefined) return kept as AssetKinds[K];
    const asset = await ResManager.instance.LoadAsset(bundle, path, type);
    if (asset === undefined) throw new Error(failure(bundle, path));
    AssetsManager.instance.setPersistAsset(asset, key);
    return asset;
  }
}

const failure = (bundle: string, path: string) => `加载资源<${bundle}/${path}>失败.`;

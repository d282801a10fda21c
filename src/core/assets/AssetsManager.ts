import { type AssetKind, type AssetKinds, engine, type Node } from '#engine';
import { TelvorConfigure } from '../settings/TelvorConfigure';
import { onePerEngine } from '../util/onePer';

export type Asset = AssetKinds[AssetKind];

/** Seconds between two sweeps. */
const INTERVAL = 1;
/** Seconds that an asset waits without a user, so that a screen closed and opened again need not load it anew. */
const TIME_TO_LIVE = 5;

const instance = onePerEngine(() => new AssetsManager());

/**
 * Knows which node uses which asset. Destroying the node is all that a screen has to do: a sweep finds its assets and
 * releases them after a while.
 */
export class AssetsManager {
  static get instance(): AssetsManager {
    return instance();
  }

  private readonly persistAssets = new Map<string, Asset>();
  /** By owner; an asset stands in a list as often as it was registered. */
  private readonly assetRefs = new Map<Node, Asset[]>();
  /** How many entries of all lists name the asset. */
  private readonly usedAssets = new Map<Asset, number>();
  /** When the asset may be released, on the game's clock. */
  private readonly unusedAssets = new Map<Asset, number>();

  constructor() {
    if (TelvorConfigure.Debug.framework) Object.assign(globalThis, { assetsManager: this });
    engine.clock.every(INTERVAL, () => this.cleanup());
  }

  /** Notes one use by the owner; without an owner the asset waits for one. */
  setAssetRef(owner: Node | undefined, asset: Asset): void {
    const isNew = !this.usedAssets.has(asset) && !this.unusedAssets.has(asset);
    if (isNew) engine.assets.retain(asset);
    if (!owner) {
      if (!this.usedAssets.has(asset)) this.rest(asset);
      return;
    }
    this.unusedAssets.delete(asset);
    this.usedAssets.set(asset, (this.usedAssets.get(asset) ?? 0) + 1);
    this.assetRefs.set(owner, [...(this.assetRefs.get(owner) ?? []), asset]);
    engine.assets.retain(asset);
  }

  /** Keeps an asset until its key is released. */
  setPersistAsset(asset: Asset, key: string): void {
    if (this.persistAssets.has(key)) return;
    engine.assets.retain(asset);
    this.persistAssets.set(key, asset);
  }

  getPersistAsset(key: string): Asset | undefined {
    return this.persistAssets.get(key);
  }

  releasePersistAsset(keys: string | readonly string[]): void {
    for (const key of typeof keys === 'string' ? [keys] : keys) {
      const asset = this.persistAssets.get(key);
      if (asset === undefined) continue;
      engine.assets.release(asset);
      this.persistAssets.delete(key);
    }
    console.log('持久化数据 释放完毕');
  }

  cleanup(): void {
    for (const [owner, assets] of this.assetRefs) {
      if (owner.isValid) continue;
      this.assetRefs.delete(owner);
      for (const asset of assets) this.drop(asset);
    }
    for (const [asset, expiry] of this.unusedAssets) {
      // The registry's own reference is the last one, unless somebody else still holds the asset.
      if (expiry >= engine.clock.now || (engine.assets.references(asset) ?? 0) > 1) continue;
      this.unusedAssets.delete(asset);
      engine.assets.release(asset);
    }
  }

  private drop(asset: Asset): void {
    engine.assets.release(asset);
    const uses = this.usedAssets.get(asset)! - 1;
    if (uses > 0) {
      this.usedAssets.set(asset, uses);
      return;
    }
    this.usedAssets.delete(asset);
    this.rest(asset);
  }

  private rest(asset: Asset): void {
    this.unusedAssets.set(asset, engine.clock.now + TIME_TO_LIVE);
  }
}

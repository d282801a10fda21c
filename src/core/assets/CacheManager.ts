import { onePerEngine } from '../util/onePer';

export enum AssetSubAssetType {
  None = 0,
  Sprite = 1,
  Text = 2,
}

export interface AssetInfo {
  readonly asset: unknown;
  readonly type: AssetSubAssetType;
  /** The asset, or the part of it that has this type. */
  getAsset(type: AssetSubAssetType): unknown;
}

const caches = onePerEngine(() => new Map<string, unknown>());
const assetInfos = onePerEngine(() => new Map<string, AssetInfo>());

/** Keeps by key what was loaded once. A key that is taken keeps its first value. */
export const CacheManager = {
  cacheAsset(key: string, info: AssetInfo): void {
    if (!assetInfos().has(key)) assetInfos().set(key, info);
  },
  hasAsset: (key: string): boolean => assetInfos().has(key),
  getAsset: (key: string): AssetInfo | undefined => assetInfos().get(key),
  removeAsset: (key: string): boolean => assetInfos().delete(key),
  removeAssets: (): void => assetInfos().clear(),

  getLoadedAsset(key: string, type?: AssetSubAssetType): unknown {
    const info = assetInfos().get(key);
    return info?.asset ? info.getAsset(type ?? info.type) : undefined;
  },

  add(key: string, value: unknown): void {
    if (!caches().has(key)) caches().set(key, value);
  },
  has: (key: string): boolean => caches().has(key),
  get: (key: string): unknown => caches().get(key),
  remove: (key: string): boolean => caches().delete(key),
};

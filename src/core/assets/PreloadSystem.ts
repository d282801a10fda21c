import { engine } from '#engine';
import { PathUtils } from '../util/PathUtils';
import { kindOf, type PreloadAsset, type PreloadType } from './PreloadDefine';
import { ResManager } from './ResManager';

interface Group {
  readonly bundle: string;
  readonly type: PreloadType;
  readonly urls: string[];
}

function barePath({ type, url }: PreloadAsset): string {
  if (type === 'Image') return PathUtils.realImagePath(url);
  return type === 'Spine' ? PathUtils.realSpinePath(url) : url;
}

/** One group for each bundle and type, in the order in which they first occur. */
function groupAssets(assets: readonly PreloadAsset[]): Group[] {
  const groups: Group[] = [];
  for (const asset of assets) {
    const known = groups.find(({ bundle, type }) => bundle === asset.bundle && type === asset.type);
    if (known) known.urls.push(barePath(asset));
    else groups.push({ bundle: asset.bundle, type: asset.type, urls: [barePath(asset)] });
  }
  return groups;
}

/** Loads bundles and then assets, one after the other. It starts by itself in the next turn: set the hooks before. */
export class PreloadSystem {
  /** The share that is done, from 0 to 1: each bundle counts once, and so does each bundle's assets of one type. */
  updateLoadingProgress: (progress: number) => void = () => {};
  prelodedComplete: () => void = () => {};
  /** Called when something cannot be loaded. The rest is left out then; another try loads only what is missing. */
  preloadFailed: (error: unknown) => void = error => console.error(error);
  private readonly bundleRes: readonly Group[];
  private readonly totalLoadCount: number;
  private currentLoadedCount = 0;

  constructor(
    private readonly bundles: readonly string[],
    assets: readonly PreloadAsset[],
  ) {
    this.bundleRes = groupAssets(assets);
    this.totalLoadCount = bundles.length + this.bundleRes.length;
    engine.pending.track(
      'preloading',
      Promise.resolve().then(() => this.run()),
    );
  }

  private async run(): Promise<void> {
    try {
      for (const bundle of this.bundles) {
        await ResManager.instance.preloadBundle(bundle);
        this.step();
      }
      for (const group of this.bundleRes) {
        await this.preload(group);
        this.step();
      }
    } catch (error) {
      this.preloadFailed(error);
      return;
    }
    this.prelodedComplete();
  }

  private async preload({ bundle, type, urls }: Group): Promise<void> {
    if (!ResManager.instance.getBundle(bundle)) {
      throw new Error(`预加载资源失败: ${type}, 因为Bundle未加载: ${bundle}`);
    }
    await engine.assets.loadAll(kindOf(type), bundle, urls);
  }

  private step(): void {
    this.currentLoadedCount++;
    this.updateLoadingProgress(this.currentLoadedCount / this.totalLoadCount);
  }
}

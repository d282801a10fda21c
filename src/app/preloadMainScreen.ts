import { BundleDefine } from '#core/assets/BundleDefine';
import { PreloadAssets, PreloadBundles } from '#core/assets/PreloadDefine';
import { PreloadSystem } from '#core/assets/PreloadSystem';

/** Those of features to come are left out. */
const BUILT: readonly string[] = [
  BundleDefine.MENU_FRAME,
  BundleDefine.Role,
  BundleDefine.LiLian,
  BundleDefine.DongTian,
  BundleDefine.XiuXing,
];
const firstScreens = PreloadAssets.filter(({ bundle }) => BUILT.includes(bundle));

/** Loads the main screen; `onProgress` is told the share that is done, from 0 to 1. */
export const preloadMainScreen = (onProgress: (share: number) => void): Promise<void> =>
  new Promise((resolve, reject) => {
    const system = new PreloadSystem(PreloadBundles, firstScreens);
    system.updateLoadingProgress = onProgress;
    system.prelodedComplete = resolve;
    system.preloadFailed = reject;
  });

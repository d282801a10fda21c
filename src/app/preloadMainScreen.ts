import { BundleDefine } from '#core/assets/BundleDefine';
import { PreloadAssets, PreloadBundles } from '#core/assets/PreloadDefine';
import { PreloadSystem } from '#core/assets/PreloadSystem';
import { Configure } from '#core/settings/Configure';

/** Those of features to come are left out. */
const BUILT: readonly string[] = [
  BundleDefine.MENU_FRAME,
  BundleDefine.Role,
  BundleDefine.LiLian,
  BundleDefine.DongTian,
  BundleDefine.XiuXing,
];
const isFirstScreen = ({ bundle }: { readonly bundle: string }) =>
  BUILT.includes(bundle) || (bundle === BundleDefine.EndlessTower && Configure.isEndlessTowerModel);

/** Loads the main screen; `onProgress` is told the share that is done, from 0 to 1. */
export const preloadMainScreen = (onProgress: (share: number) => void): Promise<void> =>
  new Promise((resolve, reject) => {
    const system = new PreloadSystem(PreloadBundles, PreloadAssets.filter(isFirstScreen));
    system.updateLoadingProgress = onProgress;
    system.prelodedComplete = resolve;
    system.preloadFailed = reject;
  });

import { BundleDefine } from '#core/assets/BundleDefine';
import { PreloadAssets, PreloadBundles } from '#core/assets/PreloadDefine';
import { PreloadSystem } from '#core/assets/PreloadSystem';
import { dal } from '#core/dal';
import { engine } from '#engine';

/**
 * Brings the models and their tables. They are the larger part of the game, and the player can log in before they are
 * there. After a failure it may be called again.
 */
export async function loadWorld(): Promise<void> {
  const { makeWorld } = await engine.pending.track('models', import('./makeWorld'));
  if (!dal.tploader) makeWorld();
  await dal.tploader.loadTemplates();
  if (dal.tploader.loadError) throw dal.tploader.loadError;
}

/** Those of features to come are left out. */
const firstScreens = PreloadAssets.filter(({ bundle }) => bundle === BundleDefine.MENU_FRAME);

/** Loads the main screen; `onProgress` is told the share that is done, from 0 to 1. */
export const preloadMainScreen = (onProgress: (share: number) => void): Promise<void> =>
  new Promise((resolve, reject) => {
    const system = new PreloadSystem(PreloadBundles, firstScreens);
    system.updateLoadingProgress = onProgress;
    system.prelodedComplete = resolve;
    system.preloadFailed = reject;
  });

import { BundleDefine } from '#core/assets/BundleDefine';
import { PreloadAssets, PreloadBattleAssets, PreloadBattleBundles, PreloadBundles } from '#core/assets/PreloadDefine';
import { PreloadSystem } from '#core/assets/PreloadSystem';
import { Configure } from '#core/settings/Configure';
import { EMiniGameType } from '#core/settings/EMiniGameType';
import { EWindowType } from '#enums';
import { WindowKit } from '#ui/kit/WindowKit';

/** The guild's panel and the puzzle's window wait until somebody wants them. */
const FIRST_SCREENS: readonly string[] = [
  BundleDefine.MENU_FRAME,
  BundleDefine.Role,
  BundleDefine.LiLian,
  BundleDefine.DongTian,
  BundleDefine.XiuXing,
];
const isFirstScreen = ({ bundle }: { readonly bundle: string }) =>
  FIRST_SCREENS.includes(bundle) || (bundle === BundleDefine.EndlessTower && Configure.isEndlessTowerModel);

/** Loads the main screen; `onProgress` is told the share that is done, from 0 to 1. */
export async function preloadMainScreen(onProgress: (share: number) => void): Promise<void> {
  await Promise.all([preloadBundles(onProgress), preloadRelationGame()]);
}

/** Loads what fights are shown with. What does not come is asked for again by the first fight. */
export function preloadFights(): void {
  const system = new PreloadSystem(PreloadBattleBundles, PreloadBattleAssets);
  system.preloadFailed = error => console.warn('Fights are not loaded ahead:', error);
}

/** Loads the puzzle's window, but only where the puzzle is played. Its bundle is loaded for everybody. */
async function preloadRelationGame(): Promise<void> {
  if (Configure.miniGameModel === EMiniGameType.PERSON)
    await WindowKit.instance.preload(EWindowType.PERSON_RELATION_GAME);
}

const preloadBundles = (onProgress: (share: number) => void): Promise<void> =>
  new Promise((resolve, reject) => {
    const system = new PreloadSystem(PreloadBundles, PreloadAssets.filter(isFirstScreen));
    system.updateLoadingProgress = onProgress;
    system.prelodedComplete = resolve;
    system.preloadFailed = reject;
  });

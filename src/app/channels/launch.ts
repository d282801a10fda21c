import { Configure } from '#core/settings/Configure';
import { EPlatform } from '#core/settings/EPlatform';
import { UIRoot } from '#core/UIRoot';
import { onePerEngine } from '#core/util/onePer';
import { engine } from '#engine';
import { renewSDK } from './SDK';

/** Brings the login screen: at once in a browser, by their own roads in other builds, which alone load what that takes. */
export async function launch(showLogin: () => void): Promise<void> {
  const { platform } = Configure;
  if (platform === EPlatform.WECHAT_GAME) {
    const { launchSceneWX } = await engine.pending.track('launch scene', import('./wx/LaunchSceneWX'));
    UIRoot.instance.hub.addChild(launchSceneWX.make().node);
    return;
  }
  if (platform === EPlatform.ANDROID || platform === EPlatform.IOS) await nativeReady();
  showLogin();
}

/** Once for a page: the channel's adapter and what was updated outlive a restart of the game. */
const nativeReady = onePerEngine(async () => {
  const { createNativeAdapter } = await engine.pending.track('channel', import('./native/createNativeAdapter'));
  renewSDK(createNativeAdapter());
  const { updateScripts } = await engine.pending.track('launch scene', import('../update/LaunchScene'));
  await updateScripts();
});

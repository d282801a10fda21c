import { BundleDefine } from '#core/assets/BundleDefine';
import { UIRoot } from '#core/UIRoot';
import { engine } from '#engine';
import { WindowKit } from '#ui/kit/WindowKit';
import { SDK } from './channels/SDK';

/** Brings up the main screen, below what the hub layer shows now. */
export async function enterGame(): Promise<void> {
  const menuFrame = await engine.assets.load('prefab', BundleDefine.MENU_FRAME, 'MenuFrame');
  if (!menuFrame) throw new Error('The main screen cannot be loaded');
  const { node } = menuFrame.make();
  const root = UIRoot.instance;
  root.hub.addChild(node, 0);
  root._menuFrame = node;
  WindowKit.instance.hasUiPersist = true;
  SDK.enterGameMain();
}

import { UIRoot } from '#core/UIRoot';
import { Button, type Node } from '#engine';
import { EUILayers } from '#enums';
import { FloatingTips } from '#ui/items/tips/FloatingTips';
import { TouchWall } from '#ui/kit/look';
import { WindowKit } from '#ui/kit/WindowKit';
import type { Turn } from './untilStill';

// A benchmark runs this file in a page: it imports nothing of Node.js or of the test runner.

/** Seconds for a window to close. */
const CLOSING = 1;
/** Seconds for toasts and flying rewards to end. */
const CALM = 4;
/** How often all windows are closed at most: closing one may bring the next. */
const MOST_WAVES = 10;
const POPUP_LAYERS = [EUILayers.POPUP, EUILayers.ALERT, EUILayers.TIPS_UI];

const waitsForTap = (node: Node) =>
  node.getComponentInChildren(Button) ?? node.getComponentInChildren(TouchWall) ?? node.getComponent(FloatingTips);

/** Closes all windows, and the questions and tips that wait for a tap above them. */
export async function closeAll(turn: Turn): Promise<void> {
  for (let wave = 0; wave < MOST_WAVES && WindowKit.instance.hasOpenWindow; wave++) {
    WindowKit.instance.CloseAll();
    await turn(CLOSING);
  }
  await turn(CALM);
  const above = POPUP_LAYERS.flatMap(layer => UIRoot.instance.getLayerNode(layer).children);
  for (const node of above.filter(waitsForTap)) node.destroy();
}

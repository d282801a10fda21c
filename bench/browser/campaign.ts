import { mapOf } from '#content/ids';
import { UIRoot } from '#core/UIRoot';
import { engine } from '#engine';
import { mapView } from '#stage/map';
import { openGame } from './openGame';

const BAMBOO_SEA = 4;
const FRAMES = 120;
/** A finger goes up and down the screen. */
const DRAG = { x: 320, y: 568, reach: 450, radiansPerFrame: 0.05 };

/** The main thread's milliseconds for a frame on average: while the figure walks, then while the map is dragged, too. */
export async function roam(): Promise<number> {
  const draw = await openGame();
  const view = mapView.make();
  UIRoot.instance.normalUILayer.addChild(view.node);
  const { objectGroup } = (await view.load(mapOf(BAMBOO_SEA)))!;
  draw();
  await engine.pending.settle();

  view.player.movePaths(view.playerFindPath(objectGroup.getMapQieHuan()!.tilePos).points);
  let total = 0;
  for (let frame = 0; frame < FRAMES; frame++) total += draw();
  engine.input.touchStart(1, DRAG.x, DRAG.y);
  for (let frame = 0; frame < FRAMES; frame++) {
    engine.input.touchMove(1, DRAG.x, DRAG.y + DRAG.reach * Math.sin(frame * DRAG.radiansPerFrame));
    total += draw();
  }
  if (!view.player.isMoving || !view.field.touch.isDragTouch)
    throw new Error('The map has not been walked and dragged');
  return total / (2 * FRAMES);
}

import { settle, turn } from '#browser/gallery/turn';
import { mapOf } from '#content/ids';
import { dal } from '#core/dal';
import { UIRoot } from '#core/UIRoot';
import { engine } from '#engine';
import { MapView } from '#stage/map';
import { WindowKit } from '#ui/kit/WindowKit';
import { openGame } from './openGame';

const BAMBOO_SEA = 4;
const FRAMES = 300;
/** A finger goes up and down the screen. */
const DRAG = { x: 320, y: 568, reach: 400, radiansPerFrame: 0.05 };

/**
 * The main thread's milliseconds for a frame of the campaign's tab on average: while the figure walks, then while the
 * map is dragged, too.
 */
export async function roam(): Promise<number> {
  const draw = await openGame();
  dal.stageMap.travelTo(mapOf(BAMBOO_SEA));
  // The map comes behind a curtain, and its title over it.
  for (let frame = 0; frame < FRAMES; frame++) {
    draw();
    await settle();
  }
  WindowKit.instance.CloseAll();
  await turn(1);

  const view = UIRoot.instance.mapContent.getComponentInChildren(MapView)!;
  if (view.data?.mapId !== mapOf(BAMBOO_SEA)) throw new Error('The map has not come');
  view.setCameraFollowPlayer();
  view.player.movePaths(view.playerFindPath(view.data.objectGroup.getMapCreature()!.tilePos).points);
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

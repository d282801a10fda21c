import { turn } from '#browser/gallery/turn';
import { UIRoot } from '#core/UIRoot';
import { engine } from '#engine';
import { EMenuFrameTabType } from '#enums';
import { withEverything } from '#ui/main/exhibits';
import { Landscape } from '#ui/main/landscapes/Landscape';
import { openGame } from './openGame';

const FRAMES = 400;
/** Until the air is full of motes. */
const WARMING_SECONDS = 7;
/** A finger goes from side to side. */
const DRAG = { x: 320, y: 300, reach: 190, radiansPerFrame: 0.05 };

/** The main thread's milliseconds for a frame on average. */
export async function dragDwelling(): Promise<number> {
  const draw = await openGame();
  withEverything(EMenuFrameTabType.DONG_TIAN)();
  await turn(WARMING_SECONDS);
  draw();
  await engine.pending.settle();
  draw();

  let total = 0;
  engine.input.touchStart(1, DRAG.x, DRAG.y);
  for (let frame = 0; frame < FRAMES; frame++) {
    engine.input.touchMove(1, DRAG.x + DRAG.reach * Math.sin(frame * DRAG.radiansPerFrame), DRAG.y);
    total += draw();
  }
  const landscape = UIRoot.instance.mapContent.getComponentInChildren(Landscape);
  if (!landscape?.scrollView.isDragging) throw new Error('The landscape has not been dragged');
  return total / FRAMES;
}

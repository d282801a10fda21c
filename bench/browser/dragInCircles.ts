import { engine } from '#engine';
import type { PanField } from '#ui/kit/field';

const FRAMES = 600;
const DRAG = { x: 320, y: 568, reach: 250, radiansPerFrame: 0.05 };

/**
 * Drags in circles around the middle of the screen, and returns the main thread's milliseconds for a frame, on average.
 */
export function dragInCircles(draw: () => number, field: PanField): number {
  let total = 0;
  engine.input.touchStart(1, DRAG.x, DRAG.y);
  for (let frame = 0; frame < FRAMES; frame++) {
    const angle = frame * DRAG.radiansPerFrame;
    engine.input.touchMove(1, DRAG.x + DRAG.reach * Math.cos(angle), DRAG.y + DRAG.reach * Math.sin(angle));
    total += draw();
  }
  if (!field.touch.isDragTouch) throw new Error('The field has not been dragged');
  engine.input.touchEnd(1);
  return total / FRAMES;
}

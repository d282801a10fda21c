import type { Size } from '../scene/geometry';
import type { Node } from '../scene/Node';
import { Backdrop } from '../visuals/Backdrop';
import { Mask } from '../visuals/Mask';

/** Units that a backdrop may lack at the screen's edge, because of rounding errors. */
const TOLERANCE = 0.01;

/** The nodes that a backdrop hides, each with all that is in it; none while anything can be seen past the backdrop. */
export function coveredBy(backdrop: Node, screen: Size): Node[] {
  if (!backdrop.getComponent(Backdrop)?.isOnStage || !fills(backdrop, screen)) return [];
  const covered: Node[] = [];
  for (let node = backdrop; node.parent; node = node.parent) {
    if (node.opacity < 255 || node.angle !== 0 || node.getComponent(Mask)) return [];
    const { drawOrder } = node.parent;
    covered.push(...drawOrder.slice(0, drawOrder.indexOf(node)));
  }
  return covered;
}

function fills(node: Node, screen: Size): boolean {
  const { x, y, width, height } = node.worldBox;
  return Math.max(x, y, screen.width - x - width, screen.height - y - height) <= TOLERANCE;
}

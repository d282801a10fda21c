import { applyInverse, inRect, type Vec2 } from '../scene/geometry';
import type { Node } from '../scene/Node';
import { Mask } from '../visuals/Mask';

/** The active nodes that lie at a point and that no mask cuts off there, the uppermost first. The point is in the space of `node`'s parent. */
export function hits(node: Node, point: Vec2, found: Node[] = []): Node[] {
  if (!node.active || node.scaleX === 0 || node.scaleY === 0) return found;
  const own = applyInverse(node.matrix, point);
  const mask = node.getComponent(Mask);
  if (mask?.enabled && !mask.contains(own)) return found;
  for (const child of node.drawOrder.toReversed()) hits(child, own, found);
  if (node.width > 0 && node.height > 0 && inRect(node.box, own)) found.push(node);
  return found;
}

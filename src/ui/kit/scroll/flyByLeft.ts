import { type Node, stopTweens, tween } from '#engine';

/** Lets an item fly in from the right to its place at `x`, the later the further back it stands. */
export function flyByLeft(node: Node, order: number, x: number, width: number): void {
  const delay = 0.05 * order;
  stopTweens(node);
  node.x = x + width / 2;
  node.opacity = 0;
  tween(node)
    .delay(delay)
    .to(0.1, { x }, 'quadInOut')
    .to(0.02, { x: x - 20 }, 'quadInOut')
    .to(0.02, { x }, 'quadInOut')
    .start();
  tween(node).delay(delay).to(0.14, { opacity: 255 }, 'quadInOut').start();
}

import { type Node, tween } from '#engine';

/** Lets a node rise by `height` and sink back, for as long as it lives. Each way takes `seconds`. */
export function bob(node: Node, height: number, seconds: number): void {
  tween(node).by(seconds, { y: height }, 'sineInOut').by(seconds, { y: -height }, 'sineInOut').repeat().start();
}

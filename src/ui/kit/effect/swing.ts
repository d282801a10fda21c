import { type Node, type Tween, tween } from '#engine';

/** Turns a node to and fro without end. The default values suit something that asks to be tapped. */
export const swing = (node: Node, angle = 15, seconds = 0.3): Tween =>
  tween(node).to(seconds, { angle }, 'sineInOut').to(seconds, { angle: -angle }, 'sineInOut').repeat().start();

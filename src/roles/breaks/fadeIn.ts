import { type Node, stopTweens, tween } from '#engine';

/** Seconds from one line of a result to the next. */
export const BEAT = 0.2;

/** Hides a node, and lets it come after so many beats. */
export function fadeIn(node: Node, beats: number): void {
  stopTweens(node);
  node.opacity = 0;
  tween(node)
    .delay(BEAT * beats)
    .to(BEAT, { opacity: 255 })
    .start();
}

import { clamp, engine, type Node } from '#engine';

/** How far a name goes from its place, and over how much more of the way it fades. */
const REACH = 70;
const FADE = 10;
/** From the edge. */
const AIR = 8;

/**
 * Keeps the name of a place on something larger than the screen from being cut off at the side: it moves inwards, and
 * fades once its place is hardly seen any more. It stands in the middle of its parent; `margin` is covered at each side.
 */
export function keepInSight(name: Node, margin = 0): void {
  const { a: scale, tx: home } = name.parent!.worldMatrix;
  const room = margin + AIR + (name.width * scale) / 2;
  const place = clamp(home, room, engine.stage.root.width - room);
  name.x = (place - home) / scale;
  name.opacity = 255 * clamp((REACH + FADE - Math.abs(place - home)) / FADE, 0, 1);
}

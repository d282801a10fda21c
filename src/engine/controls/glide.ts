import { clamp } from '../scene/geometry';

/** How much of its speed a free movement loses in a second (as a rate). */
const FRICTION = 2.5;
/** How strongly an edge pulls back what lies beyond it (as a rate). */
const PULL = 12;
const SLOWEST = 20;

/** A movement along one axis: pixels from the start, and pixels a second. */
export interface Glide {
  readonly at: number;
  readonly speed: number;
}

export const isResting = ({ at, speed }: Glide, end: number) =>
  Math.abs(speed) < SLOWEST && Math.abs(at - clamp(at, 0, end)) < 0.5;

/** One step of a movement that nobody holds: it slows down, and beyond an edge it is pulled back to it. */
export function glide({ at, speed }: Glide, end: number, seconds: number): Glide {
  const leaves = (at <= 0 && speed < 0) || (at >= end && speed > 0);
  const edge = clamp(at, 0, end);
  if (at === edge && !leaves) {
    const fading = Math.exp(-FRICTION * seconds);
    // It meets the edge before it goes beyond, so that a long frame does not throw it far out.
    return { at: clamp(at + (speed * (1 - fading)) / FRICTION, 0, end), speed: speed * fading };
  }
  const fading = Math.exp(-PULL * seconds);
  const push = speed + PULL * (at - edge);
  return { at: edge + (at - edge + push * seconds) * fading, speed: (speed - PULL * push * seconds) * fading };
}

/** Beyond the edges the content follows the finger only half the way. */
export const yielding = (at: number, end: number) => {
  const edge = clamp(at, 0, end);
  return edge + (at - edge) / 2;
};

/** The reverse of `yielding`: where the content would be if it followed the finger all the way. */
export const unyielding = (at: number, end: number) => {
  const edge = clamp(at, 0, end);
  return edge + (at - edge) * 2;
};

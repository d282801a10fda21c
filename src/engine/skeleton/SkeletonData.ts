import type { Drawing } from '../assets/Picture';
import type { Easing } from '../tween/easing';

/**
 * A puppet that moves: parts hung on one another, and named animations.
 *
 * ```json
 * {
 *   "width": 120, "height": 200,
 *   "parts": [
 *     { "name": "body", "y": 80, "picture": "puppet/body" },
 *     { "name": "arm", "parent": "body", "x": 20, "y": 30, "picture": "puppet/arm", "anchorY": 1 }
 *   ],
 *   "animations": {
 *     "stand": { "length": 2, "tracks": { "body.y": [[0, 0], [1, 4, "sineInOut"], [2, 0, "sineInOut"]] } },
 *     "attack": { "length": 0.6, "tracks": { "arm.angle": [[0, 0], [0.3, 120, "backOut"], [0.6, 0]] },
 *                 "events": [[0.3, "hit"]] },
 *     "*": { "length": 0.5, "tracks": {} }
 *   }
 * }
 * ```
 *
 * The node's anchor point is the ground on which the first parts stand. Parts are drawn in their order, those that hang
 * on another one right above it; what must lie behind its parent hangs on a part without a picture, before the parent's
 * own picture.
 */
export interface SkeletonData {
  readonly width?: number;
  readonly height?: number;
  readonly parts: readonly SkeletonPart[];
  /** The one named "*" plays for every name that is not listed. */
  readonly animations: Readonly<Record<string, SkeletonAnimation>>;
}

/** Its place and look at rest, counted from the part that it hangs on. */
export interface SkeletonPart {
  readonly name: string;
  readonly parent?: string;
  readonly x?: number;
  readonly y?: number;
  readonly angle?: number;
  readonly scaleX?: number;
  readonly scaleY?: number;
  /** 0 to 1. */
  readonly opacity?: number;
  /** The path of a picture, or a picture drawn for this part. */
  readonly picture?: string | Drawing;
  readonly width?: number;
  readonly height?: number;
  /** The point of the picture around which the part turns; the middle by default. */
  readonly anchorX?: number;
  readonly anchorY?: number;
  readonly tint?: number;
  /** Values that replace those at rest while the skeleton is worn. */
  readonly worn?: Partial<Record<Channel, number>>;
  /** A part with writing is turned back where the skeleton is mirrored, so that it can be read. */
  readonly isWriting?: boolean;
}

/** `x`, `y` and `angle` are added to the place at rest, the others multiply it. */
export type Channel = 'x' | 'y' | 'angle' | 'scaleX' | 'scaleY' | 'opacity';

/** Seconds, the value then, and how it is reached from the one before ("linear" by default). */
export type Key = readonly [time: number, value: number, easing?: Easing];

export interface SkeletonAnimation {
  /** Seconds. */
  readonly length: number;
  readonly tracks: { readonly [track: `${string}.${Channel}`]: readonly Key[] };
  /** In the order of their times. */
  readonly events?: readonly (readonly [time: number, name: string])[];
}

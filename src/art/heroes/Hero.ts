import type { Motion } from '../figures/poses';
import type { Part } from '../ink/Pen';

type Point = readonly [x: number, y: number];

/** The limbs that move by themselves. Arms end at the wrist; what a hand holds belongs to the hand. */
export type LimbName =
  'back' | 'tresses' | 'hindLeg' | 'frontLeg' | 'skirt' | 'chest' | 'head' | 'arm' | 'hand' | 'offArm' | 'offHand';

export interface Limb {
  readonly name: LimbName;
  /** What it turns round: neck, waist, hip, shoulder or wrist. */
  readonly joint: Point;
  readonly draw: Part;
  /** Degrees that it is turned in a fight, counter-clockwise, from how it is held in the illustration. */
  readonly guard?: number;
  /** How it is drawn in a fight below half of its owner's life: a shut eye, a cracked bell, an empty hand. */
  readonly hurt?: Part;
}

/** Drawn once, 560 x 900, looking to the left. The illustration, the card and the figure in a fight are made from it. */
export interface Hero {
  /** The middle of the face. */
  readonly face: Point;
  /** White hair wants a dark ground. */
  readonly isPale?: boolean;
  /** From the back to the front. `arm` is the one that strikes. */
  readonly limbs: readonly Limb[];
  /** What stands round the hero in the illustration alone. */
  readonly scene?: Part;
  /** What the hero does while nothing happens: `swinging(seconds, from, to)`. */
  readonly idle?: Motion;
  /** Where the soles stand, if not on the ground at 868. */
  readonly ground?: number;
}

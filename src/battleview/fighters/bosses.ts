/** A boss fills the half of its side, and its companions stand before it. All is counted from its place, to the lane. */
export const BOSS = {
  /** Where the body stands. */
  x: 37,
  /** The middle of the body once it has fallen over backwards. */
  fallenX: -65,
  /** Where blows land, and whence its own begin. */
  front: { x: 110, y: 110 },
  /** How much further off they stop who run up to it, and it from those whom it strikes. */
  reach: 100,
  /** How far a blow moves it. */
  recoil: { x: 6, seconds: 0.06 },
  /** How much harder than a blow on it the ground shakes when it comes down. */
  weight: 2.4,
  /** How much larger than a person's its shadow is, and the effects of buffs on it. */
  scale: 2.4,
  /** How much larger what shines round it as it casts is. */
  aura: 1.7,
  depth: -300,
  /** What it takes of the picture, from its feet, with its bar. */
  box: { aside: 150, below: 40, above: 480 },
} as const;

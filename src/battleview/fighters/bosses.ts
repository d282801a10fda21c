/**
 * The measures of a boss. It fills half of its side, and its companions stand in front of it. Distances count from its
 * place towards the enemies.
 */
export const BOSS = {
  /** Where the body stands. */
  x: 37,
  /** The middle of the body once it has fallen over backwards. */
  fallenX: -65,
  /** Where blows land, and whence its own begin. */
  front: { x: 110, y: 110 },
  /** How much further away others stop in front of it, and it in front of those whom it strikes. */
  reach: 100,
  /** How far a blow moves it. */
  recoil: { x: 6, seconds: 0.06 },
  /** How many times harder the ground shakes when it falls than when it is struck. */
  weight: 2.4,
  /** How much larger than a person's its shadow is, and the effects of buffs on it. */
  scale: 2.4,
  /** How much larger the effects are that shine around it when it casts. */
  aura: 1.7,
  depth: -300,
  /** The room that it takes in the picture, with its bar, measured from its feet. */
  box: { aside: 150, below: 40, above: 480 },
} as const;

/** What every hit is rolled with, in 1/10000. */
export const battleConstants: Readonly<Record<string, number>> = {
  /** Lowest and usual chance to hit. */
  BHit1: 3000,
  BHit2: 10000,
  /** Lowest and usual chance of a critical hit. */
  BCritica1: 0,
  BCritica2: 500,
  /** A target parries with what its parry exceeds the attacker's penetration, up to the difference of these two. */
  BParry1: 1000,
  BParry2: 6000,
};

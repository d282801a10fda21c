export const BattleMaxAnger = 100;
export const BattleMaxRound = 20;
/** Anger for hitting with a basic attack. */
export const BattleAttackAnger = 25;
/** Anger for being hit by a basic attack. */
export const BattleHitAnger = 10;
export const BattleAttackDieAnger = 20;
/** Anger for each `BattleLossBloodAngerRate` percent of the hit points that a hit takes. */
export const BattleLossBloodAnger = 5;
export const BattleLossBloodAngerRate = 10;

/** How often one hit may be thrown back and forth. */
export const MaxReflections = 8;
/** Passives set off each other; one action carries no more casts than this. */
export const MaxQueuedCasts = 40;

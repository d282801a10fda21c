export const BattleMaxAnger = 100;
export const BattleMaxRound = 20;
/** For hitting with a basic attack. */
export const BattleAttackAnger = 25;
/** For being hit by one. */
export const BattleHitAnger = 10;
export const BattleAttackDieAnger = 20;
/** Anger for each so many percent of the hit points lost to a hit. */
export const BattleLossBloodAnger = 5;
export const BattleLossBloodAngerRate = 10;

/** How often one hit may be thrown back and forth. */
export const MaxReflections = 8;
/** Passives set off each other; one action carries no more casts than this. */
export const MaxQueuedCasts = 40;

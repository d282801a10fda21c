export { fullHpsOf } from './beginRecord';
export { type FightMode, fightMode, fightOut } from './fightMode';
export type { FighterOutcome, Outcome, WaveOutcome } from './Outcome';
export { abandonFight } from './openFight';
export { dropRecord, keep, waveRecordId } from './records';
export { show, type Verdict } from './results';
export { type Encounter, type Fighter, powerOfSide, type Side, type Wounds, wounded } from './Side';
export { defenceOf, lineUp, npcFighter, npcs, sideOf } from './sides';

export { fullHpsOf } from './beginRecord';
export { type FightMode, fightMode, fightOut } from './fightMode';
export { listRecords } from './modes';
export type { FighterOutcome, Outcome, WaveOutcome } from './Outcome';
export { abandonFight } from './openFight';
export { dropRecord, keep, waveRecordId } from './records';
export { show, showResult, type Verdict } from './results';
export { type Encounter, type Fighter, formationOf, powerOfSide, type Side, type Wounds, wounded } from './Side';
export { defenceOf, lineUp, npcFighter, npcs, sideOf } from './sides';

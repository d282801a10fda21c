import { type BattleLog, consoleLog } from './BattleLog';
import { BattleLogicEvents } from './BattleLogicEvents';
import type { BattleTables } from './BattleTables';

/** What a simulation needs of the world around it, so that any number of them can share one process. */
export interface BattleContext {
  readonly tables: BattleTables;
  readonly hub: BattleLogicEvents;
  readonly log: BattleLog;
  /** Whether the player lets the battle run by itself. */
  isAuto(): boolean;
  readonly isSkillPreview: boolean;
  /** Calls back every 100 ms until the function that it returns is called. Without one, somebody has to call `tick`. */
  schedule?(tick: () => void): () => void;
  /** Is called wherever a screen could have given an input, with the count of steps so far. */
  afterStep?(steps: number): void;
}

export const battleContext = (tables: BattleTables, given: Partial<BattleContext> = {}): BattleContext => ({
  tables,
  hub: new BattleLogicEvents(),
  log: consoleLog,
  isAuto: () => true,
  isSkillPreview: false,
  ...given,
});

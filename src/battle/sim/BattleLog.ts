export interface BattleLog {
  warn(text: string, ...values: unknown[]): void;
  /** Leave this out where nobody reads traces: then their lines are not even put together. */
  trace?(text: string, ...values: unknown[]): void;
}

export const consoleLog: BattleLog = { warn: (text, ...values) => console.warn(text, ...values) };

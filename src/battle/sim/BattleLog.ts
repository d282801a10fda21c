export interface BattleLog {
  warn(text: string, ...values: unknown[]): void;
  /** Left out, no trace line is even put together. */
  trace?(text: string, ...values: unknown[]): void;
}

export const consoleLog: BattleLog = { warn: (text, ...values) => console.warn(text, ...values) };

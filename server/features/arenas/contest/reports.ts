import { dropRecord, keep, type Outcome, type Verdict } from '#server/fights';
import type { GameServer } from '#server/frame/GameServer';

interface Report {
  /** Empty for a fight that was given up. */
  readonly recordId: string;
}

/** Each list keeps a replay of its own, so that it can drop it without asking the others. */
export const replayOf = (server: GameServer, outcome: Outcome, verdict?: Verdict): string =>
  outcome.isFought ? keep(server, outcome, verdict) : '';

export function dropReplays(server: GameServer, reports: readonly Report[]): void {
  for (const { recordId } of reports) if (recordId) dropRecord(server, recordId);
}

/** The oldest stands first, and goes with its replay when the list is full. */
export function fileReport<Entry extends Report>(server: GameServer, list: Entry[], report: Entry, kept: number): void {
  list.push(report);
  dropReplays(server, list.splice(0, Math.max(0, list.length - kept)));
}

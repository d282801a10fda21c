/** Player ids name the realm: 10,000,007 is the seventh player of realm 1. */
export const IDS_PER_REALM = 10_000_000;

/** Within a realm's ids, those of the computer-run players begin here, where no count of accounts gets. */
const FIRST_COMPUTER_RUN = 9_000_001;

/** Maximum number of computer-run players that a realm can field in a contest. */
export const MOST_COMPUTER_RUN = 512;

/** The index counts from 0. */
export const computerRunId = (realmId: number, index: number): number =>
  realmId * IDS_PER_REALM + FIRST_COMPUTER_RUN + index;

export const indexOfComputerRun = (id: number): number => (id % IDS_PER_REALM) - FIRST_COMPUTER_RUN;

export function isComputerRunId(id: number): boolean {
  const index = indexOfComputerRun(id);
  return index >= 0 && index < MOST_COMPUTER_RUN;
}

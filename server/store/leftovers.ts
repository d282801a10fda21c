import { closeSync, existsSync, openSync, readSync, statSync } from 'node:fs';
import { damaged, emptied, lostLog } from './faults';

const PAGE_BYTES = 4096;
/** The byte of a file's header that is 2 while its latest changes are in a log beside it. */
const MODE = 18;

const logOf = (path: string) => `${path}-wal`;
const sizeOf = (path: string) => statSync(path, { throwIfNoEntry: false })?.size ?? 0;

function modeOf(path: string): number {
  const file = openSync(path, 'r');
  try {
    const byte = new Uint8Array(1);
    readSync(file, byte, { position: MODE });
    return byte[0];
  } finally {
    closeSync(file);
  }
}

/** Why SQLite must not see the files that the last run left: it would begin a new world and delete the log. */
export function objectionTo(path: string): string | undefined {
  const size = sizeOf(path);
  // With a log, SQLite mends the last page itself.
  if (existsSync(logOf(path))) return size === 0 ? emptied(path, logOf(path)) : undefined;
  // A copy that broke off, or had its line ends changed.
  return size % PAGE_BYTES === 0 ? undefined : damaged(path);
}

/** What the last run left is older than it was, if its log is gone or empty. A run begins by writing into it. */
export function lossOf(path: string): string | undefined {
  const isWhole = sizeOf(path) === 0 || sizeOf(logOf(path)) > 0 || modeOf(path) !== 2;
  return isWhole ? undefined : lostLog(logOf(path));
}

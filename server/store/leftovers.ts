import {
  closeSync,
  copyFileSync,
  existsSync,
  mkdirSync,
  mkdtempSync,
  openSync,
  readSync,
  rmdirSync,
  statSync,
} from 'node:fs';
import { dirname, join } from 'node:path';
import { begunAnew, damaged, emptied, logOf, lostLog, unreadableLog } from './faults';
import { hidesWrites, PAGE_BYTES } from './hidesWrites';

/** The byte of a file's header that is 2 while its latest changes are in a log beside it. */
const MODE = 18;

const sizeOf = (path: string) => statSync(path, { throwIfNoEntry: false })?.size ?? 0;

/** Throws where this user may not write. SQLite would speak of a fault of the disk. */
export function tryToWrite(path: string): void {
  const folder = dirname(path);
  mkdirSync(folder, { recursive: true });
  rmdirSync(mkdtempSync(join(folder, 'try-')));
  for (const file of [path, logOf(path)]) if (existsSync(file)) closeSync(openSync(file, 'r+'));
}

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
  if (existsSync(logOf(path))) return size === 0 ? emptied(path) : undefined;
  // A copy that broke off, or had its line ends changed.
  return size % PAGE_BYTES === 0 ? undefined : damaged(path);
}

/**
 * The warning for a world that is empty, or that has lost the log of its last run. That log would never be empty: each
 * run begins by writing into it.
 */
export function lossOf(path: string): string | undefined {
  if (sizeOf(path) === 0) return existsSync(path) ? begunAnew(path) : undefined;
  return sizeOf(logOf(path)) > 0 || modeOf(path) !== 2 ? undefined : lostLog(logOf(path));
}

/** Keeps a copy of a log whose last writes SQLite does not see, before it writes over them. */
export function keepUnreadable(path: string): string | undefined {
  const log = logOf(path);
  if (sizeOf(log) === 0 || !hidesWrites(log)) return undefined;
  const copy = `${log}.damaged-${Date.now()}`;
  copyFileSync(log, copy);
  return unreadableLog(log, copy);
}

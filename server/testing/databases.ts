import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { onTestFinished } from 'vitest';
import { Database } from '../store/Database';

/** An empty folder that lasts as long as the test. */
export function newFolder(): string {
  const folder = mkdtempSync(join(tmpdir(), 'world-'));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  return folder;
}

/** Throws the line with which a server would stop. */
export const openDatabase = (folder: string, atHand?: number): Database =>
  new Database(
    folder,
    line => {
      throw new Error(line);
    },
    atHand,
  );

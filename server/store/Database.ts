import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { crc32 } from 'node:zlib';
import Sqlite from 'libsql';
import { damaged, explain, oldJournal } from './faults';
import { keepUnreadable, lossOf, objectionTo, tryToWrite } from './leftovers';
import { RecentTexts } from './RecentTexts';
import type { Changes, Storage } from './Storage';

export const DATABASE_FILE = 'world.db';

// SQLite notices a broken page, but not a changed digit: hence the checksum.
const TABLE = 'state (key TEXT PRIMARY KEY, checksum INTEGER NOT NULL, value TEXT NOT NULL)';

const prepare = (sqlite: Sqlite.Database) => ({
  // As bytes, since the driver ends the process over a text that is not UTF-8.
  read: sqlite.prepare('SELECT checksum, CAST(value AS BLOB) FROM state WHERE key = ?').raw(),
  keys: sqlite.prepare('SELECT CAST(key AS BLOB) FROM state WHERE key >= ? AND key < ?').raw(),
  keysHolding: sqlite.prepare('SELECT CAST(key AS BLOB) FROM state WHERE instr(value, ?)').raw(),
  put: sqlite.prepare(
    'INSERT INTO state VALUES (?, ?, ?) ON CONFLICT DO UPDATE SET checksum = excluded.checksum, value = excluded.value',
  ),
  remove: sqlite.prepare('DELETE FROM state WHERE key = ?'),
});

const utf8 = new TextDecoder();

/** Characters of texts that are kept at hand: 300 players who have played for long have 20 million. */
const AT_HAND = 30e6;

/** The world in a SQLite file, which one server has for itself. What `write` was given is on the disk when it returns. */
export class Database implements Storage {
  private readonly path: string;
  private readonly sqlite: Sqlite.Database;
  private readonly statements: ReturnType<typeof prepare>;
  /** A cache: each piece of work reads again all that it looks at, and SQLite takes its time. */
  private readonly recent: RecentTexts;

  /** `stop` gets one line for whoever runs the server, when the file cannot be used or cannot be used any longer. */
  constructor(
    folder: string,
    private readonly stop: (line: string) => never,
    atHand = AT_HAND,
  ) {
    this.recent = new RecentTexts(atHand);
    this.path = join(folder, DATABASE_FILE);
    this.guarded(() => tryToWrite(this.path));
    const journal = join(folder, 'players.journal');
    if (existsSync(journal)) stop(oldJournal(journal));
    const objection = this.guarded(() => objectionTo(this.path));
    if (objection) stop(objection);
    const loss = this.guarded(() => lossOf(this.path));
    if (loss) console.warn(loss);
    this.sqlite = this.guarded(() => new Sqlite(this.path));
    this.statements = this.guarded(() => {
      this.sqlite.exec('PRAGMA locking_mode = exclusive; PRAGMA journal_mode = wal; PRAGMA synchronous = full');
      // From here on no other server writes into the log.
      this.sqlite.exec('BEGIN EXCLUSIVE; COMMIT');
      this.leaveUnreadable();
      this.sqlite.exec(`BEGIN EXCLUSIVE; CREATE TABLE IF NOT EXISTS ${TABLE}; COMMIT`);
      // Any change would do: from here on, an empty log means that writes were lost.
      this.sqlite.exec('PRAGMA user_version = 1');
      return prepare(this.sqlite);
    });
  }

  read(key: string): string | undefined {
    const known = this.recent.get(key);
    if (known !== undefined) return known ?? undefined;
    const text = this.stored(key);
    this.recent.set(key, text ?? null);
    return text;
  }

  private stored(key: string): string | undefined {
    const [row] = this.guarded(() => this.statements.read.all(key) as [number, ArrayBuffer][]);
    if (!row) return undefined;
    const [checksum, bytes] = row;
    if (crc32(new Uint8Array(bytes)) !== checksum) this.stop(damaged(this.path));
    return utf8.decode(bytes);
  }

  keysBelow(path: string): string[] {
    // `0` is the character after `/`.
    const rows = this.guarded(() => this.statements.keys.all(`${path}/`, `${path}0`) as [ArrayBuffer][]);
    return rows.map(([key]) => utf8.decode(key));
  }

  keysHolding(part: string): string[] {
    const rows = this.guarded(() => this.statements.keysHolding.all(part) as [ArrayBuffer][]);
    return rows.map(([key]) => utf8.decode(key));
  }

  write(changes: Changes): void {
    const { sqlite, statements } = this;
    this.guarded(() => {
      sqlite.exec('BEGIN');
      try {
        for (const [key, text] of changes) {
          if (text === null) statements.remove.run(key);
          else statements.put.run(key, crc32(text), text);
        }
        sqlite.exec('COMMIT');
      } finally {
        // After some faults SQLite has rolled back by itself.
        if (sqlite.inTransaction) sqlite.exec('ROLLBACK');
      }
    });
    for (const [key, text] of changes) this.recent.set(key, text);
  }

  /** Leaves one file. A server that never gets here loses nothing. */
  close(): void {
    // The driver holds the file until its statements are collected, so the lock is given back by hand.
    this.guarded(() =>
      this.sqlite.exec('PRAGMA journal_mode = delete; PRAGMA locking_mode = normal; SELECT 1 FROM state LIMIT 1'),
    );
    this.sqlite.close();
  }

  /** Copies a damaged log and begins a new one, or the next start would find the damage again. */
  private leaveUnreadable(): void {
    const loss = keepUnreadable(this.path);
    if (!loss) return;
    console.warn(loss);
    this.sqlite.exec('PRAGMA wal_checkpoint(truncate)');
  }

  private guarded<T>(work: () => T): T {
    try {
      return work();
    } catch (fault) {
      return this.stop(explain(fault as Error, this.path));
    }
  }
}

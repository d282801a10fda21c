import {
  closeSync,
  existsSync,
  fdatasyncSync,
  fstatSync,
  fsyncSync,
  ftruncateSync,
  mkdirSync,
  openSync,
  readFileSync,
  renameSync,
  rmSync,
  writeFileSync,
} from 'node:fs';
import { dirname } from 'node:path';
import { crc32 } from 'node:zlib';

/** JSON texts by key; null for what was deleted. */
export type Changes = ReadonlyMap<string, string | null>;

/** Bytes that may be added to a freshly written file of any size. */
const SLACK = 4_000_000;

const checksum = (json: string) => crc32(json).toString(16).padStart(8, '0');

function lineOf(changes: Changes): string {
  const json = `{${Array.from(changes, ([key, text]) => `${JSON.stringify(key)}:${text}`).join()}}`;
  return `${checksum(json)} ${json}\n`;
}

const isSound = (line: string) => line[8] === ' ' && checksum(line.slice(9)) === line.slice(0, 8);

/**
 * A file to which every change is added as one line with its checksum. A line is on the disk before `append` returns.
 * When the file has grown long it is written anew, beside the old one, and then takes its place in one step.
 */
export class Journal {
  private file = -1;
  private size = 0;
  /** The size from which on the file is long. */
  private limit = 0;

  constructor(private readonly path: string) {
    mkdirSync(dirname(path), { recursive: true });
  }

  get isLong(): boolean {
    return this.size > this.limit;
  }

  read(): Map<string, string> {
    const entries = new Map<string, string>();
    const lines = existsSync(this.path) ? readFileSync(this.path, 'utf8').split('\n') : [];
    const sound = lines.concat('').findIndex(line => !isSound(line));
    // Only the last line can be half written, and nobody was told of what it says.
    if (lines.slice(sound).some(isSound)) throw new Error(`${this.path} is damaged in line ${sound + 1}`);
    for (const line of lines.slice(0, sound)) {
      for (const [key, value] of Object.entries(JSON.parse(line.slice(9)))) {
        if (value === null) entries.delete(key);
        else entries.set(key, JSON.stringify(value));
      }
    }
    return entries;
  }

  /** Replaces the file by one that holds only these entries. */
  rewrite(entries: ReadonlyMap<string, string>): void {
    // If it fails, the next attempt is far off.
    this.limit = 2 * this.size + SLACK;
    const draft = `${this.path}.new`;
    try {
      writeFileSync(draft, Array.from(entries, entry => lineOf(new Map([entry]))).join(''), { flush: true });
    } catch (error) {
      // On a full disk it would take the room that the next lines need.
      rmSync(draft, { force: true });
      throw error;
    }
    if (this.file >= 0) closeSync(this.file);
    this.file = -1;
    try {
      renameSync(draft, this.path);
      syncFolder(dirname(this.path));
    } finally {
      this.file = openSync(this.path, 'a');
      this.size = fstatSync(this.file).size;
      this.limit = 2 * this.size + SLACK;
    }
  }

  append(changes: Changes): void {
    const { nlink, size } = fstatSync(this.file);
    if (nlink === 0) throw new Error(`${this.path} was deleted, or another server took it over`);
    // A torn line that could not be cut off when it failed would spoil this one.
    if (size > this.size) ftruncateSync(this.file, this.size);
    const line = Buffer.from(lineOf(changes));
    try {
      writeFileSync(this.file, line);
      fdatasyncSync(this.file);
    } catch (error) {
      ftruncateSync(this.file, this.size);
      throw error;
    }
    this.size += line.length;
  }
}

/** Makes a renaming last. Windows has no such call and needs none. */
function syncFolder(path: string): void {
  if (process.platform === 'win32') return;
  const folder = openSync(path, 'r');
  fsyncSync(folder);
  closeSync(folder);
}

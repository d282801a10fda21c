// Tells whether something that was built is still up to date with its sources.
import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { inTurn } from './inTurn.mjs';
import { root } from './run.mjs';

/** One line a file: a file that is gone, or was put back with an older time, counts as a change, too. */
function linesOf(path) {
  const stat = statSync(join(root, path), { throwIfNoEntry: false });
  if (!stat) return [];
  if (!stat.isDirectory()) return [`${path} ${stat.size} ${stat.mtimeMs}`];
  return readdirSync(join(root, path)).flatMap(name => linesOf(`${path}/${name}`));
}

const fingerprintOf = sources => createHash('sha256').update(sources.flatMap(linesOf).join('\n')).digest('hex');

/** Something that is built from sources. The file `mark` holds the fingerprint of the sources as they were then. */
export class Kept {
  constructor(mark, sources) {
    this.name = mark;
    this.mark = join(root, mark);
    this.sources = sources;
  }

  get isStale() {
    return !existsSync(this.mark) || readFileSync(this.mark, 'utf8') !== fingerprintOf(this.sources);
  }

  /** Builds it, and returns whether that worked. Of several processes one builds, and the others use the result. */
  renew(make) {
    return inTurn(this.name, async hasWaited => (hasWaited && !this.isStale) || (await this.make(make)));
  }

  /** Takes the fingerprint before the build, so that a source that changes meanwhile is noticed next time. */
  async make(make) {
    const fingerprint = fingerprintOf(this.sources);
    // Remove the mark first: an interrupted build must not count as finished.
    rmSync(this.mark, { force: true });
    if (!(await make())) return false;
    writeFileSync(this.mark, fingerprint);
    return true;
  }
}

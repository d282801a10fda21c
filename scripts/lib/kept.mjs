// Tells whether what was made from some sources is still true to them.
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

/** Something made from sources; its mark says from which state of them. */
export class Kept {
  constructor(mark, sources) {
    this.name = mark;
    this.mark = join(root, mark);
    this.sources = sources;
  }

  get isStale() {
    return !existsSync(this.mark) || readFileSync(this.mark, 'utf8') !== fingerprintOf(this.sources);
  }

  /** Makes it; gives whether that worked. Of several processes one does, and the others take what it has made. */
  renew(make) {
    return inTurn(this.name, async hasWaited => (hasWaited && !this.isStale) || (await this.make(make)));
  }

  /** What changes meanwhile is noticed next time. */
  async make(make) {
    const fingerprint = fingerprintOf(this.sources);
    // Half of it may stand there if this is stopped.
    rmSync(this.mark, { force: true });
    if (!(await make())) return false;
    writeFileSync(this.mark, fingerprint);
    return true;
  }
}

// Tells whether something that was built is still up to date with its sources.
import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { inTurn } from './inTurn.mjs';
import { root } from './run.mjs';

const hashOf = text => createHash('sha256').update(text).digest('hex');

const timeOf = (_path, { mtimeMs }) => mtimeMs;
const contentOf = path => hashOf(readFileSync(join(root, path)));

/** One line a file, so that a file that is gone counts as a change, too. */
function linesOf(path, tell) {
  const stat = statSync(join(root, path), { throwIfNoEntry: false });
  if (!stat) return [];
  if (!stat.isDirectory()) return [`${path} ${stat.size} ${tell(path, stat)}`];
  return readdirSync(join(root, path)).flatMap(name => linesOf(`${path}/${name}`, tell));
}

function fingerprintOf(sources, tell) {
  const lines = sources.flatMap(path => linesOf(path, tell));
  // Systems list a folder in different orders.
  return hashOf(lines.sort().join('\n'));
}

/**
 * Something that is built from sources. The file `mark` holds their fingerprints as they were then: one by their times,
 * which is quick, and one by their contents, since the files of a copy may have other times.
 */
export class Kept {
  constructor(mark, sources) {
    this.name = mark;
    this.mark = join(root, mark);
    this.sources = sources;
  }

  get isStale() {
    if (!existsSync(this.mark)) return true;
    const [times, contents] = readFileSync(this.mark, 'utf8').split('\n');
    return times !== fingerprintOf(this.sources, timeOf) && contents !== fingerprintOf(this.sources, contentOf);
  }

  /** Builds it, and returns whether that worked. Of several processes one builds, and the others use the result. */
  renew(make) {
    return inTurn(this.name, async hasWaited => (hasWaited && !this.isStale) || (await this.make(make)));
  }

  /** Writes no mark if a source was changed during the build: even a change that was undone may have got into it. */
  async make(make) {
    const [times, contents] = [timeOf, contentOf].map(tell => fingerprintOf(this.sources, tell));
    // Remove the mark first: an interrupted build must not count as finished.
    rmSync(this.mark, { force: true });
    if (!(await make())) return false;
    if (fingerprintOf(this.sources, timeOf) === times) writeFileSync(this.mark, `${times}\n${contents}`);
    return true;
  }
}

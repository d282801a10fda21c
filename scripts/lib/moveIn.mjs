import {
  copyFileSync,
  existsSync,
  mkdirSync,
  readdirSync,
  readFileSync,
  renameSync,
  rmSync,
  statSync,
  writeFileSync,
} from 'node:fs';
import { dirname, join, sep } from 'node:path';

/** Milliseconds for which files of older builds stay: a page that is still open may fetch its windows' scripts. */
const LONGEST_VISIT = 7 * 24 * 3_600_000;
/** Lists files that are no longer part of the build, with the time since when. */
const OUTDATED = '.outdated';
/** The build puts a hash into the names of the files there, so that another content has another name. */
const HASHED = `assets${sep}`;
/** The name of a file while it is being written. */
const INCOMING = '.incoming';

const sizeOf = file => statSync(file, { throwIfNoEntry: false })?.size;

const filesIn = folder =>
  readdirSync(folder, { recursive: true, withFileTypes: true })
    .filter(entry => entry.isFile() && !entry.name.startsWith('.'))
    .map(entry => join(entry.parentPath, entry.name).slice(folder.length + 1));

/** Moves a new build over the last one, which may be served meanwhile and lie on another disk. */
export function moveIn(built, folder) {
  const names = filesIn(built);
  const put = (name, write) => {
    write(join(folder, INCOMING));
    renameSync(join(folder, INCOMING), join(folder, name));
  };
  const isPage = name => dirname(name) === '.';
  // A power cut may have left a shorter one.
  const isThere = name => name.startsWith(HASHED) && sizeOf(join(folder, name)) === sizeOf(join(built, name));
  // What a page names is there before the page.
  for (const name of [...names.filter(name => !isPage(name)), ...names.filter(isPage)]) {
    if (isThere(name)) continue;
    mkdirSync(dirname(join(folder, name)), { recursive: true });
    put(name, incoming => copyFileSync(join(built, name), incoming));
  }
  rmSync(built, { recursive: true });
  const list = join(folder, OUTDATED);
  const known = existsSync(list) ? JSON.parse(readFileSync(list, 'utf8')) : {};
  const outdated = {};
  for (const name of filesIn(folder).filter(name => !names.includes(name))) {
    const since = known[name] ?? Date.now();
    // A compressed copy from an older build: a server would send it in place of the new file.
    const isOldCopy = names.includes(name.replace(/\.(br|gz)$/, ''));
    if (isOldCopy || Date.now() - since > LONGEST_VISIT) rmSync(join(folder, name));
    else outdated[name] = since;
  }
  put(OUTDATED, incoming => writeFileSync(incoming, JSON.stringify(outdated)));
}

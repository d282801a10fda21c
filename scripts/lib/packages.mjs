import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { inTurn } from './inTurn.mjs';
import { root, run } from './run.mjs';

/** All that is locked, also where a container is set up for production. */
const INSTALL = 'npm ci --include=dev --no-audit --no-fund --loglevel=error';

const readJson = name => JSON.parse(readFileSync(join(root, name), 'utf8'));

/** An older one would stop somewhere in the packages, with an error that does not say why. */
function ensureNode() {
  const needed = readJson('package.json').engines.node.replace('>=', '');
  if (process.versions.node.localeCompare(needed, 'en', { numeric: true }) >= 0) return;
  console.error(`Node.js ${needed} or a newer one is needed. This is ${process.versions.node}.`);
  process.exit(1);
}

/** What npm has installed, by folder. It writes this list when all is there. */
function installedPackages() {
  try {
    return readJson('node_modules/.package-lock.json').packages;
  } catch {
    return {};
  }
}

/** Optional packages are those of one system each, and npm can be set to leave out what only a peer asks for. */
function isInstalled() {
  const installed = installedPackages();
  const { '': _project, ...locked } = readJson('package-lock.json').packages;
  return Object.entries(locked).every(
    ([folder, { version, optional, peer }]) => optional || peer || installed[folder]?.version === version,
  );
}

/** Installs the locked packages when one is missing or has another version. */
export async function ensurePackages() {
  ensureNode();
  if (isInstalled()) return;
  console.log('Installing packages …');
  // npm is a script on Windows, which only a shell finds.
  const install = async () => isInstalled() || (await run(INSTALL, [], { shell: true })).code === 0;
  if (await inTurn('packages', install)) return;
  console.error('The packages could not be installed: run "npm ci" with access to the npm registry.');
  process.exit(1);
}

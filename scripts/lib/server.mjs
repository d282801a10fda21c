import { renameSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { Kept } from './kept.mjs';
import { bin, root } from './run.mjs';

// One folder below the project's, like server/main.ts: from there it finds dist/ and data/.
const PACK = '.cache/server.js';
const kept = new Kept(`${PACK}.built`, ['server', 'content', 'src', 'scripts', 'package.json', 'package-lock.json']);

/** Another start may be reading the last pack, so that a whole one takes its place at once. */
async function pack() {
  const folder = '.cache/packing';
  const config = ['--config', 'scripts/lib/server.config.mjs', '--logLevel', 'error', '--outDir', folder];
  const { code } = await bin('vite', ['build', ...config]);
  for (const end of code === 0 ? ['.map', ''] : [])
    renameSync(join(root, folder, `server.js${end}`), join(root, PACK + end));
  rmSync(join(root, folder), { recursive: true, force: true });
  return code === 0;
}

/** Gives what `server/main.ts` exports, from a pack that is renewed when a source has changed. */
export async function loadServer() {
  if (kept.isStale && !(await kept.renew(pack))) process.exit(1);
  process.setSourceMapsEnabled(true);
  return import(pathToFileURL(join(root, PACK)));
}

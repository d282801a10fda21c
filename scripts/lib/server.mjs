import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { Kept } from './kept.mjs';
import { bin, root } from './run.mjs';

const PACK = '.cache/server.js';
const kept = new Kept(`${PACK}.built`, ['server', 'content', 'src', 'scripts', 'package.json', 'package-lock.json']);

async function pack() {
  const config = ['--config', 'scripts/lib/server.config.mjs', '--logLevel', 'error'];
  const { code } = await bin('vite', ['build', ...config]);
  return code === 0;
}

/** Gives what `server/main.ts` exports, from a pack that is renewed when a source has changed. */
export async function loadServer() {
  if (kept.isStale && !(await kept.renew(pack))) process.exit(1);
  process.setSourceMapsEnabled(true);
  return import(pathToFileURL(join(root, PACK)));
}

import { readFileSync, renameSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { Kept } from './kept.mjs';
import { bin, root } from './run.mjs';

// One folder below the project's, like server/main.ts: from there it finds dist/ and data/.
export const PACK = join(root, '.cache/server.js');
const kept = new Kept('.cache/server.js.built', [
  'server',
  'content',
  'src',
  'scripts',
  'package.json',
  'package-lock.json',
]);

/** Packs the server in a folder of its own, then replaces the last pack at once: another start may be reading it. */
async function pack() {
  const folder = '.cache/packing';
  const config = ['--config', 'scripts/lib/server.config.mjs', '--logLevel', 'error', '--outDir', folder];
  // `npm run dev` may have set another value in this process, for its pages.
  const { code } = await bin('vite', ['build', ...config], { env: { NODE_ENV: 'production' } });
  for (const end of code === 0 ? ['.modules', '.map', ''] : [])
    renameSync(join(root, folder, `server.js${end}`), PACK + end);
  rmSync(join(root, folder), { recursive: true, force: true });
  return code === 0;
}

/** Renews the pack if a source has changed. Returns whether that worked. */
export const packServer = async () => !kept.isStale || (await kept.renew(pack));

/** The files that the pack is made from. */
export const packedModules = () => new Set(readFileSync(`${PACK}.modules`, 'utf8').split('\n'));

/** Runs `server/main.ts` in this process. */
export async function startServer() {
  if (!(await packServer())) process.exit(1);
  process.setSourceMapsEnabled(true);
  await import(pathToFileURL(PACK));
}

import { join } from 'node:path';
import { buildGallery } from './buildGallery.mjs';
import { compress } from './compress.mjs';
import { Kept } from './kept.mjs';
import { moveIn } from './moveIn.mjs';
import { bin, root } from './run.mjs';

const SOURCES = ['src', 'content', 'assets', 'scripts', 'package.json', 'package-lock.json', 'vite.config.ts'];
/** Where `vite.config.ts` puts a build. */
const BUILT = join(root, '.cache/page');
const page = new Kept('dist/.built', SOURCES);
const GALLERY = '.cache/gallery';
const gallery = new Kept(`${GALLERY}/.built`, SOURCES);

/** Builds the page, and moves it into dist/ when it is complete. Returns whether that worked. */
export const build = ({ quiet = false } = {}) =>
  page.renew(async () => {
    const { code, output } = await bin('vite', ['build', '--logLevel', quiet ? 'error' : 'info'], { quiet });
    if (code !== 0 && quiet) console.error(output);
    if (code !== 0) return false;
    await compress(BUILT);
    moveIn(BUILT, join(root, 'dist'));
    if (!quiet) console.log('The page is in dist/.');
    return true;
  });

export async function buildIfStale() {
  if (!page.isStale) return;
  console.log('Building …');
  if (!(await build({ quiet: true }))) process.exit(1);
}

/** Builds the gallery if a source has changed, and returns its folder. For the journeys in a browser. */
export async function currentGallery() {
  const folder = join(root, GALLERY);
  if (gallery.isStale) await gallery.renew(async () => Boolean(await buildGallery(folder)));
  return folder;
}

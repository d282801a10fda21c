import { Kept } from './kept.mjs';
import { bin } from './run.mjs';

const page = new Kept('dist/.built', [
  'src',
  'content',
  'assets',
  'scripts',
  'package.json',
  'package-lock.json',
  'vite.config.ts',
]);

/** Builds the page into dist/; gives whether it worked. */
export const build = ({ quiet = false } = {}) =>
  page.renew(async () => {
    const { code, output } = await bin('vite', ['build', '--logLevel', quiet ? 'error' : 'info'], { quiet });
    if (code !== 0 && quiet) console.error(output);
    return code === 0;
  });

export async function buildIfStale() {
  if (!page.isStale) return;
  console.log('Building …');
  if (!(await build({ quiet: true }))) process.exit(1);
}

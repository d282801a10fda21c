import { existsSync, readdirSync, statSync, utimesSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { bin, root } from './run.mjs';

const SOURCES = ['src', 'content', 'assets', 'scripts', 'package-lock.json', 'vite.config.ts'];
const MARK = join(root, 'dist/.built');

function newest(path) {
  if (!existsSync(path)) return 0;
  const stat = statSync(path);
  if (!stat.isDirectory()) return stat.mtimeMs;
  return Math.max(0, ...readdirSync(path).map(name => newest(join(path, name))));
}

export const isStale = () => {
  const built = existsSync(MARK) ? statSync(MARK).mtimeMs : 0;
  return SOURCES.some(source => newest(join(root, source)) > built);
};

/** Builds the page into dist/; gives whether it worked. */
export async function build({ quiet = false } = {}) {
  const start = new Date();
  const { code, output } = await bin('vite', ['build', '--logLevel', quiet ? 'error' : 'info'], { quiet });
  if (code !== 0) {
    if (quiet) console.error(output);
    return false;
  }
  // Marked with the time of its start: what changed meanwhile is built again next time.
  writeFileSync(MARK, '');
  utimesSync(MARK, start, start);
  return true;
}

export async function buildIfStale() {
  if (!isStale()) return;
  console.log('Building …');
  if (!(await build({ quiet: true }))) process.exit(1);
}

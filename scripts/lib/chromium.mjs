import { existsSync } from 'node:fs';
import { createRequire } from 'node:module';
import { delimiter, join } from 'node:path';
import { run } from './run.mjs';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome'];

/** Imported late, since this file is read before the packages are installed. */
const playwright = () => createRequire(import.meta.url)('playwright-core').chromium;

function findOnPath() {
  for (const folder of (process.env.PATH ?? '').split(delimiter)) {
    for (const name of NAMES) {
      const path = join(folder, name);
      if (existsSync(path)) return path;
    }
  }
  return undefined;
}

const MISSING =
  'No Chromium was found. Install one (Debian: "apt-get install chromium fonts-noto-cjk", elsewhere: ' +
  '"npx playwright-core install chromium") or name it in the setting CHROMIUM_PATH.';

/** The path of a Chromium: the one in the setting CHROMIUM_PATH, or an installed one. Installs it if there is none. */
export async function ensureChromium() {
  const { CHROMIUM_PATH } = process.env;
  if (CHROMIUM_PATH) {
    if (existsSync(CHROMIUM_PATH)) return CHROMIUM_PATH;
    throw new Error(`CHROMIUM_PATH names ${CHROMIUM_PATH}, which does not exist.`);
  }
  const find = () => findOnPath() ?? [playwright().executablePath()].find(existsSync);
  const found = find();
  if (found) return found;
  console.log('Installing Chromium …');
  if (process.getuid?.() === 0 && existsSync('/usr/bin/apt-get')) {
    await run('apt-get', ['update'], { quiet: true });
    await run('apt-get', ['install', '-y', 'chromium', 'fonts-noto-cjk'], { quiet: true });
  } else {
    await run(process.execPath, ['node_modules/playwright-core/cli.js', 'install', 'chromium'], { quiet: true });
  }
  const installed = find();
  if (!installed) throw new Error(MISSING);
  return installed;
}

/** Lets the processor draw where there is no GPU. */
const FLAGS = ['--ignore-gpu-blocklist', '--use-angle=swiftshader', '--enable-unsafe-swiftshader'];

/** Starts a Chromium without a window. */
export async function launchChromium(flags = []) {
  const executablePath = await ensureChromium();
  return playwright().launch({ executablePath, args: [...FLAGS, ...flags] });
}

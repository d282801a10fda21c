// Saves pictures from the gallery to shots/: a short phone in simplified script beside a long one in traditional script.
//   npm run shots -- SETTING Popup        each in full size: SETTING.png, Popup.png
//   npm run shots -- settings             a feature or folder, six on a sheet: settings-1.png …; without a name, all
//   npm run shots -- A B C --sheet mine   whatever is named, on the sheets mine-1.png …
//   npm run shots -- Popup --at 0.1,0.3   a strip of frames, Popup-strip.png; one time moves the usual picture
//   npm run shots -- SETTING --wide       on a tablet
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { basename, join, sep } from 'node:path';
import { parseArgs } from 'node:util';
import { buildGallery } from './lib/buildGallery.mjs';
import { launchChromium } from './lib/chromium.mjs';
import { ensurePackages } from './lib/packages.mjs';

const ON_A_SHEET = 6;
/**
 * Sheets after which a new page is opened: a page keeps all drawings that it has made, and those of many maps fill the
 * memory.
 */
const SHEETS_A_PAGE = 6;
const EVERYTHING = 'src';
/** Switches the GPU off. Where there is none, the processor draws shapes far faster directly than by emulating one. */
const PLAIN_CANVAS = ['--disable-accelerated-2d-canvas', '--disable-gpu-compositing', '--disable-gpu-rasterization'];

const { values: options, positionals } = parseArgs({
  allowPositionals: true,
  options: { at: { type: 'string' }, sheet: { type: 'string' }, wide: { type: 'boolean' } },
});
const times = options.at
  ?.split(',')
  .map(Number)
  .toSorted((a, b) => a - b);
if (times?.some(time => !(time > 0))) throw new Error(`--at takes seconds, such as 0.2,0.5,1, and not ${options.at}`);

function fail(message) {
  process.exitCode = 1;
  console.error(message);
}

async function openGallery(browser, address) {
  const page = await browser.newPage();
  page.on('console', message => message.type() === 'error' && fail(message.text()));
  const crash = new Promise((_, reject) => page.once('pageerror', reject));
  page.on('pageerror', error => fail(error.stack));
  const ready = page
    .goto(address, { timeout: 0 })
    .then(() => page.waitForFunction('window.gallery', undefined, { timeout: 0 }));
  await Promise.race([ready, crash]);
  for (const fault of await page.evaluate('gallery.faults')) console.warn(`Left out: ${fault}`);
  return page;
}

const sheets = (title, names) =>
  Array.from({ length: Math.ceil(names.length / ON_A_SHEET) }, (_, index) => ({
    file: `${title}-${index + 1}`,
    names: names.slice(index * ON_A_SHEET, (index + 1) * ON_A_SHEET),
  }));

/** The files to make, each with the exhibits on it. */
async function plan(page) {
  const asked = [];
  for (const word of positionals.length > 0 ? positionals : [EVERYTHING]) {
    const names = await page.evaluate(name => gallery.namesIn(name), word.replaceAll(sep, '/').replace(/\/$/, ''));
    if (names.length === 0) fail(`The gallery has no exhibit, window or folder "${word}".`);
    asked.push({ title: word === EVERYTHING ? 'all' : basename(word), names });
  }
  const all = [...new Set(asked.flatMap(({ names }) => names))];
  if (times?.length > 1) return all.map(name => ({ file: `${name}-strip`, names: [name] }));
  if (options.sheet) return sheets(basename(options.sheet), all);
  return asked.flatMap(({ title, names }) => (names[0] === title ? { file: title, names } : sheets(title, names)));
}

async function save(page, { file, names }) {
  const path = `shots/${file}.png`;
  // An old picture must not pass for the one that failed.
  rmSync(path, { force: true });
  const order = { times, isWide: options.wide };
  const { png, findings } = await page.evaluate(call => gallery.shoot(...call), [names, order]);
  if (!png) return;
  writeFileSync(path, png, 'base64');
  console.log(names.length > 1 ? `${path}: ${names.join(', ')}` : path);
  for (const finding of findings) console.log(`  ${finding}`);
}

await ensurePackages();
const outDir = mkdtempSync(join(tmpdir(), 'gallery-'));
process.on('exit', () => rmSync(outDir, { recursive: true }));
const [browser, settings] = await Promise.all([launchChromium(PLAIN_CANVAS), buildGallery(outDir)]);
const { preview } = await import('vite');
const server = await preview({ ...settings, preview: { port: 0 } });
const open = () => openGallery(browser, `${server.resolvedUrls.local[0]}gallery.html`);
let page = await open();
mkdirSync('shots', { recursive: true });
for (const [index, picture] of (await plan(page)).entries()) {
  if (index > 0 && index % SHEETS_A_PAGE === 0) {
    await page.close();
    page = await open();
  }
  await save(page, picture);
}
await browser.close();
process.exit();

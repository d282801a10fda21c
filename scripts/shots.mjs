// Saves pictures of windows and widgets to shots/: npm run shots -- Popup MAIL. Without a name: of everything.
// Each picture shows a short phone in simplified script beside a long one, with a notch, in traditional script.
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { launchChromium } from './lib/chromium.mjs';
import { ensurePackages } from './lib/packages.mjs';

const PHONES = [
  { lang: 'CN', width: 640, height: 1136, insets: {} },
  { lang: 'TW', width: 640, height: 1386, insets: { top: 76, bottom: 56 } },
];
/** Seconds after the opening. */
const AT = 1;

await ensurePackages();
const { build, loadConfigFromFile, preview } = await import('vite');
const outDir = mkdtempSync(join(tmpdir(), 'gallery-'));
process.on('exit', () => rmSync(outDir, { recursive: true }));
const { config } = await loadConfigFromFile({ command: 'build', mode: 'production' }, './vite.config.ts');
// The gallery alone: it must open while other parts of the game are being worked on.
config.build = { ...config.build, outDir, minify: false, rolldownOptions: { input: 'src/browser/gallery.html' } };
const options = { ...config, configFile: false, logLevel: 'error' };
await build(options);
const server = await preview({ ...options, preview: { port: 0 } });
const address = `${server.resolvedUrls.local[0]}gallery.html`;
const browser = await launchChromium();
let failed = false;

async function open({ width, height, insets }, query) {
  const page = await browser.newPage({ viewport: { width, height } });
  page.on('pageerror', error => fail(`${query}: ${error.message}`));
  page.on('console', message => message.type() === 'error' && fail(`${query}: ${message.text()}`));
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setSafeAreaInsetsOverride', { insets });
  await page.goto(address + query);
  await page.waitForFunction('window.isReady', undefined, { timeout: 120_000 });
  return page;
}

function fail(message) {
  failed = true;
  console.error(message);
}

async function save(name) {
  const shots = await Promise.all(
    PHONES.map(async phone => {
      const page = await open(phone, `?show=${name}&lang=${phone.lang}&at=${AT}`);
      const picture = await page.screenshot();
      await page.close();
      return picture.toString('base64');
    }),
  );
  const page = await browser.newPage({ viewport: { width: 1300, height: 1386 } });
  const images = shots.map(data => `<img src="data:image/png;base64,${data}">`).join('');
  await page.setContent(`<body style="margin:0;background:#000;display:flex;gap:20px;align-items:start">${images}`);
  writeFileSync(`shots/${name}.png`, await page.screenshot());
  await page.close();
}

const list = await open(PHONES[0], '');
const all = await list.evaluate('names');
const names = process.argv.slice(2);
const unknown = names.filter(name => !all.includes(name));
if (unknown.length > 0) fail(`The gallery has no ${unknown.join(', ')}; it has ${all.join(', ')}.`);
mkdirSync('shots', { recursive: true });
for (const name of names.length > 0 ? names : all) {
  if (unknown.includes(name)) continue;
  try {
    await save(name);
    console.log(`shots/${name}.png`);
  } catch (error) {
    fail(`${name}: ${error.message}`);
  }
}
await browser.close();
process.exit(failed ? 1 : 0);

import { resolve } from 'node:path';
import type { Browser, Page } from 'playwright-core';
import { build, preview } from 'vite';
import { launchChromium } from '../../scripts/lib/chromium.mjs';

const PHONE = { viewport: { width: 390, height: 844 } };
/** The screen's pixels in a unit of the page. */
const DENSITY = 2;

/** Builds `bench/browser/NAME.html` as the game is built, and works with it on a phone's screen, in so many browsers. */
export async function withBuiltPage(name: string, work: (page: Page) => Promise<void>, browsers = 1): Promise<void> {
  const config = {
    configFile: './vite.config.ts',
    root: 'bench/browser',
    // The documents that windows show.
    publicDir: resolve('src/browser/public'),
    logLevel: 'error' as const,
    build: { outDir: resolve(`.cache/${name}`) },
    preview: { port: 0 },
  };
  const input = resolve(`bench/browser/${name}.html`);
  await build({ ...config, plugins: [{ name: 'only this page', options: options => ({ ...options, input }) }] });
  const server = await preview(config);
  const address = `${server.resolvedUrls!.local[0]}${name}.html`;
  try {
    await Promise.all(Array.from({ length: browsers }, () => visit(address, work)));
  } finally {
    await server.close();
  }
}

/** Goes on in a new page of the same address. A reloaded one would have the old one's garbage to collect. */
export async function replacePage(page: Page, density?: number): Promise<Page> {
  const [browser, address] = [page.context().browser()!, page.url()];
  await page.close();
  return openPage(browser, address, density);
}

async function visit(address: string, work: (page: Page) => Promise<void>): Promise<void> {
  const browser = await launchChromium();
  try {
    await work(await openPage(browser, address));
  } finally {
    await browser.close();
  }
}

async function openPage(browser: Browser, address: string, deviceScaleFactor = DENSITY): Promise<Page> {
  const page = await browser.newPage({ ...PHONE, deviceScaleFactor });
  page.on('pageerror', error => console.error('The page failed:', error));
  page.on('console', line => line.type() === 'error' && console.error('The page logged:', line.text()));
  await page.goto(address, { timeout: 0 });
  await page.waitForFunction('window.bench', undefined, { timeout: 0 });
  return page;
}

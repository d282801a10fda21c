import { expect, test } from 'vitest';
import { settleLedger } from '#sample/steps';
import { launchChromium } from '../scripts/lib/chromium.mjs';
import { GameHost } from './GameHost';
import { GamePage } from './GamePage';

test('the sample window passes the same steps as in Node.js', async () => {
  const host = new GameHost();
  await host.start();
  const browser = await launchChromium();
  try {
    const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
    const errors: string[] = [];
    page.on('console', message => message.type() === 'error' && errors.push(message.text()));
    page.on('pageerror', error => errors.push(error.message));
    await page.goto(`${host.address}gallery.html?show=Sample`);
    const game = new GamePage(page);
    await settleLedger({ tap: name => game.tap(name), read: (name, part) => game.read(name, part) });
    expect(errors).toEqual([]);
  } finally {
    await browser.close();
    await host.stop();
  }
});

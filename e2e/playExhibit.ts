import { expect } from 'vitest';
import { launchChromium } from '../scripts/lib/chromium.mjs';
import { GameHost } from './GameHost';
import { GamePage } from './GamePage';

/** Plays an exhibit of the gallery on a phone's screen. The page must log no error meanwhile. */
export async function playExhibit(name: string, steps: (game: GamePage) => Promise<void>): Promise<void> {
  const host = new GameHost();
  await host.start();
  const browser = await launchChromium();
  try {
    const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
    const errors: string[] = [];
    page.on('console', message => message.type() === 'error' && errors.push(message.text()));
    page.on('pageerror', error => errors.push(error.message));
    await page.goto(`${host.address}gallery.html?show=${name}`);
    await steps(new GamePage(page));
    expect(errors).toEqual([]);
  } finally {
    await browser.close();
    await host.stop();
  }
}

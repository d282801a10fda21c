import { expect } from 'vitest';
import { currentGallery } from '../scripts/lib/build.mjs';
import { launchChromium } from '../scripts/lib/chromium.mjs';
import { GameHost } from './GameHost';
import { GamePage } from './GamePage';

type Steps<Result> = (game: GamePage) => Promise<Result>;

/** Plays an exhibit of the gallery, which is built apart from the game. */
export const playExhibit = async (name: string, steps: Steps<void>) =>
  playAt(`gallery.html?show=${name}`, steps, await currentGallery());

/** Plays at an address of the built game, on a phone's screen. The page must log no error meanwhile. */
export async function playAt<Result>(path: string, steps: Steps<Result>, folder?: string): Promise<Result> {
  const host = new GameHost(folder);
  await host.start();
  const browser = await launchChromium();
  try {
    const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
    const errors: string[] = [];
    page.on('console', message => message.type() === 'error' && errors.push(message.text()));
    page.on('pageerror', error => errors.push(error.message));
    const game = new GamePage(page);
    await page.goto(host.address + path);
    const result = await steps(game);
    expect(errors).toEqual([]);
    return result;
  } finally {
    await browser.close();
    host.stop();
  }
}

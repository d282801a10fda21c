import type { Page } from 'playwright-core';
import { withBuiltPage } from './lib/builtPage';
import { frameTimes } from './lib/frameTimes';
import type { Print } from './lib/inBrowser';
import { median } from './lib/median';

const LIMIT_MS = 50;
const BROWSERS = 3;
/** `WINDOWS=BAG,SETTING npm run bench -- open` measures only these, and prints each. */
const WANTED = process.env.WINDOWS?.split(',');

/** The longest frame while a window or tab opens for the first time after a login, pictures drawn by code included. */
export default async function run(print: Print): Promise<void> {
  const worst = new Map<string, number>();
  async function measureRest(page: Page): Promise<void> {
    const names = (await page.evaluate('bench.names')) as string[];
    for (const [index, name] of names.entries()) {
      if (worst.has(name) || (WANTED && !WANTED.includes(name))) continue;
      // Taken: the other browsers pass it over.
      worst.set(name, Number.NaN);
      await page.evaluate(`bench.approach(${index})`);
      const times = await frameTimes(page, () => page.evaluate('bench.open()'));
      worst.set(name, Math.max(...times));
    }
  }
  await withBuiltPage('open', measureRest, BROWSERS);

  const slowestFirst = [...worst].sort(([, a], [, b]) => b - a);
  print('open.windows', worst.size);
  print('open.median_ms', median([...worst.values()]));
  print('open.worst_ms', slowestFirst[0][1]);
  for (const [place, [name, time]] of slowestFirst.entries()) {
    if (WANTED || place === 0 || time >= LIMIT_MS) print(`open.${name}_ms`, time);
  }
}

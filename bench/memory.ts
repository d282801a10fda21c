import type { Page } from 'playwright-core';
import { replacePage, withBuiltPage } from './lib/builtPage';
import { collectGarbage } from './lib/collectGarbage';
import type { Print } from './lib/inBrowser';

/** One of each kind of fight. */
const WARMING_ROUNDS = 2;
const ROUNDS = 50;
/** Most phones have one of these. */
const DENSITIES = [2, 3];

async function remainsAfter(page: Page, rounds: number): Promise<Record<string, number>> {
  const counts = (await page.evaluate(`bench.play(${rounds})`)) as Record<string, number>;
  return { ...counts, heap_mb: await collectGarbage(page) };
}

/**
 * Measures the maximum memory of pictures while the player looks at each tab, including pixels that scripts keep. Then
 * measures what 50 fights and 50 visits of each tab leave behind in a browser. Its heap also holds the local server.
 */
export default (print: Print): Promise<void> =>
  withBuiltPage('memory', async first => {
    let page = first;
    const megabytes: number[] = [];
    for (const density of DENSITIES) {
      page = await replacePage(page, density);
      megabytes.push((await page.evaluate('bench.visit()')) as number);
    }
    print('memory.pictures_mb', Math.max(...megabytes));
    page = await replacePage(page);
    const before = await remainsAfter(page, WARMING_ROUNDS);
    const after = await remainsAfter(page, ROUNDS);
    for (const name of Object.keys(before)) {
      print(`memory.${name}`, before[name]);
      print(`memory.more_${name}`, after[name] - before[name]);
    }
  });

// The figures are processor time of the page's main thread from one frame to the next, with the collection of what the
// opening itself leaves behind; that of the login, with a whole server in the page, is done before. `wall_ms` is the same
// frame by the clock. Processors that are shared with other programs run slower, so a busy machine gives higher figures.
import type { Page } from 'playwright-core';
import { replacePage, withBuiltPage } from './lib/builtPage';
import { collectGarbage } from './lib/collectGarbage';
import { type FrameTime, frameTimes } from './lib/frameTimes';
import type { Print } from './lib/inBrowser';
import { median } from './lib/median';

const LIMIT_MS = 50;
/** So often is a window measured that is over the limit. The lowest counts: other programs can only add to it. */
const TRIES = 3;
/** More of them end sooner, and slow each other down. */
const BROWSERS = Number(process.env.BROWSERS ?? 1);
/** A new page is taken after so many logins: ended games stay in the old one's heap, and its scripts are warm. */
const LOGINS_A_PAGE = 10;
/** `WINDOWS=BAG,SETTING npm run bench -- open` measures only these, and prints each. */
const WANTED = process.env.WINDOWS?.split(',');

const longestFirst = (a: FrameTime, b: FrameTime) => b.processor - a.processor;

async function longestFrame(page: Page, index: number): Promise<FrameTime> {
  await page.evaluate(`bench.approach(${index})`);
  await collectGarbage(page);
  const times = await frameTimes(page, () => page.evaluate('bench.open()'));
  return times.sort(longestFirst)[0];
}

/** The longest frame while a window or tab opens for the first time after a login, pictures drawn by code included. */
export default async function run(print: Print): Promise<void> {
  const taken = new Set<string>();
  const worst: (FrameTime & { readonly name: string })[] = [];
  let texturesLeft = 0;
  async function measureRest(first: Page): Promise<void> {
    let page = first;
    const names = (await page.evaluate('bench.names')) as string[];
    let logins = 0;
    for (const [index, name] of names.entries()) {
      if (taken.has(name) || (WANTED && !WANTED.includes(name))) continue;
      taken.add(name);
      let best: FrameTime | undefined;
      for (let tries = 0; tries < TRIES && !(best && best.processor < LIMIT_MS); tries++) {
        if (best || logins === LOGINS_A_PAGE) {
          page = await replacePage(page);
          logins = 0;
        }
        logins++;
        const longest = await longestFrame(page, index);
        if (!best || longest.processor < best.processor) best = longest;
      }
      worst.push({ name, ...best! });
      const left = (await page.evaluate('bench.close()')) as string[];
      texturesLeft += left.length;
      if (left.length > 0) console.error(`After ${name} textures are left: ${left.join(', ')}`);
    }
  }
  await withBuiltPage('open', measureRest, BROWSERS);

  worst.sort(longestFirst);
  print('open.windows', worst.length);
  print('open.median_ms', median(worst.map(({ processor }) => processor)));
  print('open.median_wall_ms', median(worst.map(({ wall }) => wall)));
  print('open.textures_left', texturesLeft);
  print('open.worst_ms', worst[0].processor);
  print('open.worst_wall_ms', worst[0].wall);
  for (const [place, { name, processor, wall }] of worst.entries()) {
    if (!WANTED && place > 0 && processor < LIMIT_MS) break;
    print(`open.${name}_ms`, processor);
    print(`open.${name}_wall_ms`, wall);
  }
}

// The figures are processor time of the page's main thread from one frame to the next. They include collecting the
// garbage of the opening itself, but not that of the login, which has a complete server in the page: it is collected
// before. `wall_ms` is the same frame by the clock. Processors that are shared with other programs run slower, so a
// busy machine gives higher figures.
import type { Page } from 'playwright-core';
import { replacePage, withBuiltPage } from './lib/builtPage';
import { collectGarbage } from './lib/collectGarbage';
import { type FrameTime, frameTimes } from './lib/frameTimes';
import type { Print } from './lib/inBrowser';
import { median } from './lib/median';

const LIMIT_MS = 50;
/**
 * How often the slowest window, and each that is over the limit, is measured alone. The lowest time counts, since other
 * programs only add to it.
 */
const TRIES = 3;
/** More of them end sooner, and slow each other down. */
const BROWSERS = Number(process.env.BROWSERS ?? 3);
/** A new page is taken after so many logins: ended games stay in the old one's heap. */
const LOGINS_A_PAGE = 10;
/** `WINDOWS=BAG,SETTING npm run bench -- open` measures only these, and prints each. */
const WANTED = process.env.WINDOWS?.split(',');

interface Opening extends FrameTime {
  readonly name: string;
  readonly index: number;
  /** How often it was measured by itself. */
  readonly tries: number;
}

const longestFirst = (a: FrameTime, b: FrameTime) => b.processor - a.processor;

async function longestFrame(page: Page, index: number): Promise<FrameTime> {
  await page.evaluate(`bench.approach(${index})`);
  await collectGarbage(page);
  const times = await frameTimes(page, () => page.evaluate('bench.open()'));
  return times.sort(longestFirst)[0];
}

/** Whether this time must be confirmed by measuring the window alone. */
const needsConfirmation = ({ processor }: FrameTime, place: number) => WANTED || place === 0 || processor >= LIMIT_MS;

/**
 * Measures the longest frame while each window or tab opens for the first time after a login, including pictures drawn
 * by code. First, several browsers measure all of them once; windows that need nothing special share a game. Then the
 * slowest are measured again until their times are sure, one at a time and each in a new page.
 */
export default async function run(print: Print): Promise<void> {
  const taken = new Set<string>();
  const worst: Opening[] = [];
  let texturesLeft = 0;
  let atWork = BROWSERS;

  async function measureRest(first: Page): Promise<Page> {
    let page = first;
    const names = (await page.evaluate('bench.names')) as string[];
    for (const [index, name] of names.entries()) {
      if (taken.has(name) || (WANTED && !WANTED.includes(name))) continue;
      taken.add(name);
      if ((await page.evaluate('bench.logins')) === LOGINS_A_PAGE) page = await replacePage(page);
      worst.push({ name, index, tries: 0, ...(await longestFrame(page, index)) });
      const left = (await page.evaluate('bench.close()')) as string[];
      texturesLeft += left.length;
      if (left.length > 0) console.error(`After ${name} textures are left: ${left.join(', ')}`);
    }
    return page;
  }

  async function measureSlowest(first: Page): Promise<void> {
    let page = first;
    while (true) {
      worst.sort(longestFirst);
      const place = worst.findIndex((one, place) => one.tries < TRIES && needsConfirmation(one, place));
      if (place < 0) return;
      const { tries, ...known } = worst[place];
      page = await replacePage(page);
      const again = await longestFrame(page, known.index);
      // The first time, other browsers were at work.
      const isBetter = tries === 0 || again.processor < known.processor;
      worst[place] = { ...known, ...(isBetter && again), tries: tries + 1 };
    }
  }

  await withBuiltPage(
    'open',
    async first => {
      const page = await measureRest(first);
      if (--atWork === 0) await measureSlowest(page);
    },
    BROWSERS,
  );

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

import { replacePage, withBuiltPage } from './lib/builtPage';
import { frameTimes } from './lib/frameTimes';
import type { Print } from './lib/inBrowser';

const PLACES = ['main', 'bag', 'roles', 'draw', 'chapter'];
/** Milliseconds for a frame on a weak GPU. */
const FRAME = 60;
/** A phone's processor is so many times slower than this machine's. */
const SLOWER = 6;
const LONG_MS = 50;

/**
 * Measures how long pictures stay blank after a tap, first with long frames, then on a slow processor: on the main
 * screen, in the bag, among the roles, after a ten-draw and in another chapter. Also counts the frames that take the
 * slow processor too long.
 */
export default (print: Print): Promise<void> =>
  withBuiltPage('pictures', async first => {
    for (const place of PLACES)
      print(`pictures.${place}_ms`, (await first.evaluate(`bench.${place}(${FRAME})`)) as number);

    const page = await replacePage(first);
    const session = await page.context().newCDPSession(page);
    await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });
    let longFrames = 0;
    for (const place of PLACES) {
      let time = 0;
      const frames = await frameTimes(page, async () => {
        time = (await page.evaluate(`bench.${place}(0)`)) as number;
      });
      print(`pictures.slow_${place}_ms`, time);
      longFrames += frames.filter(({ processor }) => processor > LONG_MS).length;
    }
    print('pictures.slow_long_frames', longFrames);
  });

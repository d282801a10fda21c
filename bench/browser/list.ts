import { engine, ScrollView } from '#engine';
import { openGame } from './openGame';

const FRAMES = 900;
/** A thumb flicks over most of the screen in five frames, and again before the list has come to rest. */
const FLICK = { every: 45, frames: 5, from: 250, to: 950 };

/** The main thread's milliseconds for a frame while a long list opens and flies by: the 99th percentile. */
export async function fling(open: () => Promise<unknown>): Promise<number> {
  const draw = await openGame();
  const times: number[] = [];
  const opened = open();
  let isOpen = false;
  opened.then(() => (isOpen = true));
  while (!isOpen || engine.pending.count > 0) {
    times.push(draw());
    await new Promise(resolve => setTimeout(resolve));
  }

  const { input } = engine;
  for (let frame = 0; frame < FRAMES; frame++) {
    const step = frame % FLICK.every;
    const y = FLICK.from + ((FLICK.to - FLICK.from) * step) / FLICK.frames;
    if (step === 0) input.touchStart(frame, 300, y);
    else if (step < FLICK.frames) input.touchMove(frame - step, 300, y);
    else if (step === FLICK.frames) input.touchEnd(frame - step, 300, y);
    times.push(draw());
    // The game meets new characters and pictures while the browser does other work, too.
    if (frame % 10 === 0) await new Promise(resolve => setTimeout(resolve));
  }
  const lists = engine.stage.root.getComponentsInChildren(ScrollView);
  if (!lists.some(({ offset }) => offset.y > 5000)) throw new Error('The list has hardly moved');
  return times.toSorted((a, b) => a - b)[Math.floor(times.length * 0.99)];
}

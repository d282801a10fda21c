import { turn } from '#browser/gallery/turn';
import { Engine, runEngine, ScrollView } from '#engine';
import { BrowserPlatform } from '#engine/platform/browser/BrowserPlatform';
import { MemoryStorage } from '#engine/platform/memory/MemoryPlatform';
import { Renderer } from '#engine/render/Renderer';
import { galleryWorld } from '#gallery/galleryWorld';
import { openSample } from '#sample/openSample';
import { startPlaying } from '#testing/logIn';

const FRAME = 1 / 60;
const FRAMES = 900;
/** A thumb flicks over most of the screen in five frames, and again before the list has come to rest. */
const FLICK = { every: 45, frames: 5, from: 250, to: 950 };

/** The main thread's milliseconds for a frame while 5,000 rows fly by: the 99th percentile. */
export async function fling(): Promise<number> {
  const old = document.getElementById('game')!;
  const host = old.cloneNode(true) as HTMLElement;
  old.replaceWith(host);
  const engine = new Engine(Object.assign(new BrowserPlatform(host), { storage: new MemoryStorage() }));
  runEngine(engine);
  const canvas = host.querySelector('canvas')!;
  const renderer = await Renderer.start(engine, canvas);
  renderer.fit(1);
  const gl = canvas.getContext('webgl2')!;
  const draw = () => {
    const start = performance.now();
    engine.frame(FRAME);
    renderer.draw();
    const time = performance.now() - start;
    // Waits until everything is drawn, so that the next frame need not wait for this one.
    gl.readPixels(0, 0, 1, 1, gl.RGBA, gl.UNSIGNED_BYTE, new Uint8Array(4));
    return time;
  };

  await startPlaying(turn, { world: galleryWorld });
  const opened = openSample(5000);
  let isOpen = false;
  opened.then(() => (isOpen = true));
  while (!isOpen || engine.pending.count > 0) {
    draw();
    await new Promise(resolve => setTimeout(resolve));
  }

  const times: number[] = [];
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
  return times.toSorted((a, b) => a - b)[Math.floor(FRAMES * 0.99)];
}

import { settle, turn } from '#browser/gallery/turn';
import { engine } from '#engine';
import { DRAW_BUDGET, type Renderer } from '#engine/render/Renderer';
import { remains } from '#testing/remains';
import { playRounds, stuck, visitTabs } from '#testing/routine';
import { drawWhole, startAnew } from './startAnew';

/** Seconds after which toasts and flying rewards are gone. */
const CALM = 5;
/** A player looks at each tab this many times longer than a test does. */
const LEISURE = 5;

let renderer: Renderer | undefined;

/** What is left after some rounds, once the pictures that nobody shows have been freed. */
async function play(rounds: number) {
  const own = (renderer ??= (await startAnew(stuck)).renderer);
  /** Draws whenever the player looks. */
  async function turnAndDraw(seconds: number): Promise<void> {
    await turn(seconds);
    own.draw();
    await settle();
  }
  await playRounds(turnAndDraw, rounds);
  await turn(CALM);
  await drawWhole(own);
  own.freeUnused();
  return { nodes: remains().nodes.length, pictures: own.pictureCount, textures: own.textureCount };
}

/** The most megabytes that pictures take at any time while a veteran looks at each main tab, in the browser's own frames. */
async function visit(): Promise<number> {
  const own = (await startAnew({})).renderer;
  engine.assets.makeReady = picture => own.makeReady(picture);
  let most = 0;
  await visitTabs(async seconds => {
    let last = performance.now();
    const end = last + seconds * LEISURE * 1000;
    while (last < end || engine.pending.count > 0) {
      await new Promise(requestAnimationFrame);
      const now = performance.now();
      engine.frame((now - last) / 1000);
      own.draw(DRAW_BUDGET);
      most = Math.max(most, own.pictureBytes);
      last = now;
    }
  });
  return most / 2 ** 20;
}

Object.assign(window, { bench: { play, visit } });

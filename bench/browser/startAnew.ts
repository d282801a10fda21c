import { onTestsDay } from '#browser/gallery/onTestsDay';
import { settle, turn } from '#browser/gallery/turn';
import { Engine, runEngine } from '#engine';
import { BrowserPlatform } from '#engine/platform/browser/BrowserPlatform';
import { MemoryStorage } from '#engine/platform/memory/MemoryPlatform';
import { Renderer } from '#engine/render/Renderer';
import { galleryWorld } from '#gallery/galleryWorld';
import { type Played, startPlaying, type Visit } from '#testing/logIn';

const host = document.getElementById('game')!;
const canvas = host.querySelector('canvas')!;
// Filling the pixels is not the main thread's work, and without a GPU it takes minutes.
canvas.style.visibility = 'hidden';

let last: { engine: Engine; renderer: Renderer } | undefined;

/** Starts the game anew, with no picture and no character drawn, and shows its main screen at the page's density. */
export async function startAnew(visit: Visit): Promise<Played & { renderer: Renderer }> {
  last?.engine.end();
  const platform = Object.assign(onTestsDay(new BrowserPlatform(host)), { storage: new MemoryStorage() });
  const engine = new Engine(platform);
  runEngine(engine);
  const renderer = last?.renderer.handOver(engine) ?? (await Renderer.start(engine, canvas));
  last = { engine, renderer };
  renderer.fit(platform.screen.density);
  const gl = canvas.getContext('webgl2')!;
  gl.enable(gl.RASTERIZER_DISCARD);

  const played = await startPlaying(turn, { ...visit, world: galleryWorld });
  await drawWhole(renderer);
  return { ...played, renderer };
}

/** Draws the stage with all its pictures. */
export async function drawWhole(renderer: Renderer): Promise<void> {
  renderer.draw();
  await settle();
  renderer.draw();
}

import type { Drawing } from '#engine';

export const SPRITES = 2000;
export const MOVING = 200;
export const GROUPS = 20;
/** Pixels in a unit: few, so that filling them costs next to nothing beside the work that is measured. */
export const PIXELS = 0.05;
const FRAMES = 600;
const FRAMES_IN_TURN = 10;
const ROUNDS = 5;

export interface Scene {
  readonly canvas: HTMLCanvasElement;
  move(frame: number): void;
  draw(): void;
}

export const stepOf = (frame: number, index: number) => ({
  x: 320 + 300 * Math.sin(frame / 40 + index),
  y: 568 + 500 * Math.cos(frame / 50 + index * 2),
  angle: (frame * 2 + index) % 360,
});

export const tile = (index: number): Drawing => ({
  width: 32,
  height: 32,
  svg: `<svg xmlns="http://www.w3.org/2000/svg" width="32" height="32"><circle cx="16" cy="16" r="15" fill="hsl(${index * 45} 60% 50%)"/></svg>`,
});

/** The main thread's milliseconds for a few frames. */
function timeOf({ canvas, move, draw }: Scene, isMoving: boolean, from = 0): number {
  const start = performance.now();
  for (let frame = from; frame < from + FRAMES_IN_TURN; frame++) {
    if (isMoving) move(frame);
    draw();
  }
  const time = performance.now() - start;
  // Waits until everything is drawn, so that the next frames need not wait for these.
  const gl = canvas.getContext('webgl2')!;
  gl.readPixels(0, 0, 1, 1, gl.RGBA, gl.UNSIGNED_BYTE, new Uint8Array(4));
  return time;
}

/** How much longer the engine takes than bare PixiJS for the same scene: the median of some rounds. */
export function ratio(own: Scene, bare: Scene): number {
  const ratios: number[] = [];
  // The first round only warms up.
  for (let round = 0; round <= ROUNDS; round++) {
    let ownTime = 0;
    let bareTime = 0;
    // In turns, so that both meet the same machine.
    for (let frame = 0; frame < FRAMES; frame += FRAMES_IN_TURN) {
      ownTime += timeOf(own, true, frame);
      bareTime += timeOf(bare, true, frame);
    }
    if (round > 0) ratios.push(ownTime / bareTime);
  }
  return ratios.toSorted((a, b) => a - b)[Math.floor(ROUNDS / 2)];
}

/** Milliseconds for a frame in which nothing has changed. */
export function idle(own: Scene): number {
  let time = 0;
  for (let frame = 0; frame < FRAMES; frame += FRAMES_IN_TURN) time += timeOf(own, false);
  return time / FRAMES;
}

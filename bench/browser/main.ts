import { bareScene } from './bareScene';
import { ownScene } from './ownScene';
import { idle, ratio } from './scene';

/** What `bench/scene.ts` prints, in this order. */
const figures: Record<string, () => Promise<number>> = {
  'scene.ratio': async () => ratio(await own, await bareScene()),
  'idle.ms': async () => idle(await own),
};

const own = ownScene();

Object.assign(window, { figures });

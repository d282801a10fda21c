import { bareScene } from './bareScene';
import { fling } from './list';
import { ownScene } from './ownScene';
import { idle, ratio } from './scene';

/** What `bench/scene.ts` prints, in this order. */
const figures: Record<string, () => Promise<number>> = {
  'scene.ratio': async () => ratio(await own, await bareScene()),
  'idle.ms': async () => idle(await own),
  'list.p99_ms': fling,
};

const own = ownScene();

Object.assign(window, { figures });

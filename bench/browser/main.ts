import { openSample } from '#sample/openSample';
import { bareScene } from './bareScene';
import { barrage } from './battleview';
import { roam } from './campaign';
import { openIconGrid } from './iconGrid';
import { fling } from './list';
import { dragDwelling } from './mainScreen';
import { ownScene } from './ownScene';
import { idle, ratio } from './scene';

let made: ReturnType<typeof ownScene> | undefined;
const own = () => (made ??= ownScene());
let fought: ReturnType<typeof barrage> | undefined;
const fight = () => (fought ??= barrage());

/** What the benchmarks in `bench/` ask for. */
const figures: Record<string, () => Promise<number>> = {
  'scene.ratio': async () => ratio(await own(), await bareScene()),
  'idle.ms': async () => idle(await own()),
  'list.p99_ms': () => fling(() => openSample(5000)),
  'battleview.work_ms': async () => (await fight()).mean,
  'battleview.worst_ms': async () => (await fight()).worst,
  'campaign.work_ms': roam,
  'main.work_ms': dragDwelling,
  'bag.p99_ms': () => fling(openIconGrid),
};

Object.assign(window, { figures });

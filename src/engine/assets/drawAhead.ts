import { engine } from '../current';
import type { Picture } from './Picture';

/** Seconds after which the game goes on without them. */
const PATIENCE = 3;

/** Completes when these pictures can be shown at once: for what replaces a whole scene. In tests they always can. */
export async function drawAhead(pictures: readonly Picture[]): Promise<void> {
  const { assets, clock } = engine;
  const end = clock.now + PATIENCE;
  const isLacking = () => pictures.filter(picture => !assets.makeReady(picture)).length > 0;
  while (isLacking() && clock.now < end) await engine.laidOut();
}

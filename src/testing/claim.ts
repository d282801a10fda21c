import type { Node } from '#engine';
import { press } from './play';
import { closeGains } from './popups';

/** Taps what pays, and closes the popup of the reward. */
export async function claim(...targets: readonly (string | Node)[]): Promise<void> {
  await press(...targets);
  await closeGains();
}

import { engine } from '#engine';
import type { MemoryPlatform } from '#engine/platform/memory/MemoryPlatform';
import { WindowKit } from '#ui/kit/WindowKit';
import { logIn } from '../../logIn';
import { turn } from '../../turn';
import type { Turn } from '../../untilStill';

/**
 * Seconds from one frame to the next: long enough to play a month quickly, and short enough for an answer to be seen
 * before the next tap.
 */
const SLOW_FRAME = 0.125;

/** Plays with eight frames a second. */
export const slowTurn: Turn = seconds => turn(seconds, SLOW_FRAME);

/** Closes the page, and opens it again at a time of the device's clock. */
export async function comeBackAt(time: number): Promise<void> {
  const platform = engine.platform as MemoryPlatform;
  WindowKit.instance.restart();
  await slowTurn(1);
  const away = time - platform.time;
  platform.time = time;
  engine.clock.skip(away / 1000);
  await logIn(slowTurn, { keepsPopups: true });
}

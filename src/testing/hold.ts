import { engine } from '#engine';
import { find } from './hands';
import { turn } from './turn';

const FINGER = 999;

/** Keeps a finger on a node for some seconds, and then waits for what is still on its way. */
export async function hold(name: string, seconds: number): Promise<void> {
  const { x, y, width, height } = find(name).worldBox;
  engine.input.touchStart(FINGER, x + width / 2, y + height / 2);
  await turn(seconds);
  engine.input.touchEnd(FINGER);
  await turn(0.5);
}

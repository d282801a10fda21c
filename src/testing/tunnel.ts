import { dal } from '#core/dal';
import { hasLostLine } from '#core/following';
import { engine } from '#engine';
import type { MemoryPlatform } from '#engine/platform/memory/MemoryPlatform';
import { turn } from './turn';
import { until } from './until';

/** The line dies, and neither side is told: what they send is lost until the client gives it up. */
export const enterTunnel = (): void => (engine.platform as MemoryPlatform).line!.die();

/** The client has found another line, and all that was asked on the dead one is answered. */
export async function leaveTunnel(): Promise<void> {
  await until(hasLostLine);
  await until(() => !hasLostLine() && !dal.isAsking);
  await turn(0.5);
}

import { dal } from '#core/dal';
import { isDisconnected } from '#core/following';
import { engine } from '#engine';
import type { MemoryPlatform } from '#engine/platform/memory/MemoryPlatform';
import type { GameServer } from '#server/frame/GameServer';
import { turn } from './turn';
import { until } from './until';

/** The line dies, and neither side is told: what they send is lost until the client gives it up. */
export const enterTunnel = (): void => (engine.platform as MemoryPlatform).line!.die();

/** The client has found another line, and all that was asked on the dead one is answered. */
export async function leaveTunnel(): Promise<void> {
  await until(isDisconnected);
  await until(() => !isDisconnected() && !dal.isAsking);
  await turn(0.5);
}

/** The server does what is asked for, and the line takes the answer along. Ends when there is another one. */
export async function loseAnswer(server: GameServer, ask: () => void): Promise<void> {
  server.switches.delay = 1000;
  ask();
  await turn(0.2);
  server.cutLines();
  server.switches.delay = 0;
  await until(isDisconnected);
  await until(() => !isDisconnected());
  await turn(3);
}

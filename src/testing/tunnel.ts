import { dal } from '#core/dal';
import { isDisconnected } from '#core/following';
import { engine } from '#engine';
import type { MemoryPlatform } from '#engine/platform/memory/MemoryPlatform';
import type { GameServer } from '#server/frame/GameServer';
import { turn } from './turn';
import { until } from './until';

/** Cuts the connection without telling either side: what they send is lost until the client gives it up. */
export const enterTunnel = (): void => (engine.platform as MemoryPlatform).socket!.die();

/** Waits until the client has reconnected, and has the answers to all that it asked for in the tunnel. */
export async function leaveTunnel(): Promise<void> {
  await until(isDisconnected);
  await until(() => !isDisconnected() && !dal.isAsking);
  await turn(0.5);
}

/** Sends a request that the server processes, and loses the answer with the connection. Waits for the reconnect. */
export async function loseAnswer(server: GameServer, ask: () => void): Promise<void> {
  server.switches.delay = 1000;
  ask();
  await turn(0.2);
  server.cutConnections();
  server.switches.delay = 0;
  await until(isDisconnected);
  await until(() => !isDisconnected());
  await turn(3);
}

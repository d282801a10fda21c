import { setImmediate } from 'node:timers/promises';
import { world } from '#content/world';
import { createServer } from '#server/createServer';
import { Content } from '#server/frame/Content';
import type { Clock, GameServer } from '#server/frame/GameServer';
import { Store } from '#server/frame/Store';
import { advance } from '#server/progress/advance';
import { veteran } from '#server/progress/Progress';
import { stop } from '#server/stop';
import { Database } from '#server/store/Database';
import { NOON, stillClock } from '#server/testing/startServer';
import { Visitor } from '#server/testing/Visitor';

const content = new Content(world);

interface StoredWorld {
  readonly server: GameServer;
  readonly visitors: readonly Visitor[];
  close(): Promise<void>;
}

/**
 * Opens the sample world that is stored in a folder, with this many veterans who have yet to log in. `storeVeterans`
 * creates them.
 */
export function openVeterans(folder: string, count: number, clock: Clock): StoredWorld {
  const database = new Database(folder, stop);
  const server = createServer({ clock, store: new Store(database), content });
  const visitors = Array.from({ length: count }, (_, index) => new Visitor(server, `veteran ${index}`));
  const close = async () => {
    server.cutConnections();
    await setImmediate();
    database.close();
  };
  return { server, visitors, close };
}

/** Creates a world in a folder, with veterans as they are on a first of June at noon. */
export async function storeVeterans(folder: string, count: number): Promise<void> {
  const { server, visitors, close } = openVeterans(folder, count, { ...stillClock, now: () => NOON });
  server.onNewPlayer = player => advance(player, veteran);
  for (const visitor of visitors) {
    await visitor.enterGame();
    // Log out at once: a guild reports each new member to all who are online.
    server.cutConnections();
    await visitor.hear();
  }
  await close();
}

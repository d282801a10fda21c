import { chances } from '#art/chance';
import type { World } from '#content/compiler/Feature';
import { createServer } from '../createServer';
import { Content } from '../frame/Content';
import type { Clock, GameServer } from '../frame/GameServer';
import { Store } from '../frame/Store';

/** Noon where the test runs. */
export const NOON = new Date(2024, 5, 1, 12).getTime();

export const stillClock: Clock = { now: () => NOON, after: () => {} };

/** A server in memory whose clock stands still unless a test moves it. */
export function startServer(world: World = {}, store = new Store()): GameServer {
  const server = createServer({ clock: stillClock, store, content: new Content(world) });
  // A test must not pass or fail by luck.
  server.random = chances(1);
  server.switches.holdsTournament = false;
  return server;
}

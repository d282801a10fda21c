import type { World } from '#content/compiler/Feature';
import { createServer } from '../createServer';
import { Content } from '../frame/Content';
import type { GameServer } from '../frame/GameServer';
import { Store } from '../frame/Store';

/** Noon where the test runs. */
export const NOON = new Date(2024, 5, 1, 12).getTime();

/** A server in memory whose clock stands still unless a test moves it. */
export const startServer = (world: World = {}, store = new Store()): GameServer =>
  createServer({ clock: { now: () => NOON, after: () => {} }, store, content: new Content(world) });

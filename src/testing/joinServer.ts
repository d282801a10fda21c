import { chances } from '#art/chance';
import type { World } from '#content/compiler/Feature';
import { world as sampleWorld } from '#content/world';
import { remembered } from '#core/util/remembered';
import { engine } from '#engine';
import { MemoryPlatform } from '#engine/platform/memory/MemoryPlatform';
import { socketPair } from '#engine/platform/memory/socketPair';
import type { HttpRequest, Platform } from '#engine/platform/Platform';
import { createServer } from '#server/createServer';
import { Content } from '#server/frame/Content';
import type { GameServer } from '#server/frame/GameServer';
import { Store } from '#server/frame/Store';
import { answer } from '#server/http/answer';

/** Worlds never change, so each is opened once. */
const contents = new WeakMap<World, Content>();

const contentOf = (world: World): Content => remembered(contents, world, () => new Content(world));

function runningTime(): () => number {
  const { platform } = engine;
  return () => platform.now();
}

/** A game server without a connection to the client. Its time passes with the engine's, also while the game pauses. */
export function newServer({ world = sampleWorld, store = new Store(), now = runningTime() } = {}): GameServer {
  const { steadyClock } = engine;
  const server = createServer({
    clock: {
      now,
      after: (milliseconds, call) => void steadyClock.after(milliseconds / 1000, call),
    },
    store,
    content: contentOf(world),
  });
  // A test must not pass or fail by luck.
  server.random = chances(1);
  server.switches.holdsTournament = false;
  return server;
}

/**
 * Gives the running engine a game server of its own, which it reaches under every address. A server that is given
 * another one's store goes on with its players.
 */
export function joinServer(parts?: Parameters<typeof newServer>[0]): GameServer {
  const { platform } = engine;
  const server = newServer(parts);
  if (platform instanceof MemoryPlatform) {
    platform.accept = socket => server.accept(socket);
    platform.answer = request => ask(server, request);
  } else {
    divert(platform, server);
  }
  return server;
}

function ask(server: GameServer, { url, method = 'GET', body = '' }: HttpRequest): string | undefined {
  const said = answer(server, { method, path: url, body: String(body), host: 'localhost' });
  return said && JSON.stringify(said);
}

/** Sends the requests of a page to the server. Those that it has no answer to go to the page's own network. */
function divert(platform: Platform, server: GameServer): void {
  const http = platform.http.bind(platform);
  platform.http = request => {
    const said = ask(server, request);
    if (said === undefined) return http(request);
    return Promise.resolve({ status: 200, body: new TextEncoder().encode(said) });
  };
  platform.connect = () => {
    const [near, far] = socketPair();
    server.accept(far);
    return near;
  };
}

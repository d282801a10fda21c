import type { World } from '#content/compiler/Feature';
import { world as sampleWorld } from '#content/world';
import { engine } from '#engine';
import type { MemoryPlatform } from '#engine/platform/memory/MemoryPlatform';
import { createServer } from '#server/createServer';
import { Content } from '#server/frame/Content';
import type { GameServer } from '#server/frame/GameServer';
import { Store } from '#server/frame/Store';
import { answer } from '#server/http/answer';

/** Worlds never change, so each is compiled once. */
const contents = new WeakMap<World, Content>();

function contentOf(world: World): Content {
  const content = contents.get(world) ?? new Content(world);
  contents.set(world, content);
  return content;
}

/**
 * Gives the running test a game server of its own, which the started engine reaches under every address and whose time
 * passes with `turn`. A server that is given another one's store goes on with its players.
 */
export function joinServer({ world = sampleWorld, store = new Store() } = {}): GameServer {
  const platform = engine.platform as MemoryPlatform;
  const server = createServer({
    clock: {
      now: () => platform.now(),
      after: (milliseconds, call) => void engine.clock.after(milliseconds / 1000, call),
    },
    store,
    content: contentOf(world),
  });
  platform.accept = socket => server.accept(socket);
  platform.answer = ({ url, method = 'GET', body = '' }) => {
    const said = answer(server, { method, path: url, body: String(body), host: 'localhost' });
    return said && JSON.stringify(said);
  };
  return server;
}

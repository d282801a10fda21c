import { once } from 'node:events';
import { createServer as createHttpServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { parseArgs } from 'node:util';
import { world } from '#content/world';
import { createServer } from './createServer';
import { Content } from './frame/Content';
import type { Clock, GameServer } from './frame/GameServer';
import { Journal } from './frame/Journal';
import { Store } from './frame/Store';
import { serve } from './http/serve';

const root = fileURLToPath(new URL('..', import.meta.url));

const options = {
  port: { type: 'string', default: '8080' },
  host: { type: 'string', default: '127.0.0.1' },
  data: { type: 'string', default: join(root, 'data') },
} as const;

const clock: Clock = { now: Date.now, after: (milliseconds, call) => void setTimeout(call, milliseconds) };

async function openPort(port: string, host: string): Promise<Server> {
  const http = createHttpServer().listen(Number(port), host);
  try {
    await once(http, 'listening');
  } catch (error) {
    console.error(`${(error as Error).message}. Is the game open already? Another port: npm start -- --port 8081`);
    process.exit(1);
  }
  return http;
}

/** Starts the local game server; README.md tells the options. Journeys turn the switches of the server it gives. */
export async function main(args: string[]): Promise<{ server: GameServer; address: string }> {
  const { host, port, data } = parseArgs({ args, options }).values;
  // The port comes first: a second start must fail before it takes the players over from the first.
  const http = await openPort(port, host);
  const store = new Store(new Journal(join(data, 'players.journal')));
  const server = createServer({ clock, store, content: new Content(world) });
  serve(http, server, join(root, 'dist'));
  const address = `http://localhost:${(http.address() as AddressInfo).port}`;
  console.log(`The game is open at ${address}`);
  return { server, address };
}

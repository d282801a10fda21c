import { createServer as createHttpServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { session } from '../features/account/session';
import { goods } from '../features/items/goods';
import { resources } from '../features/items/resources';
import { mail } from '../features/social/mail';
import { Content } from '../frame/Content';
import { type Clock, GameServer } from '../frame/GameServer';
import { serve } from '../http/serve';
import { openStore } from '../openStore';
import { outliveFaults } from '../outliveFaults';
import { world } from './sampleWorld';
import { stipend } from './stipend';

// A server to be killed: it runs as a process of its own, with its clock shifted, and prints its port.
const [folder, shift] = process.argv.slice(2);
const clock: Clock = {
  now: () => Date.now() + Number(shift),
  after: (milliseconds, call) => void setTimeout(call, milliseconds),
};
const parts = { clock, store: openStore(folder), content: new Content(world) };
const server = new GameServer(parts, { session, resources, goods, mail, stipend });
const http = createHttpServer().listen(0, '127.0.0.1', () => console.log((http.address() as AddressInfo).port));
serve(http, server, '');
outliveFaults();
// Any input raises a fault that nothing catches.
process.stdin.on('data', said => {
  throw new Error(String(said));
});

import { createServer as createHttpServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { createServer } from '../createServer';
import { Content } from '../frame/Content';
import { Journal } from '../frame/Journal';
import { Store } from '../frame/Store';
import { serve } from '../http/serve';
import { world } from './sampleWorld';

// A server to be killed: it runs as a process of its own and prints its port.
const clock = { now: Date.now, after: () => {} };
const store = new Store(new Journal(process.argv[2]));
const http = createHttpServer().listen(0, '127.0.0.1', () => console.log((http.address() as AddressInfo).port));
serve(http, createServer({ clock, store, content: new Content(world) }), '');

// Builds what is stale, starts the local game server and prints the address to open.
import { buildIfStale } from './lib/build.mjs';
import { ensurePackages } from './lib/packages.mjs';
import { startServer } from './lib/server.mjs';

await ensurePackages();
await buildIfStale();
await startServer();

// Builds what is stale, starts the local game server and prints the address to open.
import { buildIfStale } from './lib/build.mjs';
import { ensurePackages } from './lib/packages.mjs';
import { runTypeScript } from './lib/typescript.mjs';

await ensurePackages();
await buildIfStale();
const { main } = await runTypeScript('server/main.ts');
await main(process.argv.slice(2));

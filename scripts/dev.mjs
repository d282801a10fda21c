// The same as "npm start", but the page comes from Vite and reloads when a file changes.
import { ensurePackages } from './lib/packages.mjs';
import { loadServer } from './lib/server.mjs';

await ensurePackages();
const { main } = await loadServer();
const { address, door } = await main(process.argv.slice(2));
const { createServer } = await import('vite');
const page = await createServer({
  server: {
    proxy: { '/server': address, '/creport': address },
    // The packed tables are written there whenever a page asks for them.
    watch: { ignored: ['**/.cache/**'] },
  },
});
await page.listen();
for (const url of page.resolvedUrls.local) door.allowOrigin(url);
console.log(`With reload at ${page.resolvedUrls.local[0]}`);

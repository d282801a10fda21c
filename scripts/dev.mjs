// The same as "npm start", but the page comes from Vite and reloads when a file changes.
import { ensurePackages } from './lib/packages.mjs';
import { bin } from './lib/run.mjs';
import { runTypeScript } from './lib/typescript.mjs';

await ensurePackages();
const { main } = await runTypeScript('server/main.ts');
await main(process.argv.slice(2));
await bin('vite', []);
process.exit();

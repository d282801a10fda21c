import { build } from './lib/build.mjs';
import { ensurePackages } from './lib/packages.mjs';

await ensurePackages();
process.exit((await build()) ? 0 : 1);

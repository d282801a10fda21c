// Types, lint and tests of a few folders, in seconds: npm run check -- src/ui/kit server
import { ensurePackages } from './lib/packages.mjs';
import { bin } from './lib/run.mjs';
import { typeFaults } from './lib/types.mjs';

const folders = process.argv.slice(2).map(folder => folder.replace(/^\.\/|\/$/g, ''));
if (folders.length === 0) {
  console.error('Name the folders to check: npm run check -- FOLDER…');
  process.exit(2);
}
await ensurePackages();

const inside = fault => folders.some(folder => fault.startsWith(folder));
const [faults, lint, tests] = await Promise.all([
  typeFaults(),
  bin('biome', ['check', '--max-diagnostics=60', '--colors=off', ...folders], { quiet: true }),
  bin('vitest', ['run', '--passWithNoTests', '--silent=passed-only', ...folders], { quiet: true }),
]);
const own = faults.filter(inside);
for (const fault of own) console.log(fault);
if (faults.length > own.length) console.log(`(${faults.length - own.length} type faults in other folders)`);
if (lint.code !== 0) console.log(lint.output);
console.log(tests.output.trim());
const failed = own.length > 0 || lint.code !== 0 || tests.code !== 0;
console.log(failed ? 'FAILED' : 'ok');
process.exit(failed ? 1 : 0);

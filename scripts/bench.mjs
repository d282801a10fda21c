// Runs benchmarks by name: npm run bench -- scene battle. Each figure stands on a line of its own as "name = value".
import { readdirSync } from 'node:fs';
import { ensurePackages } from './lib/packages.mjs';
import { runTypeScript } from './lib/typescript.mjs';

await ensurePackages();
const all = readdirSync('bench')
  .filter(file => file.endsWith('.ts'))
  .map(file => file.slice(0, -3));
const given = process.argv.slice(2);
/** Benchmarks whose name is followed by the parts of the game to play: npm run bench -- stale guild. */
const PLAYED_IN_PARTS = ['stale'];
const [names, parts] = PLAYED_IN_PARTS.includes(given[0]) ? [given.slice(0, 1), given.slice(1)] : [given, []];
const unknown = names.filter(name => !all.includes(name));
if (unknown.length > 0) {
  console.error(`There is no benchmark ${unknown.join(', ')}; there are ${all.join(', ')}.`);
  process.exit(2);
}
for (const name of names.length > 0 ? names : all) {
  const { default: run } = await runTypeScript(`bench/${name}.ts`);
  await run((figure, value) => console.log(`${figure} = ${Number(value.toPrecision(4))}`), parts);
}
process.exit();

// Runs benchmarks by name: npm run bench -- scene battle. Each figure stands on a line of its own as "name = value".
import { readdirSync } from 'node:fs';
import { ensurePackages } from './lib/packages.mjs';
import { runTypeScript } from './lib/typescript.mjs';

await ensurePackages();
const all = readdirSync('bench')
  .filter(file => file.endsWith('.ts'))
  .map(file => file.slice(0, -3));
const names = process.argv.slice(2);
const unknown = names.filter(name => !all.includes(name));
if (unknown.length > 0) {
  console.error(`There is no benchmark ${unknown.join(', ')}; there are ${all.join(', ')}.`);
  process.exit(2);
}
for (const name of names.length > 0 ? names : all) {
  const { default: run } = await runTypeScript(`bench/${name}.ts`);
  await run((figure, value) => console.log(`${figure} = ${Number(value.toPrecision(4))}`));
}
process.exit();

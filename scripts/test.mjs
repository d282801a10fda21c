// Types, lint, all tests, then the journeys in a browser. Ends with one line that counts them.
import { mkdirSync, readFileSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { build } from './lib/build.mjs';
import { ensureChromium } from './lib/chromium.mjs';
import { ensurePackages } from './lib/packages.mjs';
import { bin, root } from './lib/run.mjs';
import { checkTypes } from './lib/types.mjs';

const cache = join(root, '.cache');
let failed = false;
const total = { passed: 0, failed: 0 };

async function step(name, work) {
  const start = Date.now();
  const ok = await work();
  console.log(`${ok ? 'ok    ' : 'FAILED'} ${name} (${((Date.now() - start) / 1000).toFixed(1)} s)`);
  failed ||= !ok;
}

async function vitest(name, args) {
  const report = join(cache, `${name}.json`);
  rmSync(report, { force: true });
  const reporters = ['--reporter=default', '--silent=passed-only', '--reporter=json', `--outputFile.json=${report}`];
  const { code } = await bin('vitest', ['run', ...args, ...reporters]);
  const counts = JSON.parse(readFileSync(report, 'utf8'));
  total.passed += counts.numPassedTests;
  total.failed += counts.numFailedTests;
  return code === 0;
}

await ensurePackages();
mkdirSync(cache, { recursive: true });
await step('types', async () => {
  const { faults } = await checkTypes();
  for (const fault of faults) console.log(fault);
  return faults.length === 0;
});
await step('lint', async () => {
  const { code, output } = await bin('biome', ['ci', '--max-diagnostics=50', '--colors=off'], { quiet: true });
  if (code !== 0) console.log(output);
  return code === 0;
});
await step('tests', () => vitest('tests', []));
await step('build', () => build({ quiet: true }));
await step('browser journeys', async () => {
  process.env.CHROMIUM_PATH = await ensureChromium();
  return vitest('e2e', ['--config', 'e2e/vitest.config.ts']);
}).catch(error => {
  console.error(error.message);
  failed = true;
});
console.log(`\n${total.passed} passed, ${total.failed} failed`);
process.exit(failed ? 1 : 0);

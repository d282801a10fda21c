// Types, lint, all tests and the journeys in a browser, side by side. Ends with one line that counts them.
import { mkdirSync, readFileSync, rmSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { join } from 'node:path';
import { build } from './lib/build.mjs';
import { ensureChromium } from './lib/chromium.mjs';
import { ensurePackages } from './lib/packages.mjs';
import { packTests } from './lib/packTests.mjs';
import { bin, root } from './lib/run.mjs';
import { filesIn, TEST } from './lib/scope.mjs';
import { checkTypes } from './lib/types.mjs';

const cache = join(root, '.cache');
const total = { passed: 0, failed: 0 };

/** Does one step, and returns the lines to print at the end: in between, the output of the tests would bury them. */
async function step(name, work) {
  const start = Date.now();
  const { ok, output = '', note } = await work().catch(error => ({ ok: false, output: error.message }));
  const line = `${ok ? 'ok    ' : 'FAILED'} ${name} (${((Date.now() - start) / 1000).toFixed(1)} s)`;
  return { ok, lines: [ok ? '' : output, line, note].filter(Boolean) };
}

async function types() {
  const { faults } = await checkTypes();
  return { ok: faults.length === 0, output: faults.join('\n') };
}

async function lint() {
  const { code, output } = await bin('biome', ['ci', '--max-diagnostics=50', '--colors=off'], { quiet: true });
  return { ok: code === 0, output };
}

async function vitest(name, args, options) {
  const report = join(cache, `${name}.json`);
  rmSync(report, { force: true });
  const reporters = ['--reporter=default', '--silent=passed-only', '--reporter=json', `--outputFile.json=${report}`];
  // Packing the tests leaves "production" in this process.
  const env = { ...options.env, NODE_ENV: 'test' };
  const { code, output } = await bin('vitest', ['run', ...args, ...reporters], { ...options, env });
  const counts = JSON.parse(readFileSync(report, 'utf8'));
  total.passed += counts.numPassedTests;
  total.failed += counts.numFailedTests;
  const all = counts.testResults.flatMap(({ assertionResults }) => assertionResults);
  const skipped = all
    .filter(({ status }) => status === 'skipped')
    .map(({ title, meta }) => (meta.reason ? `${title} (${meta.reason.trim()})` : title));
  return { ok: code === 0, output, skipped };
}

/** Packs the tests anew, and runs them from the pack. Packing takes seconds, and saves more than that. */
async function tests() {
  const folder = '.cache/tests';
  const files = filesIn(['src', 'content', 'server']).filter(file => TEST.test(file));
  await packTests(files, folder);
  return vitest('tests', [`--maxWorkers=${availableParallelism()}`], { env: { PACKED_TESTS: folder } });
}

async function journeys() {
  process.env.CHROMIUM_PATH = await ensureChromium();
  const result = await vitest('e2e', ['--config', 'e2e/vitest.config.ts'], { quiet: true });
  const { skipped } = result;
  const note = `left out: ${skipped.join(', ')}. docs/testing.md says how to install what they need.`;
  return skipped.length > 0 ? { ...result, note } : result;
}

await ensurePackages();
mkdirSync(cache, { recursive: true });
const results = await Promise.all([
  step('types', types),
  step('lint', lint),
  step('tests', tests),
  step('build', async () => ({ ok: await build({ quiet: true }) })).then(async built => [
    built,
    await step('browser journeys', journeys),
  ]),
]);
const steps = results.flat();
for (const line of steps.flatMap(({ lines }) => lines)) console.log(line);
console.log(`\n${total.passed} passed, ${total.failed} failed`);
process.exit(steps.every(({ ok }) => ok) ? 0 : 1);

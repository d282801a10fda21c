import { createHash } from 'node:crypto';
import { fileURLToPath } from 'node:url';
import { build, type Rolldown } from 'vite';
import { expect, test } from 'vitest';
import { simulate } from '#battle/simulate';
import { randomFight } from '#content/battle/randomFight';
import { sampleTables } from '#content/battle/tables';
import { launchChromium } from '../scripts/lib/chromium.mjs';

const entry = fileURLToPath(new URL('./fights.js', import.meta.url));
const source = `
  import { simulate } from '#battle/simulate';
  import { randomFight } from '#content/battle/randomFight';
  import { sampleTables } from '#content/battle/tables';
  const tables = sampleTables();
  globalThis.fight = seed => JSON.stringify(simulate(randomFight(seed), tables));
`;

/** The simulation alone, built as the game is built. */
async function simulationForBrowsers(): Promise<string> {
  const built = await build({
    configFile: false,
    logLevel: 'error',
    plugins: [
      {
        name: 'fights',
        resolveId: id => (id === entry ? id : undefined),
        load: id => (id === entry ? source : undefined),
      },
    ],
    build: { write: false, target: 'es2022', rolldownOptions: { input: entry, output: { format: 'iife' } } },
  });
  return (built as Rolldown.RolldownOutput).output[0].code;
}

const seeds = Array.from({ length: 40 }, (_, seed) => seed);
const hash = (record: string) => createHash('sha256').update(record).digest('hex');

test('the same seeds give the same records in a browser as on a server', async () => {
  const code = await simulationForBrowsers();
  const browser = await launchChromium();
  try {
    const tab = await browser.newPage();
    await tab.evaluate(code);
    const records = await tab.evaluate<string[]>(`${JSON.stringify(seeds)}.map(fight)`);
    const tables = sampleTables();
    const own = seeds.map(seed => JSON.stringify(simulate(randomFight(seed), tables)));
    expect(records.map(hash)).toEqual(own.map(hash));
  } finally {
    await browser.close();
  }
});

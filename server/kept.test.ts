import { mkdirSync, mkdtempSync, renameSync, rmSync, utimesSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, relative } from 'node:path';
import { expect, onTestFinished, test } from 'vitest';
import { Kept } from '../scripts/lib/kept.mjs';

const works = async () => true;

function prepare() {
  const folder = mkdtempSync(join(tmpdir(), 'kept-'));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  const path = (name: string) => join(folder, name);
  mkdirSync(path('src/deep'), { recursive: true });
  writeFileSync(path('src/deep/a.ts'), 'one');
  const fromRoot = (name: string) => relative(process.cwd(), path(name));
  return { path, kept: new Kept(fromRoot('mark'), [fromRoot('src'), fromRoot('missing')]) };
}

test('what the server is packed from may change in any way: the pack is made anew', async () => {
  const { path, kept } = prepare();
  expect(kept.isStale).toBe(true);
  const changes: Record<string, () => void> = {
    nothing: () => {},
    'a text of the same length': () => {
      writeFileSync(path('src/deep/a.ts'), 'two');
      utimesSync(path('src/deep/a.ts'), new Date(), new Date(Date.now() + 5000));
    },
    'an older file in its place': () => utimesSync(path('src/deep/a.ts'), new Date(0), new Date(0)),
    'a new name': () => renameSync(path('src/deep/a.ts'), path('src/deep/b.ts')),
    'a file less': () => rmSync(path('src/deep/b.ts')),
  };
  for (const [name, change] of Object.entries(changes)) {
    expect(await kept.renew(works)).toBe(true);
    change();
    expect(kept.isStale, name).toBe(name !== 'nothing');
  }
});

test('a pack that failed, or whose sources changed while it was made, does not count', async () => {
  const { path, kept } = prepare();
  await kept.renew(works);
  expect(await kept.renew(async () => false)).toBe(false);
  expect(kept.isStale).toBe(true);
  await kept.renew(() => {
    writeFileSync(path('src/deep/late.ts'), '');
    return Promise.resolve(true);
  });
  expect(kept.isStale).toBe(true);
});

test('of two starts at once one makes the pack, and the other takes it', async () => {
  const { kept } = prepare();
  let packs = 0;
  const pack = async () => ++packs > 0;
  expect(await Promise.all([kept.renew(pack), kept.renew(pack)])).toEqual([true, true]);
  expect(packs).toBe(1);
});

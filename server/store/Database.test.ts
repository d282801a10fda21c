import { cpSync, readdirSync, readFileSync, rmSync, truncateSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, test, vi } from 'vitest';
import { newFolder, openDatabase } from '../testing/databases';
import { DATABASE_FILE } from './Database';
import type { Changes } from './Storage';

const HEADER_BYTES = 100;

const keys = Array.from({ length: 300 }, (_, id) => `player/${id}/purse`);
const textOf = (key: string) => JSON.stringify({ key, coins: 123, motto: '道法自然'.repeat(20) });

function storedWorld(): { folder: string; file: string } {
  const folder = newFolder();
  const database = openDatabase(folder);
  database.write(new Map(keys.map(key => [key, textOf(key)])));
  database.close();
  return { folder, file: join(folder, DATABASE_FILE) };
}

function readAll(folder: string): (string | undefined)[] {
  const database = openDatabase(folder);
  const texts = keys.map(key => database.read(key));
  database.close();
  return texts;
}

test('closed, it is one file that opens again with all it had', () => {
  const { folder } = storedWorld();
  expect(readdirSync(folder)).toEqual([DATABASE_FILE]);
  expect(readAll(folder)).toEqual(keys.map(textOf));
});

const replacing = (from: string, to: string) => (bytes: Buffer) =>
  Buffer.from(bytes.toString('latin1').replaceAll(from, to), 'latin1');

test.each([
  ['has other line ends', replacing('\n', '\r\n')],
  ['broke off within a page', (bytes: Buffer) => bytes.subarray(0, 10_000)],
  ['broke off after a page', (bytes: Buffer) => bytes.subarray(0, 4 * 4096)],
  ['is no database', (bytes: Buffer) => bytes.fill('?')],
  ['has lost pages', (bytes: Buffer) => bytes.fill(0, 5 * 4096, 9 * 4096)],
  ['has a changed digit', replacing('"coins":123', '"coins":923')],
  ['has bytes that are no text', replacing('coins', '\xff\xfe\xff\xfe\xff')],
])('a file that %s is called damaged and left as it is', (_, damage) => {
  const { folder, file } = storedWorld();
  const damaged = damage(readFileSync(file));
  writeFileSync(file, damaged);
  expect(() => readAll(folder)).toThrow(`${file} is damaged.`);
  // Damage far inside shows only after the opening, which notes its mode in the header.
  expect(readFileSync(file).subarray(HEADER_BYTES).equals(damaged.subarray(HEADER_BYTES))).toBe(true);
});

/** What a run that was cut off leaves of a world: a file and its log. */
function cutWorld(written: Changes): { folder: string; file: string; log: string } {
  const { folder } = storedWorld();
  const left = newFolder();
  const database = openDatabase(folder);
  database.write(written);
  cpSync(folder, left, { recursive: true });
  database.close();
  const file = join(left, DATABASE_FILE);
  return { folder: left, file, log: `${file}-wal` };
}

const latest = new Map([[keys[0], '"latest"']]);

test.each([
  ['empty', truncateSync],
  ['gone', rmSync],
])('a file that is %s is named, and the log beside it left alone', (_, lose) => {
  const { folder, file, log } = cutWorld(latest);
  const logged = readFileSync(log);
  lose(file);
  expect(() => openDatabase(folder)).toThrow(`${file} is empty or gone`);
  expect(readFileSync(log).equals(logged)).toBe(true);
});

test.each([
  ['empty', truncateSync],
  ['gone', rmSync],
])('a log that is %s is missed in one line, and an older world goes on', (_, lose) => {
  const lines = vi.spyOn(console, 'warn').mockReturnValue();
  const { folder, log } = cutWorld(latest);
  lose(log);
  expect([readAll(folder), readAll(folder)]).toEqual([keys.map(textOf), keys.map(textOf)]);
  expect(lines.mock.calls).toEqual([[expect.stringContaining(`its log ${log} is gone or empty`)]]);
});

test('a run that was cut off loses nothing and says nothing', () => {
  const lines = vi.spyOn(console, 'warn');
  const firstTexts = [latest, new Map()].map(written => readAll(cutWorld(written).folder)[0]);
  expect([firstTexts, lines.mock.calls]).toEqual([['"latest"', textOf(keys[0])], []]);
});

test('an empty file alone is a first start that was cut off', () => {
  const folder = newFolder();
  writeFileSync(join(folder, DATABASE_FILE), '');
  expect(readAll(folder)).toEqual(keys.map(() => undefined));
});

test('no new world begins beside the journal of an earlier version', () => {
  const folder = newFolder();
  writeFileSync(join(folder, 'players.journal'), '');
  expect(() => openDatabase(folder)).toThrow('players.journal is from an earlier version');
  expect(readdirSync(folder)).toEqual(['players.journal']);
});

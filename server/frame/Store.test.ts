import { appendFileSync, mkdtempSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, onTestFinished, test } from 'vitest';
import { Journal } from './Journal';
import { Store } from './Store';

function newPath(): string {
  const folder = mkdtempSync(join(tmpdir(), 'store-'));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  return join(folder, 'players.journal');
}

const open = (path: string) => new Store(new Journal(path));
const purse = (store: Store) => store.get('player/1/purse', () => ({ coins: 0 }));
const coins = (store: Store) => store.transact(() => purse(store).coins);
const put = (store: Store, coins: number) =>
  store.transact(() => {
    purse(store).coins = coins;
  });

test('work that fails leaves nothing behind', () => {
  const path = newPath();
  const store = open(path);
  put(store, 5);
  const fail = () => {
    purse(store).coins = 9;
    store.delete('player/1');
    store.get('player/2/purse', () => ({ coins: 1 }));
    throw new Error('no');
  };
  expect(() => store.transact(fail)).toThrow('no');
  expect([coins(store), store.has('player/2/purse')]).toEqual([5, false]);
  expect(coins(open(path))).toBe(5);
});

test('deleting takes along what is below, and nothing beside it', () => {
  const path = newPath();
  const store = open(path);
  const keys = ['player/1', 'player/1/mail', 'player/12/mail'];
  store.transact(() => {
    for (const key of keys) store.get(key, () => key);
  });
  store.transact(() => store.delete('player/1'));
  expect(keys.map(key => [store.has(key), open(path).has(key)])).toEqual([
    [false, false],
    [false, false],
    [true, true],
  ]);
});

test('wherever the last line breaks off, the file loads without it', () => {
  const path = newPath();
  const store = open(path);
  put(store, 1);
  const before = statSync(path).size;
  put(store, 2);
  const bytes = readFileSync(path);
  const found = Array.from({ length: bytes.length - before + 1 }, (_, cut) => {
    writeFileSync(path, bytes.subarray(0, before + cut));
    return coins(open(path));
  });
  // A line without its end says all the same.
  expect(found).toEqual([...Array(bytes.length - before - 1).fill(1), 2, 2]);
});

test('what is left of a line that failed does not spoil the next', () => {
  const path = newPath();
  const store = open(path);
  put(store, 1);
  appendFileSync(path, '1234abcd {"player/1/pur');
  put(store, 2);
  put(store, 3);
  expect(coins(open(path))).toBe(3);
});

test('a file that is damaged further up is not touched', () => {
  const path = newPath();
  const store = open(path);
  for (const amount of [1, 2, 3]) put(store, amount);
  const damaged = readFileSync(path, 'utf8').replace('"coins":2', '"coins":7');
  writeFileSync(path, damaged);
  expect(() => open(path)).toThrow(`${path} is damaged in line 2`);
  expect(readFileSync(path, 'utf8')).toBe(damaged);
});

test('a long file is written anew', () => {
  const path = newPath();
  const store = open(path);
  put(store, 1);
  for (let i = 0; i < 9; i++) store.transact(() => (store.get('text', () => ({ text: '' })).text = `${i}`.repeat(1e6)));
  expect(statSync(path).size).toBeLessThan(6e6);
  put(store, 2);
  const again = open(path);
  expect([coins(again), again.transact(() => again.get('text', () => ({ text: '' })).text[0])]).toEqual([2, '8']);
});

test('of two servers with one file the later one keeps it', () => {
  const path = newPath();
  const first = open(path);
  put(first, 1);
  const second = open(path);
  expect(() => put(first, 2)).toThrow('another server took it over');
  put(second, 3);
  expect([coins(first), coins(open(path))]).toEqual([1, 3]);
});

import { describe, expect, test } from 'vitest';
import { KeyedTable } from './KeyedTable';
import { build, tpl } from './schema';

class Items extends KeyedTable(tpl.ItemDict, 'item') {
  get = (id: number) => this.guarded(id);
  display = (id: number) => this.plain(id).display();
  firstOf = (display: number) => this.first(row => row.display() === display)?.id();
  lastOf = (display: number) => this.last(row => row.display() === display)?.id();
  ids = () => this.all().map(row => row.id());
  byKey = () => this.allByKey().map(row => row.display());
  groups = this.groupBy(row => row.display());
}

function itemsOf(...rows: [id: number, display: number][]) {
  const items = new Items();
  const write = (rows: readonly [id: number, display: number][]) => {
    items.save(
      build(tpl.ItemDict, { keys: rows.map(([id]) => id), items: rows.map(([id, display]) => ({ id, display })) }),
    );
    items.parse();
  };
  write(rows);
  return Object.assign(items, { write });
}

describe('numbers as keys', () => {
  test('are found in any order, the later row of a doubled one', () => {
    const items = itemsOf([900, 1], [5, 2], [4_294_967_295, 3], [5, 4], [7, 2]);
    expect([900, 5, 4_294_967_295, 6].map(items.display)).toEqual([1, 4, 3, 0]);
    expect([items.get(6), items.get(0), items.get(-1), items.get(5.5)]).toEqual([null, null, null, null]);
    expect([items.firstOf(2), items.lastOf(2), items.lastOf(9)]).toEqual([5, 7, undefined]);
    expect(items.ids()).toEqual([900, 5, 4_294_967_295, 5, 7]);
    expect(items.byKey()).toEqual([1, 4, 3, 2]);
    expect([...items.groups().keys()]).toEqual([1, 2, 3, 4]);
    expect(items.get(5)).toBe(items.get(5));
  });

  test('are all found in a large file', () => {
    const items = itemsOf(...Array.from({ length: 3000 }, (_, i): [number, number] => [(i * 7919) % 100_003, i]));
    for (let i = 0; i < 3000; i++) expect(items.display((i * 7919) % 100_003)).toBe(i);
  });
});

test('texts as keys are told apart even where their hashes are the same', () => {
  class Constants extends KeyedTable(tpl.ConstantDict, 'constant') {
    value = (name: string) => this.guarded(name)?.value();
  }
  const constants = new Constants();
  // "Aa" and "BB" have one hash.
  const keys = ['Aa', '攻击', 'BB', 'Aa', 'hang.up'];
  constants.save(build(tpl.ConstantDict, { keys, values: keys.map((_, value) => ({ value })) }));
  constants.parse();
  for (const _ of ['first asked', 'asked again']) {
    expect(['Aa', '攻击', 'BB', 'hang.up', 'hang', 'C#'].map(constants.value)).toEqual([
      3,
      1,
      2,
      4,
      undefined,
      undefined,
    ]);
  }
});

test('what was kept of a file goes when it is loaded again', () => {
  const items = new Items();
  expect([items.ids(), items.get(1), items.groups().size]).toEqual([[], null, 0]);
  const loaded = itemsOf([1, 5]);
  expect([loaded.ids(), loaded.groups().size]).toEqual([[1], 1]);
  loaded.write([
    [2, 6],
    [3, 7],
  ]);
  expect([loaded.ids(), loaded.get(1), loaded.display(3), loaded.groups().size]).toEqual([[2, 3], null, 7, 2]);
});

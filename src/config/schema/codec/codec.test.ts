/*
 * Checks the codec against a file made by `flatc` and against its own output, then against rows
 * and bytes that are wrong. One sample, `pills`, runs through most of it: the fixture holds the
 * same data, so either side can be compared with the other. The last group damages the fixture and
 * demands that `open` refuses it by name or that all of it can be read without leaving the file.
 */
import { execFileSync, spawnSync } from 'node:child_process';
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { Builder, ByteBuffer, Encoding } from 'flatbuffers';
import { uniformInt } from 'pure-rand/distribution/uniformInt';
import { mersenne } from 'pure-rand/generator/mersenne';
import { describe, expect, test } from 'vitest';
import {
  bool,
  build,
  emptyRow,
  enum8,
  enum16,
  enumU8,
  enumU16,
  int16,
  int32,
  list,
  listOf,
  open,
  type Row,
  rec,
  table,
  text,
  toRow,
  uint8,
  uint16,
  uint32,
} from '.';

class Herb extends table('Herb', { id: uint32, name: text }) {}
/**
 * Has a field of every kind that `accessors` and `build` tell apart, and numbers of each width,
 * signed and unsigned.
 */
class Pill extends table('Pill', {
  id: uint32,
  heat: int32,
  age: uint16,
  drift: int16,
  grains: uint8,
  blessed: bool,
  element: enum16(),
  grade: enumU16(),
  seal: enumU8(),
  pole: enum8(),
  name: text,
  note: text,
  root: rec(() => Herb),
  days: list(uint16),
  parts: list(uint32),
  tags: list(text),
  herbs: listOf(() => Herb),
}) {}
class PillDict extends table('PillDict', { keys: list(uint32), items: listOf(() => Pill) }) {}

const fixture = (name: string) => readFileSync(fileURLToPath(new URL(`../fixtures/${name}`, import.meta.url)));
/**
 * The copy matters: `slice` on a Node Buffer shares its memory, so the tests that change bytes
 * would spoil the fixture for those after them.
 */
const pillsByFlatc = new Uint8Array(fixture('pills.bin'));
/**
 * The first pill takes numbers to the ends of their ranges and has an empty text and characters
 * outside ASCII; the second has empty lists, the third nothing at all.
 */
const pills: Row<typeof PillDict> = {
  keys: [7, 0xffff_ffff, 8],
  items: [
    {
      id: 7,
      heat: -0x8000_0000,
      age: 0xffff,
      drift: -0x8000,
      grains: 0xff,
      blessed: true,
      element: -300,
      grade: 50000,
      seal: 200,
      pole: -1,
      name: '九转还魂丹',
      note: '',
      root: { id: 1, name: '灵芝' },
      days: [1, 2, 0xffff],
      parts: [0xffff_ffff],
      tags: ['炼', '', '𠮷 pill'],
      herbs: [{ id: 2 }, {}, { id: 3, name: '何首乌' }],
    },
    { id: 0xffff_ffff, element: 1, days: [], herbs: [] },
    {},
  ],
};

/**
 * What an empty pill reads as: numbers and flags come back as defaults and lists as empty, while
 * missing texts and records have no value to expect.
 */
const nothing = { id: 0, heat: 0, age: 0, drift: 0, grains: 0, blessed: false, element: 0, grade: 0, seal: 0, pole: 0 };
const bare = { ...nothing, days: [], parts: [], tags: [], herbs: [] };

const reread = (bytes: Uint8Array) => toRow(PillDict, open(PillDict, bytes));

describe('the same bytes as the official compiler', () => {
  test('reads what it wrote', () => {
    const { keys, items } = reread(pillsByFlatc);
    expect(keys).toEqual(pills.keys);
    // The herb written as `{}` comes back with `id: 0`, because a reader cannot tell a missing
    // number from a zero.
    expect(items![0]).toEqual({ ...pills.items![0], herbs: [{ id: 2 }, { id: 0 }, { id: 3, name: '何首乌' }] });
    expect(items!.slice(1)).toEqual([{ ...bare, id: 0xffff_ffff, element: 1 }, bare]);
  });

  test('reads the same from its own bytes', () => {
    // Rows are compared, not bytes, since two writers may lay out the same data differently.
    expect(reread(build(PillDict, pills))).toEqual(reread(pillsByFlatc));
  });

  // `spawnSync` sets `error` when the program cannot be started, so the test is skipped where
  // `flatc` is not installed.
  test.skipIf(spawnSync('flatc', ['--version']).error)('writes what it reads', () => {
    const folder = mkdtempSync(join(tmpdir(), 'pills-'));
    try {
      writeFileSync(join(folder, 'pills.fbs'), fixture('pills.fbs'));
      writeFileSync(join(folder, 'pills.bin'), build(PillDict, pills));
      // Files after `--` are taken as binaries to convert, and `--raw-binary` accepts one without
      // a file identifier, which `build` does not write.
      execFileSync('flatc', ['--json', '--strict-json', '--raw-binary', 'pills.fbs', '--', 'pills.bin'], {
        cwd: folder,
      });
      const read = JSON.parse(readFileSync(join(folder, 'pills.json'), 'utf8'));
      expect(read).toEqual(JSON.parse(fixture('pills.json').toString()));
    } finally {
      rmSync(folder, { recursive: true });
    }
  });
});

describe('reading', () => {
  test('a missing field and an element beyond the list read as their defaults', () => {
    expect(toRow(Pill, emptyRow(Pill))).toEqual(bare);
    expect(emptyRow(Pill).daysArray()).toBeNull();
    const pill = open(PillDict, pillsByFlatc).items(0)!;
    // The first pill has three days, three tags and three herbs, so 3 is the first index past the
    // end of each.
    for (const index of [-1, 3]) {
      expect([pill.days(index), pill.tags(index), pill.herbs(index)]).toEqual([0, null, null]);
    }
  });

  test('a file written for fewer fields reads the newer ones as their defaults', () => {
    class OldPill extends table('OldPill', { id: uint32, heat: int32 }) {}
    // The two old fields stand first and in the same order as in `Pill`, so their slots agree;
    // every later slot is missing from the file.
    expect(toRow(Pill, open(Pill, build(OldPill, { id: 5, heat: -6 })))).toEqual({ ...bare, id: 5, heat: -6 });
  });

  test('any byte but 0 is true', () => {
    class Bytes extends table('Bytes', { blessed: uint8 }) {}
    class Flags extends table('Flags', { blessed: bool }) {}
    // Both tables keep a single byte in slot 0, which lets a 2 get where `build` would write only
    // 0 or 1 for a flag.
    expect(open(Flags, build(Bytes, { blessed: 2 })).blessed()).toBe(true);
  });

  test('a reader can be bound again, and a text comes as bytes on demand', () => {
    const dict = open(PillDict, pillsByFlatc);
    const reader = dict.items(0)!;
    // The same object comes back and now shows the second pill.
    expect(dict.items(1, reader)).toBe(reader);
    expect(reader.id()).toBe(0xffff_ffff);
    expect(dict.items(0)!.root()!.name(Encoding.UTF8_BYTES)).toEqual(new TextEncoder().encode('灵芝'));
  });

  test('bytes that begin at an odd address are read all the same', () => {
    // One spare byte in front makes the file start at offset 1 of its memory, where a
    // `Uint32Array` laid directly over the keys could not be aligned.
    const shifted = new Uint8Array(pillsByFlatc.length + 1);
    shifted.set(pillsByFlatc, 1);
    const dict = open(PillDict, shifted.subarray(1));
    expect([...(dict.keysArray() as Uint32Array)]).toEqual(pills.keys);
    expect([...(dict.items(0)!.daysArray() as Uint16Array)]).toEqual(pills.items![0]!.days);
  });
});

describe('writing', () => {
  test.each([
    [{ keys: [1, -1] }, 'PillDict.keys[1] must be a whole number from 0 to 4294967295, not -1'],
    [
      { items: [{}, { drift: 40000 }] },
      'PillDict.items[1].drift must be a whole number from -32768 to 32767, not 40000',
    ],
    [{ items: [{ pole: 1.5 }] }, 'PillDict.items[0].pole must be a whole number from -128 to 127, not 1.5'],
    [{ items: [{ id: '7' }] }, 'PillDict.items[0].id must be a whole number from 0 to 4294967295, not "7"'],
    [{ items: [{ blessed: 1 }] }, 'PillDict.items[0].blessed must be true or false, not 1'],
    [{ items: [{ root: { name: 5 } }] }, 'PillDict.items[0].root.name must be a text, not 5'],
    [{ items: [{ tags: ['a', null] }] }, 'PillDict.items[0].tags[1] must be a text, not null'],
    [{ items: [{ herbs: { id: 1 } }] }, 'PillDict.items[0].herbs must be a list, not {"id":1}'],
    [{ items: [{ root: 3 }] }, 'PillDict.items[0].root must be a Herb, not 3'],
    [{ items: [{ colour: 'red' }] }, 'PillDict.items[0]: Pill has no field colour, given "red"'],
  ])('%j is refused', (row, message) => {
    // The cast lets rows through that the compiler would reject. `toThrow` with a string asks only
    // that the message contains it.
    expect(() => build(PillDict, row as Row<typeof PillDict>)).toThrow(message);
  });
});

describe('corrupted files', () => {
  /** A file whose every read is checked to lie inside it. */
  function guard(bytes: Uint8Array): Uint8Array {
    // A typed array answers undefined beyond its end instead of throwing, so a stray read would go
    // unnoticed without this.
    return new Proxy(bytes, {
      get(target, key) {
        if (typeof key === 'string' && /^-?\d/.test(key) && !(key in target)) throw new Error(`read outside at ${key}`);
        // Getters such as `length` and the methods work only on a real typed array, hence `target`
        // as receiver and the binding.
        const value = Reflect.get(target, key, target);
        return typeof value === 'function' ? value.bind(target) : value;
      },
    });
  }

  /** Refused by name, or read to its end without leaving the file. */
  function survive(bytes: Uint8Array): 'refused' | 'read' {
    try {
      open(PillDict, bytes);
    } catch (error) {
      // Any other error, such as a RangeError from deep inside a read, fails the test.
      expect(String(error)).toMatch(/^Error: PillDict: corrupted file, /);
      return 'refused';
    }
    const dict = open(PillDict, bytes);
    // Typed arrays are made from the underlying memory and bypass the guard, so they are tried on
    // the plain bytes; one that does not fit or is misaligned throws here.
    for (let i = 0; i < dict.itemsLength(); i++) [dict.items(i)!.daysArray(), dict.items(i)!.partsArray()];
    const inside = guard(bytes);
    // The first four bytes of a file say where its root record lies, so the reader can be made by
    // hand on the guarded bytes.
    toRow(PillDict, new PillDict(new ByteBuffer(inside), new ByteBuffer(bytes).readInt32(0)));
    return 'read';
  }

  test('a file cut short anywhere is refused', () => {
    // The smallest cut tried takes five bytes off the end.
    for (let length = 0; length < pillsByFlatc.length - 4; length++) {
      // The length stands in both pairs so that a failure shows which cut caused it.
      expect([length, survive(pillsByFlatc.slice(0, length))]).toEqual([length, 'refused']);
    }
  });

  test('a file with its size in front is refused', () => {
    const prefixed = new Uint8Array(pillsByFlatc.length + 4);
    // Read as a plain file, the size in front passes for the place of the root, which then falls
    // on the last four bytes.
    new DataView(prefixed.buffer).setUint32(0, pillsByFlatc.length, true);
    prefixed.set(pillsByFlatc, 4);
    expect(survive(prefixed)).toBe('refused');
  });

  test('changed bytes never lead outside the file', () => {
    // The fixed seed makes each run try the same changes, so a failure can be repeated.
    const random = mersenne(20);
    const outcomes = { refused: 0, read: 0 };
    for (let i = 0; i < 3000; i++) {
      const bytes = pillsByFlatc.slice();
      for (let n = uniformInt(random, 1, 3); n > 0; n--) {
        bytes[uniformInt(random, 0, bytes.length - 1)] = uniformInt(random, 0, 255);
      }
      outcomes[survive(bytes)]++;
    }
    // Both outcomes must be common: if `open` refused nearly everything, the guarded reading would
    // hardly be tested.
    expect(Math.min(outcomes.refused, outcomes.read)).toBeGreaterThan(300);
  });

  test('lists that lead to the same list over and over are given up soon', () => {
    class Inner extends table('Inner', { herbs: listOf(() => Herb) }) {}
    class Middle extends table('Middle', { inners: listOf(() => Inner) }) {}
    class Outer extends table('Outer', { middles: listOf(() => Middle) }) {}
    const builder = new Builder();
    let record = 0;
    // Each round wraps the record before it in a list that names it 1000 times. Three such rounds
    // make 3000 offsets, some 12 kB, that spell out 1000 × 1000 × 1000 herbs, far too many to
    // visit one by one.
    for (const length of [0, 1000, 1000, 1000]) {
      builder.startVector(4, length, 4);
      for (let i = 0; i < length; i++) builder.addOffset(record);
      const list = builder.endVector();
      builder.startObject(1);
      builder.addFieldOffset(0, list, 0);
      record = builder.endObject();
    }
    builder.finish(record);
    expect(() => open(Outer, builder.asUint8Array())).toThrow('Outer: corrupted file');
  });
});

import { BinaryWriter } from '@bufbuild/protobuf/wire';
import { expect, test } from 'vitest';
import { bool, type Draft, decode, encode, exactText, int32, int64, list, message, text } from '#protocol/wire';
import { protobufTwin } from '../testing/protobufTwin';
import { sample, seeded } from '../testing/sample';

class Item extends message({ id: int32, count: int64 }) {}

class Everything extends message({
  small: int32,
  large: int64,
  flag: bool,
  words: text,
  item: Item,
  smalls: list(int32),
  larges: list(int64),
  flags: list(bool),
  lines: list(text),
  items: list(Item),
}) {}

const empty = {
  small: 0,
  large: 0,
  flag: false,
  words: '',
  item: null,
  smalls: [],
  larges: [],
  flags: [],
  lines: [],
  items: [],
};

const read = (body: Uint8Array) => decode(Everything, 'Message', body);
const write = (record: Draft<Everything>) => encode(Everything, 'Message', record);

test('an independent codec reads what ours writes, and the other way round', () => {
  const twin = protobufTwin(Everything);
  const random = seeded(7);
  for (let i = 0; i < 500; i++) {
    const record = sample(Everything, random);
    expect(twin.toObject(twin.decode(write(record)), { longs: Number, defaults: true })).toEqual(record);
    expect(read(twin.encode(twin.fromObject(record)).finish())).toEqual(record);
  }
});

test('every field can be read, and lists belong to their record alone', () => {
  const [first, second] = [read(new Uint8Array()), read(new Uint8Array())];
  expect(first).toEqual(empty);
  expect({ ...new Everything() }).toEqual(empty);
  first.items.push({ id: 1, count: 2 });
  expect(second.items).toEqual([]);
});

test("texts come in the player's script, but for those that go on to another program", () => {
  class Order extends message({ title: text, ext: exactText, exts: list(exactText) }) {}
  const body = encode(Order, 'Order', { title: '龙', ext: '龙', exts: ['龙'] });
  expect(decode(Order, 'Order', body, () => '龍')).toEqual({ title: '龍', ext: '龙', exts: ['龙'] });
});

test('what a draft leaves out is not written', () => {
  expect(write({})).toEqual(new Uint8Array());
  expect(write({ small: 0, words: '', item: null, lines: [], flag: undefined })).toEqual(new Uint8Array());
  expect(read(write({ item: {}, items: [{ id: 3 }, {}] }))).toEqual({
    ...empty,
    item: { id: 0, count: 0 },
    items: [
      { id: 3, count: 0 },
      { id: 0, count: 0 },
    ],
  });
  const withMore = { small: 5, unheardOf: 6 };
  expect(read(write(withMore))).toEqual({ ...empty, small: 5 });
});

test('lists of numbers may come in blocks, one by one or mixed', () => {
  const writer = new BinaryWriter();
  writer.tag(6, 0).int32(1).tag(6, 0).int32(-2);
  writer.tag(6, 2).fork().int32(3).int32(4).join();
  writer.tag(6, 0).int32(5);
  expect(read(writer.finish()).smalls).toEqual([1, -2, 3, 4, 5]);
});

test('unknown fields, and known ones of another kind, are passed over', () => {
  const writer = new BinaryWriter();
  writer.tag(99, 0).uint32(7).tag(98, 1).double(1.5).tag(97, 2).string('later').tag(96, 5).float(2);
  writer.tag(95, 3).tag(1, 0).int32(8).tag(95, 4);
  writer.tag(1, 2).string('no number').tag(4, 0).int32(9).tag(1, 0).int32(42);
  expect(read(writer.finish())).toEqual({ ...empty, small: 42 });
});

test.each([
  ['cut off in a text', write({ words: '青云剑客' }).subarray(0, 6), 'Message.words: cut off, 8 bytes are missing'],
  ['a number that runs out of its record', [42, 2, 8, 128, 1], 'Message.item.id: runs over the end of its record'],
  ['cut off in a number', [8, 128], 'Message.small: a number without an end'],
  ['a number that never ends', [16, ...Array(11).fill(255)], 'Message.large: a number without an end'],
  ['2 ** 53', [16, 128, 128, 128, 128, 128, 128, 128, 16], 'Message.large: 9007199254740992 is too large'],
  ['the same in a list of records', [82, 9, 16, 128, 128, 128, 128, 128, 128, 128, 16], 'Message.items.count: 90071'],
  ['nested too deep', Array(200).fill([155, 6]).flat(), 'Message: maximum recursion depth reached'],
])('names what is wrong with a body: %s', (_, body, fault) => {
  expect(() => read(Uint8Array.from(body))).toThrow(fault);
});

test.each([
  [{ small: Number.NaN }, 'Message.small: invalid int32: NaN'],
  [{ small: 2 ** 31 }, 'Message.small: invalid int32: 2147483648'],
  [{ smalls: [1, 1.5] }, 'Message.smalls: invalid int32: 1.5'],
  [{ large: 2 ** 53 }, 'Message.large: 9007199254740992 is no whole number below 2^53'],
  [{ items: [{ id: 1 }, { count: 0.5 }] }, 'Message.items.count: 0.5 is no whole number below 2^53'],
])('names what is wrong with a draft: %j', (record, fault) => {
  expect(() => write(record)).toThrow(fault);
});

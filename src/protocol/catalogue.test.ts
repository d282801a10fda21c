/// <reference types="vite/types/importMeta.d.ts" />
import { readFileSync } from 'node:fs';
import { expect, onTestFinished, test, vi } from 'vitest';
import { PacketHandlers } from '#core/net/PacketHandlers';
import { PacketOut } from '#core/net/packets';
import { brokenPins } from '#testing/pins';
import { type Random, sample, seeded } from './testing/sample';
import {
  encode,
  type Fields,
  int64,
  MessageError,
  message,
  type RecordClass,
  type Rows,
  type ServiceClass,
  serverSide,
} from './wire';

type AnyService = ServiceClass<Rows, Rows>;

const folder = new URL('.', import.meta.url);
const modules = import.meta.glob<object>(['./*.ts', './unused/*.ts', '!**/*.test.ts'], { eager: true });
const isService = (value: unknown): value is AnyService => typeof value === 'function' && 'rows' in value;
const services = Object.values(modules).flatMap(module => Object.values(module).filter(isService));
const recordOf = (of: Fields | RecordClass): RecordClass => (typeof of === 'function' ? of : message(of));

test('every message has the id by which client and server know it', () => {
  const describe = ({ title, rows: { send, on } }: AnyService) => {
    const lines = new Map<number, string>();
    const add = (sign: string, rows: Rows) => {
      for (const [name, [id]] of Object.entries(rows)) lines.set(id, `${lines.get(id) ?? `  ${id}`} ${sign}${name}`);
    };
    add('>', send);
    add('<', on);
    return [title, ...[...lines].sort(([a], [b]) => a - b).map(([, line]) => line)].join('\n');
  };
  const declared = services.map(describe);
  const given = readFileSync(new URL('testing/ids.txt', folder), 'utf8')
    .trimEnd()
    .split(/\n(?=\w)/);
  expect(declared.sort(), 'A service (+) and its lines in src/protocol/testing/ids.txt (-) differ').toEqual(
    given.sort(),
  );
});

test('every field has the number that it is pinned to', () => {
  const layouts = new Map<string, string[]>();
  const add = (title: string, { members }: RecordClass) => {
    const fields = members.map(({ name, kind, list, record }) => `${name}:${record?.name ?? kind}${list ? '[]' : ''}`);
    expect(layouts.get(title) ?? fields, `Two records are called ${title}`).toEqual(fields);
    layouts.set(title, fields);
    for (const { record } of members) if (record) add(record.name, record);
  };
  for (const { title, rows } of services) {
    for (const [name, [, of]] of Object.entries(rows.send)) add(`${title}>${name}`, recordOf(of));
    for (const [name, [, of]] of Object.entries(rows.on)) add(`${title}<${name}`, recordOf(of));
  }
  expect(brokenPins(new URL('testing/fields.txt', folder), layouts)).toEqual([]);
});

test('every time says its unit: `milliseconds` or `seconds`', () => {
  const silent = new Set<string>();
  const look = (title: string, { fields }: RecordClass) => {
    for (const [name, of] of Object.entries(fields)) {
      if (of === int64 && /time$/i.test(name)) silent.add(`${title}.${name}`);
      const record = typeof of === 'function' ? of : of.record;
      if (record) look(record.name, record);
    }
  };
  for (const { rows } of services)
    for (const [name, [, of]] of Object.entries({ ...rows.send, ...rows.on })) look(name, recordOf(of));
  expect([...silent]).toEqual([]);
});

test('no id is used twice in one direction', () => {
  for (const direction of ['send', 'on'] as const) {
    const ids = services.flatMap(({ rows }) => Object.values(rows[direction]).map(([id]) => id));
    expect(ids.filter((id, i) => ids.indexOf(id) !== i)).toEqual([]);
  }
});

const key = [7, 61, 113, 5, 249, 88, 130, 201];

/** A frame as somebody with bad intentions, or a bad connection, might send it. */
function damage(frame: Uint8Array, random: Random): Uint8Array {
  const bytes = [...frame];
  for (let times = random(4); times > 0; times--) {
    const at = random(bytes.length + 1);
    const kind = random(4);
    if (kind === 0) bytes.length = at;
    else if (kind === 1) bytes.splice(at, 1 + random(8));
    else if (kind === 2) bytes.splice(at, 0, ...Array.from({ length: 1 + random(8) }, () => random(256)));
    else if (at < bytes.length) bytes[at] = random(256);
  }
  return Uint8Array.from(bytes);
}

test.each([
  ['client', services],
  ['server', services.map(serverSide)],
])('100,000 broken packets harm no %s', (_, sides) => {
  const connection = Object.assign(new PacketHandlers(), { send: () => {} });
  for (const Side of sides) new Side(connection);
  const types = sides.flatMap(({ rows }) =>
    Object.entries(rows.on).map(([name, [id, of]]) => ({
      name,
      id,
      type: recordOf(of),
    })),
  );
  const faults = new Map<string, number>();
  const count = (fault: string) => faults.set(fault, (faults.get(fault) ?? 0) + 1);
  const error = vi.spyOn(console, 'error').mockImplementation((_, fault) => count((fault as Error).constructor.name));
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => count('unknown id'));
  onTestFinished(() => {
    error.mockRestore();
    warn.mockRestore();
  });

  const random = seeded(20_240_101);
  for (let i = 0; i < 50_000; i++) {
    const { name, id, type } = types[random(types.length)];
    const frame = new PacketOut(id, encode(type, name, sample(type, random))).bytes(key);
    connection.receive(damage(frame, random), key);
    connection.receive(
      Uint8Array.from({ length: random(40) }, () => random(256)),
      key,
    );
    error.mockClear();
    warn.mockClear();
  }
  expect([...faults.keys()].sort()).toEqual([MessageError.name, 'RangeError', 'unknown id']);
  expect(faults.get(MessageError.name)).toBeGreaterThan(5000);
});

import { unzlibSync, zlibSync } from 'fflate';
import { type ConfigFile, configFiles } from '#config/configFiles';
import { inflater } from '#config/inflater';
import { Keyed } from '#config/KeyedTable';
import { build, type Table } from '#config/schema';

/** Rows of a grown world; all other files have some dozens. */
const AMOUNTS: { readonly [F in ConfigFile]?: number } = {
  buff: 1200,
  climb: 1500,
  des_CN: 16_000,
  item: 2500,
  Lang_CN: 5000,
  mission: 800,
  npcInstance: 9000,
  role: 150,
  roleEquipIntensify: 600,
  roleSkill: 5000,
  roleTalent: 1800,
  shopGoods: 1500,
  stageData: 1800,
};
const FEW = 40;

const TEXT = '对后排敌人造成伤害，持续两回合，并有概率使其无法行动';

type Plain = Record<string, unknown>;

const times = <T>(count: number, make: (i: number) => T): T[] => Array.from({ length: count }, (_, i) => make(i));

/** How many rows in twelve have such a field: most lists and nested records are for few rows. */
const SHARES = { number: 8, bool: 4, text: 6, record: 3, numbers: 3, texts: 3, records: 3 };

function row(table: Table, seed: number): Plain {
  const fields = Object.entries(table.fields).filter(
    ([, { kind }], slot) => slot === 0 || (seed * 5 + slot * 7) % 12 < SHARES[kind],
  );
  return Object.fromEntries(fields.map(([name, field], slot) => [name, value(field, seed + slot)]));
}

function value(field: Table['fields'][string], seed: number): unknown {
  const number = (max: number) => (seed * 7919) % Math.min(max, 200_000);
  switch (field.kind) {
    case 'number':
      return number(field.stored.max);
    case 'bool':
      return true;
    case 'text':
      return `${seed % 50}_${number(1e6)}`;
    case 'record':
      return row(field.of(), seed);
    case 'numbers':
      return times(3, () => number(field.stored.max));
    case 'texts':
      return times(2, i => `${i}_${seed}`);
    case 'records':
      return times(1 + (seed % 3), i => row(field.of(), seed + i));
  }
}

function contentOf(file: ConfigFile): Plain {
  const { fields }: Table = configFiles[file];
  const amount = AMOUNTS[file] ?? FEW;
  const lists = Object.entries(fields).map(([name, field]) => {
    if (name === 'keys') return [name, times(amount, i => (field.kind === 'texts' ? `${1 + (i % 90)}.${i}` : i + 1))];
    if (field.kind === 'records') return [name, times(amount, i => row(field.of(), i))];
    return [name, field.kind === 'texts' ? times(amount, i => TEXT.slice(i % 20) + i) : 1];
  });
  return Object.fromEntries(lists);
}

const FILES = (Object.keys(configFiles) as ConfigFile[]).filter(file => !file.endsWith('_TW'));

/** Can be asked for any key. */
class Probe extends Keyed<Table> {
  ask(key: number | string): unknown {
    return this.guarded(key as never);
  }
}

const decoder = new TextDecoder();

/** As a game that ships its tables as JSON would hold them. */
function indexed(bytes: Uint8Array): Map<unknown, unknown> {
  const { keys = [], ...lists } = JSON.parse(decoder.decode(bytes)) as Readonly<Record<string, readonly unknown[]>>;
  const [rows] = Object.values(lists);
  return new Map(keys.map((key, i) => [key, rows[i]]));
}

const RUNS = 25;
const LOOKUPS = 100_000;

/** Each side runs by itself: otherwise one would clear away what the other has left in memory. */
function milliseconds(work: () => unknown): number {
  const runs = times(RUNS, () => {
    const start = performance.now();
    work();
    return performance.now() - start;
  });
  return Math.min(...runs);
}

const sum = (files: readonly Uint8Array[]) => files.reduce((total, { length }) => total + length, 0);

/** Opening all tables and making the index of each, against the same rows as JSON. */
export default function run(print: (name: string, value: number) => void): void {
  const contents = FILES.map(file => contentOf(file));
  const texts = contents.map(content => new TextEncoder().encode(JSON.stringify(content)));
  const files = FILES.map((file, i) => build(configFiles[file], contents[i]));
  const packed = files.map(file => zlibSync(file, { level: 9 }));
  const packedTexts = texts.map(text => zlibSync(text, { level: 9 }));

  const open = (bytes: Uint8Array, i: number) => {
    const table = new Probe(configFiles[FILES[i]], FILES[i]);
    table.save(bytes);
    table.parse();
    table.ask(1);
    return table;
  };
  const opened = milliseconds(() => files.map(open));
  const inflated = milliseconds(() => {
    const inflate = inflater();
    return packed.map((bytes, i) => open(inflate(bytes), i));
  });
  print('tables.speedup', milliseconds(() => texts.map(indexed)) / opened);
  print('tables.speedup_inflated', milliseconds(() => packedTexts.map(bytes => indexed(unzlibSync(bytes)))) / inflated);
  print('tables.open_ms', opened);
  print('tables.inflate_ms', inflated);
  const items = open(files[FILES.indexOf('item')], FILES.indexOf('item'));
  const asked = milliseconds(() => times(LOOKUPS, i => items.ask(1 + (i % 2500))));
  print('tables.lookups_a_second', (LOOKUPS * 1000) / asked);
  print('tables.kb', sum(packed) / 1024);
  print('tables.json_kb', sum(packedTexts) / 1024);
}

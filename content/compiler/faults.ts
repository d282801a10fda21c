import { type ConfigFile, configFiles } from '#config/configFiles';
import type { Table } from '#config/schema';
import { type Entry, place } from './entries';
import type { Known } from './Known';
import type { Plain } from './keys';
import { orders } from './orders';
import { brokenRules } from './rules';
import type { Texts } from './Texts';

/** A row's record and all that are nested in it. */
export function* records(table: Table, row: Plain): Generator<readonly [Table, Plain]> {
  yield [table, row];
  for (const [name, field] of Object.entries(table.fields)) {
    const value = row[name];
    if (value === undefined || !('of' in field)) continue;
    for (const nested of [value].flat()) yield* records(field.of(), nested as Plain);
  }
}

/** Names of things and texts that do not exist, and records that contradict themselves. */
export function* faultsInside(entry: Entry, known: Known, texts: Texts): Generator<string> {
  for (const [table, row] of records(entry.table, entry.row)) {
    for (const fault of [...known.missing(table.title, row), ...brokenRules(table, row)]) {
      yield `${place(entry)}: ${fault}`;
    }
    for (const [field, value] of Object.entries(row)) {
      for (const text of [value].flat()) {
        if (typeof text === 'string' && texts.lacks(text)) yield `${place(entry)}: ${field} names no text: ${text}`;
      }
    }
  }
}

export function* doubledKeys(file: ConfigFile, entries: readonly Entry[]): Generator<string> {
  if (!('keys' in configFiles[file].fields)) return;
  const byKey = new Map<string, Entry>();
  for (const entry of entries) {
    const earlier = byKey.get(entry.key);
    if (earlier) yield `${place(entry)}: a row of content/${earlier.feature} has the same key`;
    byKey.set(entry.key, entry);
  }
}

/** Rows that do not stand in the order that the game relies on. */
export function* outOfOrder(file: ConfigFile, entries: readonly Entry[]): Generator<string> {
  for (const { by, until = by, within = [], gapless } of orders[file] ?? []) {
    const values = new Map<string, number>();
    for (const entry of entries) {
      const group = within.map(field => entry.row[field] ?? 0).join();
      const value = Number(entry.row[by] ?? 0);
      const before = values.get(group);
      values.set(group, Number(entry.row[until] ?? 0));
      if (before === undefined) {
        if (typeof gapless === 'number' && value !== gapless)
          yield `${place(entry)}: ${by} begins with ${gapless}, not ${value}`;
      } else if (value < before + Number(until !== by) || (gapless !== undefined && value > before + 1)) {
        yield `${place(entry)}: ${by} ${value} does not follow ${before}`;
      }
    }
  }
}

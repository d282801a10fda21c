import type { Table } from '#config/schema';
import { EItemType } from '#enums';
import type { Entry } from './entries';
import type { Plain } from './keys';
import type { Texts } from './Texts';
import { traditional } from './traditional';

/** The rows as files hold them: a number or a key in place of each text. */
export function numberTexts(entries: readonly Entry[], texts: Texts): Entry[] {
  const named = entries.map(entry => (entry.file === 'item' ? withOwnName(entry, texts) : entry));
  const dialogs = traditionalDialogs(entries);
  // A speaker's name has no column for the other script.
  for (const { row } of dialogs.keys()) texts.keyOf(String(row.dialogName ?? ''));
  return named.map(entry => ({
    ...entry,
    row: entry.file === 'dialog' ? { ...dialogs.get(entry), ...entry.row } : withTexts(entry.table, entry.row, texts),
  }));
}

/** The description of an equipment's own id is its name. */
function withOwnName(entry: Entry, texts: Texts): Entry {
  const { id, type, name, roleEquip } = entry.row;
  if (type !== EItemType.ROLE_EQUIP || typeof name !== 'string') return entry;
  texts.reserve(Number(id), name);
  return { ...entry, row: { ...entry.row, name: id, roleEquip: { id, ...(roleEquip as Plain) } } };
}

/** Talks hold both scripts. */
function traditionalDialogs(entries: readonly Entry[]): Map<Entry, Plain> {
  const dialogs = entries.filter(({ file }) => file === 'dialog');
  const spoken = dialogs.flatMap(({ row }) => [String(row.content ?? ''), String(row.choiceDesc ?? '')]);
  const converted = traditional(spoken);
  return new Map(
    dialogs.map((entry, i) => [entry, { contentFan: converted[2 * i], choiceDesFan: converted[2 * i + 1] }]),
  );
}

function withTexts(table: Table, row: Plain, texts: Texts): Plain {
  const write = (name: string, value: unknown): unknown => {
    const field = table.fields[name];
    if (value === undefined) return undefined;
    if (field?.kind === 'record') return withTexts(field.of(), value as Plain, texts);
    if (field?.kind === 'records') return (value as readonly Plain[]).map(one => withTexts(field.of(), one, texts));
    if (typeof value !== 'string') return value;
    if (field && 'isText' in field) return texts.describe(value);
    return field?.kind === 'text' ? texts.keyOf(value) : value;
  };
  return Object.fromEntries(Object.entries(row).map(([name, value]) => [name, write(name, value)]));
}

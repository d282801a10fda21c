import { type ConfigFile, configFiles } from '#config/configFiles';
import { groupBy } from '#config/groupBy';
import { build, type Row, type Table } from '#config/schema';
import { type Entry, place } from './entries';

/** How the schema names a fault: `ItemDict.items[3].quality must be …`. */
const FAULT = /^\w+\.(\w+)\[(\d+)\][.:]? ?(.*)$/s;

/** The bytes of a file. A row that cannot be written is reported and left out. */
export function fileOf(file: ConfigFile, entries: readonly Entry[], report: (fault: string) => void): Uint8Array {
  const root: Table = configFiles[file];
  const { keys } = root.fields;
  const lists = Object.fromEntries(
    [...groupBy(entries, ({ list }) => list)].map(([list, rows]) => [list, rows.map(({ row }) => row)]),
  );
  const values = keys && { keys: entries.map(({ key }) => (keys.kind === 'texts' ? key : Number(key))) };
  try {
    return build(root, { ...values, ...lists } as Row<Table>);
  } catch (error) {
    const [, list, position, fault] = FAULT.exec((error as Error).message) ?? [];
    const wrong = entries.filter(entry => list === 'keys' || entry.list === list)[Number(position)];
    if (!wrong) throw error;
    report(`${place(wrong)}: ${list === 'keys' ? `the key ${fault}` : fault}`);
    return fileOf(
      file,
      entries.filter(entry => entry !== wrong),
      report,
    );
  }
}

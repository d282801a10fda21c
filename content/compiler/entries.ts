import { type ConfigFile, configFiles } from '#config/configFiles';
import type { Table } from '#config/schema';
import type { World } from './Feature';
import { keyOf, type Plain } from './keys';

/** A row, and where it comes from. */
export interface Entry {
  readonly file: ConfigFile;
  /** The list of the file that it stands in. */
  readonly list: string;
  readonly table: Table;
  readonly feature: string;
  readonly key: string;
  readonly row: Plain;
}

/** Names a row in the message about its fault, with the folder to mend it in. */
export const place = ({ file, key, feature }: Entry): string => `${file} ${key} (content/${feature})`;

const ROWS = ['items', 'values', 'item'];

function entry(file: ConfigFile, list: string, feature: string, written: Plain): Entry {
  const table = (configFiles[file].fields as Table['fields'])[list];
  if (table?.kind !== 'records') throw new Error(`content/${feature}: ${file} has no list ${list}`);
  const of = table.of();
  const { key: _, ...row } = written;
  return { file, list, table: of, feature, key: keyOf(file, Object.keys(of.fields)[0], written), row };
}

/** All rows of the world: the features in their order, and their rows in their order. */
export function entriesOf(world: World): Entry[] {
  return Object.entries(world).flatMap(([feature, { texts, descriptions, constants = {}, ...files }]) => [
    ...Object.entries(constants).map(([key, value]) =>
      entry('constant', 'values', feature, typeof value === 'number' ? { key, value } : { key, values: value }),
    ),
    ...Object.entries(files).flatMap(([name, rows]) => {
      const file = name as ConfigFile;
      const only = ROWS.find(list => list in configFiles[file].fields);
      const lists = (only ? { [only]: rows } : rows) as Readonly<Record<string, readonly Plain[]>>;
      return Object.entries(lists).flatMap(([list, rows]) => rows.map(row => entry(file, list, feature, row)));
    }),
  ]);
}

import { tpl } from './schema';
import { TableSet } from './TableSet';

type ByFile = { [M in keyof TableSet as TableSet[M]['name']]: TableSet[M]['root'] };

/** One for each script: the tables of texts follow the language. */
const texts = { des_CN: tpl.DesDict, des_TW: tpl.DesDict, Lang_CN: tpl.UILangDict, Lang_TW: tpl.UILangDict };

/** The configuration files and the record that each one begins with. */
export const configFiles = {
  ...(Object.fromEntries(Object.values(new TableSet()).map(({ name, root }) => [name, root])) as ByFile),
  ...texts,
};

export type ConfigFile = keyof typeof configFiles;

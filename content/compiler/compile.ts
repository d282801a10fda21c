import { type ConfigFile, configFiles } from '#config/configFiles';
import { groupBy } from '#config/groupBy';
import { remembered } from '#core/util/remembered';
import { entriesOf } from './entries';
import type { World } from './Feature';
import { doubledKeys, faultsInside, outOfOrder } from './faults';
import { fileOf } from './fileOf';
import { Known } from './Known';
import { numberTexts } from './numberTexts';
import { Texts } from './Texts';

export interface Compiled {
  /** All files but those of the texts. */
  readonly files: ReadonlyMap<ConfigFile, Uint8Array>;
  readonly texts: Texts;
  /** What is wrong, each with its file, row and folder. The files can be used all the same. */
  readonly faults: readonly string[];
}

const isTextFile = (file: ConfigFile) => /^(Lang|des)_/.test(file);

const compiled = new WeakMap<World, Compiled>();

/** The configuration of a world. Worlds never change, so client and server in one process share it. */
export const compile = (world: World): Compiled => remembered(compiled, world, () => compileAnew(world));

function compileAnew(world: World): Compiled {
  const faults: string[] = [];
  const texts = new Texts();
  for (const [feature, { texts: phrases = {}, descriptions = {} }] of Object.entries(world)) {
    for (const [id, text] of Object.entries(descriptions)) texts.reserve(Number(id), text);
    for (const [key, text] of Object.entries(phrases)) {
      if (texts.phrases.has(key)) faults.push(`texts ${key} (content/${feature}): another folder has this text, too`);
      texts.addPhrase(key, text);
    }
  }

  const entries = entriesOf(world);
  const files = new Map<ConfigFile, Uint8Array>();
  const byFile = groupBy(numberTexts(entries, texts), ({ file }) => file);
  for (const file of Object.keys(configFiles) as ConfigFile[]) {
    if (isTextFile(file)) continue;
    const rows = byFile.get(file) ?? [];
    faults.push(...doubledKeys(file, rows), ...outOfOrder(file, rows));
    const bytes = fileOf(file, rows, fault => faults.push(fault));
    files.set(file, bytes);
  }
  return {
    files,
    texts,
    // Following every reference takes long, and the tests that only play never ask.
    get faults() {
      const known = new Known(entries);
      return [...entries.flatMap(entry => [...faultsInside(entry, known, texts)]), ...faults];
    },
  };
}

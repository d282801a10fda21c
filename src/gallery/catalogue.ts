/// <reference types="vite/types/importMeta.d.ts" />
import { Prefab } from '#engine';
import { EWindowType } from '#enums';
import { type WindowTable, windowTypesOf } from '#ui/kit/WindowTable';
import type { Exhibit, Exhibits, Staging } from './Exhibit';

const exhibitFiles = import.meta.glob<Exhibits>('../**/exhibits.{ts,tsx}', { import: 'exhibits' });
/** The game's list only gathers the others. */
const windowFiles = import.meta.glob<WindowTable>(['../**/windows.ts', '!../game/*'], {
  import: 'default',
});

export interface Entry extends Staging {
  readonly name: string;
  /** The file that brings it, from the project's root. */
  readonly file: string;
}

export interface Catalogue {
  readonly entries: readonly Entry[];
  /** Files that could not be loaded, and names given twice. The rest can be shown all the same. */
  readonly faults: readonly string[];
}

const stagingOf = (exhibit: Exhibit): Staging =>
  typeof exhibit === 'function' || exhibit instanceof Prefab ? { open: exhibit } : (exhibit as Staging);

/** Every exhibit of the wanted files, and every window of theirs that has no exhibit of its name. */
export async function loadCatalogue(isWanted: (file: string) => boolean = () => true): Promise<Catalogue> {
  const entries = new Map<string, Entry>();
  const faults: string[] = [];

  async function read<T>(files: Record<string, () => Promise<T>>, take: (content: T, file: string) => void) {
    for (const [path, load] of Object.entries(files)) {
      const file = path.replace('..', 'src');
      try {
        take(await load(), file);
      } catch (error) {
        if (isWanted(file)) faults.push(`${file} cannot be loaded: ${error}`);
      }
    }
  }

  await read(exhibitFiles, (exhibits, file) => {
    for (const [name, exhibit] of Object.entries(exhibits)) {
      const taken = entries.get(name);
      if (!taken) entries.set(name, { ...stagingOf(exhibit), name, file });
      else if ([file, taken.file].some(isWanted)) faults.push(`${file} and ${taken.file} both have an exhibit ${name}`);
    }
  });
  await read(windowFiles, (table, file) => {
    const names = windowTypesOf(table).map(type => EWindowType[type]);
    for (const name of names) if (!entries.has(name)) entries.set(name, { name, file });
  });
  return { entries: [...entries.values()].filter(({ file }) => isWanted(file)), faults };
}

/** The entry of a name; else all those in a folder, which is given by its name or its path. */
export function select(entries: readonly Entry[], name: string): Entry[] {
  const named = entries.filter(entry => entry.name === name);
  return named.length > 0 ? named : entries.filter(({ file }) => `/${file}`.includes(`/${name}/`));
}

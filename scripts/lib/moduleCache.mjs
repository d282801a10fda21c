import { existsSync } from 'node:fs';
import { dirname, join, resolve } from 'node:path';

/** What an import of the project's own code may stand for. */
const ENDINGS = ['.ts', '.tsx', '/index.ts', '/index.tsx'];
const OWN_IMPORT = /(?:from |import[ (])'([.#][^']*)'/g;

function pathOf(name, importer) {
  if (name.startsWith('.')) return join(dirname(importer), name);
  return /^#(content|server)\//.test(name) ? resolve(name.slice(1)) : resolve('src', name.slice(1));
}

/**
 * Vitest keeps a module's translation for as long as its text is the same. But the translation also holds the files
 * that its imports led to: it must be made anew when `a.ts` has become `a.tsx`, and always when it looks files up.
 */
export function freshImports() {
  const endings = new Map();
  const endingOf = path => {
    if (!endings.has(path))
      endings.set(
        path,
        ENDINGS.find(ending => existsSync(path + ending)),
      );
    return endings.get(path);
  };
  return {
    name: 'fresh-imports',
    configureVitest({ experimental_defineCacheKeyGenerator: addToKey }) {
      addToKey(({ id, sourceCode }) => {
        if (id.includes('?') || sourceCode.includes('import.meta.glob')) return false;
        return Array.from(sourceCode.matchAll(OWN_IMPORT), ([, name]) => endingOf(pathOf(name, id))).join();
      });
    },
  };
}

// Packs tests with all that they import into a few files. These start at once and run a quarter faster than four
// thousand modules, where each use of an import is a call.
import { dirname, join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { oxc } from './jsx.mjs';
import { root } from './run.mjs';

/** Runs before each test file. */
const SETUP = 'src/testing/setup.ts';

/** Keeps `import.meta.url` and the like as they are in the sources, since tests read files that lie beside them. */
const ownPlaces = {
  name: 'own-places',
  enforce: 'pre',
  transform(code, id) {
    if (!/import\.meta\.(url|dirname|filename)/.test(code) || id.includes('node_modules')) return;
    const places = { url: pathToFileURL(id).href, dirname: dirname(id), filename: id };
    return code.replace(/import\.meta\.(url|dirname|filename)\b/g, (_, kind) => JSON.stringify(places[kind]));
  },
};

/** Packs these test files into a folder, for `vitest.config.ts` to run from there. */
export async function packTests(files, folder) {
  const { build } = await import('vite');
  await build({
    root,
    configFile: false,
    envDir: false,
    publicDir: false,
    logLevel: 'error',
    oxc,
    plugins: [ownPlaces],
    build: {
      ssr: true,
      outDir: join(root, folder),
      sourcemap: true,
      rolldownOptions: {
        input: Object.fromEntries([SETUP, ...files].map(file => [file, join(root, file)])),
        treeshake: false,
        output: { entryFileNames: '[name].js', chunkFileNames: 'chunks/[name]-[hash].js', keepNames: true },
      },
    },
  });
}

// Packs the server into one script: its thousand files take several seconds to load.
import { oxc } from './jsx.mjs';
import { root } from './run.mjs';

export default {
  root,
  envDir: false,
  publicDir: false,
  oxc,
  build: {
    ssr: 'server/main.ts',
    // One folder below the project's, like server/main.ts: from there it finds dist/ and data/.
    outDir: '.cache',
    emptyOutDir: false,
    sourcemap: true,
    rolldownOptions: { output: { entryFileNames: 'server.js', codeSplitting: false, keepNames: true } },
  },
};

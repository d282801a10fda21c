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
    sourcemap: true,
    rolldownOptions: {
      output: {
        entryFileNames: 'server.js',
        codeSplitting: false,
        keepNames: true,
        // Once it is whole, it moves up by one folder.
        sourcemapPathTransform: source => source.replace('../', ''),
      },
    },
  },
};

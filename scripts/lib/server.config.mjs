// Packs the server into one script: its thousand files take several seconds to load.
import { writeFileSync } from 'node:fs';
import { join, normalize } from 'node:path';
import { oxc } from './jsx.mjs';
import { root } from './run.mjs';

const NAME = 'server.js';

/** Lists beside the pack what it is made from. */
const modules = {
  name: 'modules',
  writeBundle({ dir }) {
    writeFileSync(join(dir, `${NAME}.modules`), Array.from(this.getModuleIds(), normalize).join('\n'));
  },
};

export default {
  root,
  envDir: false,
  publicDir: false,
  oxc,
  plugins: [modules],
  build: {
    ssr: 'server/main.ts',
    sourcemap: true,
    rolldownOptions: {
      output: {
        entryFileNames: NAME,
        codeSplitting: false,
        keepNames: true,
        // The finished pack is moved up by one folder.
        sourcemapPathTransform: source => source.replace('../', ''),
      },
    },
  },
};

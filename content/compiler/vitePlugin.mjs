// Puts the sample world into the page: `import url from 'virtual:config-table'` is the address of its pack.
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { renewModule } from '../../scripts/lib/renewModule.mjs';
import { root } from '../../scripts/lib/run.mjs';
import { runTypeScript } from '../../scripts/lib/typescript.mjs';

const MODULE = 'virtual:config-table';
const ID = `\0${MODULE}`;
const CONTENT = join(root, 'content');
const PACK = join(root, '.cache/ConfigTable.bin');

export function configTable() {
  return {
    name: 'config-table',
    resolveId: id => (id === MODULE ? ID : undefined),

    async load(id) {
      if (id !== ID) return undefined;
      const { packWorld } = await runTypeScript('content/compiler/packWorld.ts');
      const { world } = await runTypeScript('content/world.ts');
      const { bytes, faults } = packWorld(world);
      if (faults.length > 0)
        this[this.meta.watchMode ? 'warn' : 'error'](`The sample world has faults:\n${faults.join('\n')}`);
      mkdirSync(join(PACK, '..'), { recursive: true });
      writeFileSync(PACK, bytes);
      return `import url from ${JSON.stringify(`${PACK}?url&no-inline`)};\nexport default url;\n`;
    },

    configureServer: page => renewModule(page, ID, CONTENT),
  };
}

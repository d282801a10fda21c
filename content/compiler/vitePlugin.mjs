// Puts the sample world into the page: `import packs from 'virtual:config-table'` has the addresses of its packs.
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { renewModule } from '../../scripts/lib/renewModule.mjs';
import { root } from '../../scripts/lib/run.mjs';
import { runTypeScript } from '../../scripts/lib/typescript.mjs';

const MODULE = 'virtual:config-table';
const ID = `\0${MODULE}`;
const CONTENT = join(root, 'content');
const PACKS = join(root, '.cache/packs');

export function configTable() {
  return {
    name: 'config-table',
    resolveId: id => (id === MODULE ? ID : undefined),

    async load(id) {
      if (id !== ID) return undefined;
      const { packWorld } = await runTypeScript('content/compiler/packWorld.ts');
      const { world } = await runTypeScript('content/world.ts');
      const { packs, faults } = packWorld(world);
      if (faults.length > 0)
        this[this.meta.watchMode ? 'warn' : 'error'](`The sample world has faults:\n${faults.join('\n')}`);
      mkdirSync(PACKS, { recursive: true });
      const imports = Object.entries(packs).map(([name, bytes]) => {
        const file = join(PACKS, `${name}.bin`);
        writeFileSync(file, bytes);
        return `import ${name} from ${JSON.stringify(`${file}?url&no-inline`)};\n`;
      });
      return `${imports.join('')}export default { ${Object.keys(packs).join(', ')} };\n`;
    },

    configureServer: page => renewModule(page, ID, CONTENT),
  };
}

// The physics library is large and serves one screen. Whatever `src/game` reaches without an `import()` is loaded by
// every player, with the first page or with the models.
import { relative } from 'node:path';
import { root } from './run.mjs';

const LIBRARY = /[\\/]node_modules[\\/]planck[\\/]/;
const EARLY = /[\\/]src[\\/](game[\\/]|browser[\\/]main\.ts)/;

/** Fails the build where the game's start imports physics, and names the files on the way. */
export function latePhysics() {
  return {
    name: 'late-physics',
    generateBundle() {
      const ways = new Map([...this.getModuleIds()].filter(id => LIBRARY.test(id)).map(id => [id, [id]]));
      // The loop also visits what it adds.
      for (const [id, way] of ways) {
        if (EARLY.test(id))
          this.error(`The first load holds physics: ${way.map(one => relative(root, one)).join(' > ')}`);
        for (const importer of this.getModuleInfo(id).importers) {
          if (!ways.has(importer)) ways.set(importer, [importer, ...way]);
        }
      }
    },
  };
}

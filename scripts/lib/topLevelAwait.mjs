// An `await` outside a function makes Safari end some `import()`s before their script has run, if that script imports
// the one that awaits: a picture or a window then fails to load, at random.
import { relative } from 'node:path';
import { root } from './run.mjs';

const isAwait = ({ type, await: awaits }) => type === 'AwaitExpression' || (type === 'ForOfStatement' && awaits);
const isFunction = ({ type }) => /Function/.test(type);

/** Whether this part of a module awaits something while the module loads. */
function awaits(node) {
  if (!node || typeof node !== 'object' || isFunction(node)) return false;
  return isAwait(node) || Object.values(node).some(awaits);
}

/** Fails the build where a script that others import awaits outside a function, and names the source file. */
export function topLevelAwait() {
  return {
    name: 'top-level-await',
    generateBundle(_options, bundle) {
      const scripts = Object.values(bundle).filter(({ type }) => type === 'chunk');
      const imported = new Set(scripts.flatMap(({ imports, dynamicImports }) => [...imports, ...dynamicImports]));
      const files = scripts
        .filter(({ fileName }) => imported.has(fileName))
        .flatMap(({ moduleIds }) => moduleIds)
        .filter(id => {
          const code = this.getModuleInfo(id)?.code ?? '';
          return /\bawait\b/.test(code) && awaits(this.parse(code));
        });
      if (files.length === 0) return;
      const names = files.map(id => relative(root, id)).join(', ');
      this.error(`Await only inside functions here, since other scripts import this one: ${names}`);
    },
  };
}

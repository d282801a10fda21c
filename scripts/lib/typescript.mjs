import { oxc } from './jsx.mjs';

/** Runs a TypeScript module of the project in Node.js and gives what it exports. */
export async function runTypeScript(path) {
  const { runnerImport } = await import('vite');
  const { module } = await runnerImport(`./${path}`, {
    root: '.',
    configFile: false,
    oxc,
  });
  return module;
}

import { oxc } from './jsx.mjs';

const environments = {
  script: {
    consumer: 'server',
    dev: { moduleRunnerTransform: true },
    resolve: { external: true, mainFields: [], conditions: ['node'] },
  },
};

/** Runs a TypeScript module of the project in Node.js and returns its exports. It may import more later on. */
export async function runTypeScript(path) {
  const { createRunnableDevEnvironment, resolveConfig } = await import('vite');
  const config = await resolveConfig({ root: '.', configFile: false, envDir: false, oxc, environments }, 'serve');
  const environment = createRunnableDevEnvironment('script', config, { runnerOptions: { hmr: false }, hot: false });
  await environment.init();
  return environment.runner.import(`./${path}`);
}

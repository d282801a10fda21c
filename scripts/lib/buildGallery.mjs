import { join } from 'node:path';
import { stripVTControlCharacters } from 'node:util';
import { root } from './run.mjs';

/** The lines of a message that stand before its excerpt of the source. */
const summaryOf = message => stripVTControlCharacters(message).split('╭')[0].trim();

/** Turns files that cannot be built into modules that throw, so that only those who need them fail. */
const standIns = broken => ({
  name: 'stand-ins',
  enforce: 'pre',
  load: id => (broken.has(id) ? `throw new Error(${JSON.stringify(broken.get(id))});` : undefined),
});

/** Builds the gallery alone, also while other parts of the game are half written. Returns Vite's settings for it. */
export async function buildGallery(outDir) {
  const { build, loadConfigFromFile } = await import('vite');
  const { config } = await loadConfigFromFile({ command: 'build', mode: 'production' }, './vite.config.ts');
  /** The files that cannot be built, each with the reason. */
  const broken = new Map();
  const note = ({ id, message }) => id && broken.set(id, summaryOf(message));
  const settings = {
    ...config,
    configFile: false,
    logLevel: 'silent',
    plugins: [config.plugins, standIns(broken)],
    build: {
      ...config.build,
      outDir,
      emptyOutDir: true,
      minify: false,
      reportCompressedSize: false,
      rolldownOptions: {
        input: join(root, 'src/browser/gallery.html'),
        shimMissingExports: true,
        onLog: (_level, log) => log.code === 'UNRESOLVED_IMPORT' && note(log),
      },
    },
  };
  for (;;) {
    const known = broken.size;
    try {
      await build(settings);
    } catch (error) {
      for (const fault of error.errors ?? []) note(fault);
      if (broken.size === known) throw error;
    }
    if (broken.size === known) return settings;
  }
}

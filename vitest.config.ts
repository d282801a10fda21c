import { defineConfig } from 'vitest/config';
import { oxc } from './scripts/lib/jsx.mjs';
import { freshImports } from './scripts/lib/moduleCache.mjs';

/** Only ends a test that hangs: none comes near it, however busy the machine is. */
const PATIENCE = 180_000;

export default defineConfig({
  oxc,
  plugins: [freshImports()],
  test: {
    include: ['src/**/*.test.{ts,tsx}', 'content/**/*.test.ts', 'server/**/*.test.ts'],
    setupFiles: ['src/testing/setup.ts'],
    isolate: false,
    // Every worker loads the whole game: more of them cost more than they bring.
    maxWorkers: 4,
    // Files share their modules, so a spy that one test leaves behind would reach all the others.
    restoreMocks: true,
    experimental: { fsModuleCache: true, fsModuleCachePath: '.cache/vitest' },
    testTimeout: PATIENCE,
    hookTimeout: PATIENCE,
  },
});

import { defineConfig } from 'vitest/config';
import { oxc } from './scripts/lib/jsx.mjs';

export default defineConfig({
  oxc,
  test: {
    include: ['src/**/*.test.{ts,tsx}', 'content/**/*.test.ts', 'server/**/*.test.ts'],
    isolate: false,
    testTimeout: 30_000,
    hookTimeout: 30_000,
  },
});

import { defineConfig } from 'vitest/config';
import { oxc } from '../scripts/lib/jsx.mjs';

export default defineConfig({
  oxc,
  test: { include: ['e2e/**/*.test.ts'], fileParallelism: false, testTimeout: 600_000, hookTimeout: 120_000 },
});

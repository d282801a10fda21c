import { defineConfig } from 'vitest/config';
import { oxc } from '../scripts/lib/jsx.mjs';

export default defineConfig({
  oxc,
  test: {
    include: ['e2e/**/*.test.ts'],
    isolate: false,
    // Without a GPU, each browser keeps the processor busy.
    maxWorkers: 3,
    testTimeout: 600_000,
    hookTimeout: 120_000,
    // The other tests run beside these, and the machine may be slow to answer.
    expect: { poll: { timeout: 60_000 } },
  },
});

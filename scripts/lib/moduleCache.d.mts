import type { Plugin } from 'vitest/config';

export function freshImports(): Plugin;

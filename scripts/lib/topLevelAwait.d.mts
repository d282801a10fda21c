import type { Plugin } from 'vite';

export function topLevelAwait(): Plugin;

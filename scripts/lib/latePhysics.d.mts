import type { Plugin } from 'vite';

export function latePhysics(): Plugin;

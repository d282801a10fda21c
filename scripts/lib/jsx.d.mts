import type { OxcOptions } from 'vite';

export const oxc: OxcOptions;

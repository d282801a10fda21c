import type { Hero } from '../Hero';

/** By the numbers of their pictures. */
export const emperors: Readonly<Record<number, Hero>> = {};

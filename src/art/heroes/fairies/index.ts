import type { Hero } from '../Hero';

/** By the numbers of their pictures. */
export const fairies: Readonly<Record<number, Hero>> = {};

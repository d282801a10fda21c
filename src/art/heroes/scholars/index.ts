import type { Hero } from '../Hero';
import { ayan } from './ayan';

/** By the numbers of their pictures. */
export const scholars: Readonly<Record<number, Hero>> = {
  1039: ayan,
};

import type { Hero } from '../Hero';
import { shipojun } from './shipojun';

/** By the numbers of their pictures. */
export const warriors: Readonly<Record<number, Hero>> = {
  1002: shipojun,
};

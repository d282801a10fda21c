import type { Hero } from '../Hero';
import { huideng } from './huideng';

/** By the numbers of their pictures. */
export const monks: Readonly<Record<number, Hero>> = {
  1015: huideng,
};

import type { Hero } from '../Hero';
import { fushanlishi } from './fushanlishi';
import { honglianxingzhe } from './honglianxingzhe';
import { huideng } from './huideng';
import { jinglian } from './jinglian';
import { konggu } from './konggu';
import { liaochen } from './liaochen';
import { mingtai } from './mingtai';
import { muyuer } from './muyuer';
import { numuseng } from './numuseng';
import { wugouzunzhe } from './wugouzunzhe';

/** By the numbers of their pictures. */
export const monks: Readonly<Record<number, Hero>> = {
  1011: wugouzunzhe,
  1012: jinglian,
  1013: numuseng,
  1014: liaochen,
  1015: huideng,
  1016: mingtai,
  1017: konggu,
  1018: honglianxingzhe,
  1019: muyuer,
  1020: fushanlishi,
};

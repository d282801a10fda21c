import type { Hero } from '../Hero';
import { ayao } from './ayao';
import { ludounan } from './ludounan';
import { wenchichi } from './wenchichi';

/** By the numbers of their pictures. */
export const fairies: Readonly<Record<number, Hero>> = { 1041: wenchichi, 1042: ludounan, 1043: ayao };

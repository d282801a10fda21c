import type { Hero } from '../Hero';
import { axi } from './axi';
import { jiwujiang } from './jiwujiang';
import { luochangning } from './luochangning';

/** By the numbers of their pictures. */
export const emperors: Readonly<Record<number, Hero>> = { 1044: jiwujiang, 1045: luochangning, 1046: axi };

import { qualityShades, type Shades } from '#art/theme';
import type { EGeniusType } from '#enums';

/** The best three grades begin at one quality, so here the grade gives the colour: that of its plate. */
export const qualityOfGrade = (grade: EGeniusType): number => Math.max(2 * grade - 1, 0);

export const gradeShades = (grade: EGeniusType): Shades => qualityShades(qualityOfGrade(grade));

import { qualityShades, type Shades } from '#art/theme';
import { EGeniusType } from '#enums';

/** From the highest down, as lists show them. */
export const GRADES = [
  EGeniusType.CHAO_CHAO_JIA,
  EGeniusType.CHAO_JIA,
  EGeniusType.JIA,
  EGeniusType.YI,
  EGeniusType.BING,
];

/** The best three grades begin at one quality, so a grade borrows another one's colour: that of its plate. */
const qualityOfGrade = (grade: EGeniusType): number => Math.max(2 * grade - 1, 0);

export const gradeShades = (grade: EGeniusType): Shades => qualityShades(qualityOfGrade(grade));

import { EGeniusType, EQualityType } from '#enums';

type Lights = readonly [back: string, front: string, flash: string, stars: string];

/** The animations of the four lights: blue, violet from the fourth quality on, gold for the top grades. */
export function lightsOf(quality: EQualityType, grade: EGeniusType, isCore: boolean): Lights {
  if (quality < EQualityType.ZHUHUN) return ['guang_lan2', 'guang_lan', 'quanping_lan', 'quanping_lan'];
  if (grade >= EGeniusType.CHAO_JIA) return ['guang_hx', 'guang_hx2', 'quanping_hx', 'guang_hx'];
  return isCore
    ? ['guang_zi2', 'guang_zi', 'quanping_zi', 'guang_zi']
    : ['guang_zi', 'guang_zi2', 'quanping_zi', 'guang_zi'];
}

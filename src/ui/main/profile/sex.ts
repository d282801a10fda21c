import { PathConfig } from '#core/PathConfig';
import { Locale } from '#core/text/Locale';

const MALE = 0;
const FEMALE = 1;

const wordFor = (sex: number) => (sex === MALE ? 'nan' : 'nv');

export const sexPicture = (sex: number): string => PathConfig.Img_Sex.setValues(wordFor(sex));
export const sexName = (sex: number): string => Locale(`playerinfo_${wordFor(sex)}`);
export const otherSex = (sex: number): number => (sex === MALE ? FEMALE : MALE);

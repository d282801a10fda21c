import { dal } from '#core/dal';
import { LocaleFormat } from '#core/text/Locale';
import { getRoleQualityName } from '#core/text/roleNames';
import { EQualityType } from '#enums';
import { talentQualities } from '../rules/talents';

/** The quality that opens each slot, in the order of the slots, which count from 1. */
export const getTalentQualityList = (): EQualityType[] => talentQualities(dal.tploader);

/** The slot that this very quality opens; 0 for none. */
export const getAciveTalentId = (quality: EQualityType): number => getTalentQualityList().indexOf(quality) + 1;

export const getTalentActiveQuality = (pos: number): EQualityType =>
  getTalentQualityList()[pos - 1] ?? EQualityType.NONE;

/** The word for that quality in the paths of pictures: "dongfu". */
export const getTalentActiveQualityKey = (pos: number): string =>
  EQualityType[getTalentActiveQuality(pos)].toLowerCase();

/** Tells at which quality the next slot opens; empty when all are open. */
export function getNextTalentStr(quality: EQualityType): string {
  const next = getTalentQualityList().find(opening => opening > quality);
  return next ? LocaleFormat('role.talent.next', getRoleQualityName(next)) : '';
}

import { dal } from '#core/dal';
import { FunctionOpenConditionDetectionStr } from '#core/opening/FunctionOpenConditionDetection';
import { Locale, LocaleFormat } from '#core/text/Locale';
import { ECampType } from '#enums';
import { campDraws, campPoolOf } from '../rules/draws';

export const FOUR_CAMPS = [ECampType.WARRIOR, ECampType.ZEN, ECampType.TAOISM, ECampType.CONFUCIANIST];

/** The fifth place calls roles of all camps. */
export const HALL_CAMPS = [...FOUR_CAMPS, ECampType.FAIRY];

/** The camp whose name and seal stand for a place in the hall. */
export const shownCampOf = (place: ECampType): ECampType => (place === ECampType.FAIRY ? ECampType.FOUR_SERIES : place);

export function isCampOpen(camp: ECampType): boolean {
  const row = campDraws(dal.tploader, camp).at(0);
  return row !== undefined && FunctionOpenConditionDetectionStr(row.condition() ?? '');
}

export const campTitle = (camp: ECampType): string => Locale(`summon.camp.title.${camp}`);

export function campGuaranteeText(camp: ECampType): string {
  const within = campDraws(dal.tploader, camp).at(0)?.quality4Num(0) ?? 0;
  return LocaleFormat('summon.ten.get', within - dal.recruit.camps.getCampFloorInfo(campPoolOf(camp)));
}

export function askForCamp(camp: ECampType): void {
  if (camp !== dal.recruit.camps.curCamp) dal.recruit.camps.changeRecruitCampRequest(camp);
}

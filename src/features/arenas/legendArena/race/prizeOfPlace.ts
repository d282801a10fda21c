import { elements } from '#config/elements';
import { dal } from '#core/dal';
import type { Thing } from '#ui/items/icon';
import { TRIAL_GRADE } from '../rules';

const SHOWN = 2;

/** As much of a place's prize as a row has room for. */
export function prizeOfPlace(place: number): Thing[] {
  const grade = dal.legendArena.signUpGrade || TRIAL_GRADE;
  const row = dal.tploader.legendArenaRankRewardTpl.getLegendArenaRankRewardByType(grade, place);
  return elements(row, 'rewards').slice(0, SHOWN);
}

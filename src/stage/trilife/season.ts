import { dal } from '#core/dal';
import { timestampMs, zeroTime } from '#core/time/serverTime';
import { seasonDays } from './rules';

/** The season that runs, counted from 1, and when it ends. */
export function currentSeason(): { readonly number: number; readonly end: number } {
  const openTime = dal.session.playerInfo?.openTime ?? timestampMs();
  const days = seasonDays(dal.tploader);
  let number = 1;
  while (zeroTime(openTime, number * days) <= timestampMs()) number++;
  return { number, end: zeroTime(openTime, number * days) };
}

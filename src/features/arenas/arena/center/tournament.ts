import { dal } from '#core/dal';
import { timestampMs } from '#core/time/serverTime';
import type { FightCenterInfo } from '#protocol/arena';
import { SEASON_OVER } from '../../godFight/rules';

// What the tournament's card does otherwise than the rest.

export const isSeasonOver = (info: FightCenterInfo | undefined): boolean =>
  (info?.godFightInfoV1?.progress ?? 0) >= SEASON_OVER;

/** Between two seasons it speaks of the next one. */
export function descriptionKey(info: FightCenterInfo | undefined): string {
  const isNextAhead = isSeasonOver(info) && (info?.startTime ?? 0) > timestampMs();
  const season = (dal.godFight.godFightInfo?.seasonId ?? 0) + Number(isNextAhead);
  if (season <= 1) return 'godfight_detail';
  return season === 2 ? 'godfight_detail2' : 'godfight_detail1';
}

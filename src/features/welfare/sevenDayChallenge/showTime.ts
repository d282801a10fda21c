import { dal } from '#core/dal';
import { timestampMs, zeroTime } from '#core/time/serverTime';
import type { ESevenDayType } from '#enums';
import type { TimeLeftComp } from '#ui/kit/widgets/TimeLeft';

/** Counts down to the beginning of a challenge, then to its end. */
export function showTime(time: TimeLeftComp, type: ESevenDayType): void {
  const { sevenDayChallenge, tploader } = dal;
  const row = tploader.sevenDayChallengeTpl.getTpl(type);
  const phase = sevenDayChallenge.getPhase(type);
  const day = row.startDay() + (phase === 'coming' ? 0 : row.day());
  time.wording = phase === 'coming' ? 'start' : 'activity';
  time.until(phase === 'over' ? 0 : zeroTime(timestampMs(), day - sevenDayChallenge.day));
}

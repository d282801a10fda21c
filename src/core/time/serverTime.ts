import { engine } from '#engine';
import { dal } from '../dal';
import { inSeconds, type Seconds } from './units';

/** The device's clock in milliseconds. */
export const getTime = (): number => engine.platform.now();

/** The server's clock in milliseconds: every countdown and every daily reset goes by it. */
export const timestampMs = (): number => getTime() + dal.session.timeDifference;

/** The midnight `days` days after the given time: 1 is the next one, 0 the one before. */
export function zeroTime(time = timestampMs(), days = 1): number {
  const date = new Date(time);
  return new Date(date.getFullYear(), date.getMonth(), date.getDate() + days).getTime();
}

/** When the next week begins, on Monday. */
export function zeroWeekTime(): number {
  const today = new Date(timestampMs()).getDay();
  return zeroTime(timestampMs(), 7 - ((today + 6) % 7));
}

/** When the next month begins. */
export function zeroMonthTime(): number {
  const date = new Date(timestampMs());
  return new Date(date.getFullYear(), date.getMonth() + 1).getTime();
}

/** The time until today's nine o'clock, when ranks are settled; 0 or less once it has passed. */
export function getTodayNineTime(): Seconds {
  const now = timestampMs();
  return inSeconds(new Date(now).setHours(9, 0, 0, 0) - now);
}

/** When something ends that still takes `remaining` milliseconds. */
export const getEndTimeByContinueTime = (remaining: number): number => timestampMs() + remaining;

/** The midnight `days` days after a time, as in `zeroTime`; with `remaining`, the time until then. */
export function FinishTimeStamp(time: number, days: number, remaining = false): Seconds {
  const end = zeroTime(time, days);
  return inSeconds(remaining ? end - time : end);
}

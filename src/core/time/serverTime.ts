import { engine } from '#engine';
import { dal } from '../dal';

/** The device's clock in milliseconds. */
export const getTime = (): number => engine.platform.now();

/** The server's clock in milliseconds: every countdown and every daily reset goes by it. */
export const timestampMs = (): number => getTime() + dal.session.timeDifference;

/** The midnight that begins the day so many days after the given time. */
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

/** Whole seconds until today's nine o'clock, when ranks are settled; 0 or less once it has passed. */
export function getTodayNineTime(): number {
  const now = timestampMs();
  return Math.floor((new Date(now).setHours(9, 0, 0, 0) - now) / 1000);
}

/** The end of something that still takes so long. */
export const getEndTimeByContinueTime = (remaining: number): number => timestampMs() + remaining;

/** The midnight so many days after a time, in seconds; with `remaining` the seconds until then. */
export function FinishTimeStamp(time: number, days: number, remaining = false): number {
  const end = zeroTime(time, days);
  return Math.floor((remaining ? end - time : end) / 1000);
}

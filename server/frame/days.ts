import { DAY, HOUR, MINUTE } from '#core/time/units';

export { DAY, HOUR, MINUTE };

/** Numbers the days; a new one begins at midnight, as on the client. */
export function dayOf(time: number): number {
  const date = new Date(time);
  return Date.UTC(date.getFullYear(), date.getMonth(), date.getDate()) / DAY;
}

/** When the clock on the wall shows "20:30" or "20:30:15" on a day that `dayOf` numbers. Not every day has 24 hours. */
export function timeOn(day: number, clock = '00:00'): number {
  if (!/^\d\d?(:\d\d){1,2}$/.test(clock)) throw new Error(`"${clock}" is no time of day`);
  const [hours, minutes, seconds = 0] = clock.split(':').map(Number);
  return new Date(1970, 0, 1 + day, hours, minutes, seconds).getTime();
}

export enum Weekday {
  SUNDAY = 0,
  MONDAY = 1,
  TUESDAY = 2,
  WEDNESDAY = 3,
  THURSDAY = 4,
  FRIDAY = 5,
  SATURDAY = 6,
}

export const WEEK_DAYS = 7;

/** The last such weekday up to a day, which may be that day itself. */
export function lastWeekday(weekday: Weekday, day: number): number {
  const daysSince = (new Date(day * DAY).getUTCDay() - weekday + WEEK_DAYS) % WEEK_DAYS;
  return day - daysSince;
}

/** Numbers the weeks by their Mondays. */
export const weekOf = (time: number): number => lastWeekday(Weekday.MONDAY, dayOf(time));

/** The first day of a time's month, or of a later one. */
export function monthOf(time: number, monthsLater = 0): number {
  const date = new Date(time);
  return Date.UTC(date.getFullYear(), date.getMonth() + monthsLater) / DAY;
}

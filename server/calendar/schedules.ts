import { dayOf, lastWeekday, monthOf, timeOn, WEEK_DAYS, type Weekday } from '../frame/days';

/** Gives the first of its times that lies after a time, or Infinity. `opening` is when the realm opened. */
export type Schedule = (after: number, opening: number) => number;

/** `dayIn` gives the day in the period that `after` lies in (0), or in the next one (1). */
const repeating =
  (clock: string | undefined, dayIn: (after: number, period: number) => number): Schedule =>
  after => {
    const time = timeOn(dayIn(after, 0), clock);
    return time > after ? time : timeOn(dayIn(after, 1), clock);
  };

/** Remembers the next time of a schedule, since all realms and players ask for it again and again. */
export function remembering(schedule: Schedule): Schedule {
  const known = new Map<number, { readonly after: number; readonly next: number }>();
  return (after, opening) => {
    const last = known.get(opening);
    if (last && last.after <= after && after < last.next) return last.next;
    const next = schedule(after, opening);
    known.set(opening, { after, next });
    return next;
  };
}

/** At midnight, or at a time like "22:00". */
export const daily = (clock?: string): Schedule => repeating(clock, (after, days) => dayOf(after) + days);

export const weekly = (weekday: Weekday, clock?: string): Schedule =>
  repeating(clock, (after, weeks) => lastWeekday(weekday, dayOf(after)) + weeks * WEEK_DAYS);

/** On the first of each month. */
export const monthly = (clock?: string): Schedule => repeating(clock, monthOf);

/**
 * A millisecond earlier: `justBefore(daily())`. At midnight itself a request may come before a player's own moments, and
 * begin to count anew what they should still find.
 */
export const justBefore =
  (schedule: Schedule): Schedule =>
  (after, opening) =>
    schedule(after + 1, opening) - 1;

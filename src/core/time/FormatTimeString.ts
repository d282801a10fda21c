import { FormatNumStr } from '../text/FormatNumStr';
import { DAY, HOUR, MINUTE, SECOND } from './units';

interface TimeParts {
  readonly days: number;
  readonly hours: number;
  readonly minutes: number;
  readonly seconds: number;
  readonly milliseconds: number;
}

export const timeParts = (time: number): TimeParts => {
  // Never negative: one second before 0 is 23:59:59 on the day before.
  const rest = (unit: number) => ((time % unit) + unit) % unit;
  return {
    days: Math.floor(time / DAY),
    hours: Math.floor(rest(DAY) / HOUR),
    minutes: Math.floor(rest(HOUR) / MINUTE),
    seconds: Math.floor(rest(MINUTE) / SECOND),
    milliseconds: Math.floor(rest(SECOND)),
  };
};

/**
 * Writes a length of time in milliseconds. What the pattern leaves out goes to the next smaller unit: hours take in the
 * days, minutes the hours. Without whole days "DD" vanishes, and the blank after it stays.
 */
export function FormatTimeString(time: number, pattern = 'DD hh:mm:ss:ms', daysOnOwnLine = false): string {
  const { days, hours, minutes, seconds, milliseconds } = timeParts(time);
  const dayText = days > 0 ? `${days}天${daysOnOwnLine ? '\n' : ''}` : '';
  return pattern
    .replace('DD', dayText)
    .replace('hh', FormatNumStr(hours + (pattern.includes('DD') ? 0 : 24 * days)))
    .replace('mm', FormatNumStr(minutes + (pattern.includes('hh') ? 0 : 60 * hours)))
    .replace('ss', FormatNumStr(seconds))
    .replace('ms', FormatNumStr(milliseconds));
}

/** The one way in which the game shows how long something still takes. */
export const countdownText = (time: number): string => FormatTimeString(Math.max(time, 0), 'DD hh:mm:ss').trim();

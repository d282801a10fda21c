import { countdownText, timeParts } from './FormatTimeString';
import { timestampMs } from './serverTime';

export interface Countdown {
  readonly isPast: boolean;
  /** Whole days, and the hours, minutes and seconds beyond them, between now and the end. */
  readonly D: number;
  readonly h: number;
  readonly m: number;
  readonly s: number;
  readonly contentText: string;
}

/** The time that is left until an end time, or has passed since. `endTime` is in milliseconds of server time. */
export function FormatTime(endTime: number): Countdown {
  const left = endTime - timestampMs();
  const { days, hours, minutes, seconds } = timeParts(Math.abs(left));
  return { isPast: left <= 0, D: days, h: hours, m: minutes, s: seconds, contentText: countdownText(Math.abs(left)) };
}

/**
 * Returns the text of a countdown to an end time, for callers that ask again each second. From the end on, each call
 * also calls `onEnd`.
 */
export function CommonCountFormat(endTime: number, onEnd?: () => void): string {
  const left = endTime - timestampMs();
  if (left <= 0) onEnd?.();
  return countdownText(left);
}

export { CommonCountFormat as FormatGenarelTime };

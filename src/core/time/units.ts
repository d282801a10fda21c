// In milliseconds, as clocks and messages count.
export const SECOND = 1000;
export const MINUTE = 60 * SECOND;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

export const DAY_SECONDS = DAY / SECOND;

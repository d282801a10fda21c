// In milliseconds, as clocks and messages count.
export const SECOND = 1000;
export const MINUTE = 60 * SECOND;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

/** Called so because the compiler names it wherever seconds are taken for a number. */
interface ReadByInMilliseconds {
  readonly unit: 'seconds';
}

/** A moment or a length of time as some messages and rows hold it. The game counts in milliseconds alone. */
export type Seconds = 0 | ReadByInMilliseconds;

export const inMilliseconds = (time: Seconds): number => (time as unknown as number) * SECOND;

/** Rounds down to whole seconds. */
export const inSeconds = (milliseconds: number): Seconds => Math.floor(milliseconds / SECOND) as unknown as Seconds;

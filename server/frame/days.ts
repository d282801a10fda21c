export const DAY = 24 * 60 * 60 * 1000;

/** Numbers the days; a new one begins at midnight, as on the client. */
export function dayOf(time: number): number {
  const date = new Date(time);
  return Date.UTC(date.getFullYear(), date.getMonth(), date.getDate()) / DAY;
}

// The seats' rules, read alike by client and server.

/** From the top of the pyramid. */
export const SEAT_IDS: readonly number[] = [1, 2, 3, 4, 5, 6];
export const FIRST_SEAT_LEVEL = 1;

const PERCENT_A_LEVEL = 10;

/** By how much whoever defends a seat of this level is stronger. */
export const seatBonusPercent = (level: number): number => PERCENT_A_LEVEL * (level - FIRST_SEAT_LEVEL);

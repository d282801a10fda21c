/** Rows of the table "mission". */
export const CELEBRATION_STEPS: readonly number[] = [130_001, 130_002, 130_003];
export const CELEBRATION_FINAL = 130_004;

/** The role whose pieces it gives. */
export const GUEST_OF_HONOUR = 284;

import { flagOfToday } from '#core/storage/flagOfToday';

/** The day's helps are given. The server tells only by refusing one more. */
export const helpsGiven = flagOfToday('chatHelpsGiven');

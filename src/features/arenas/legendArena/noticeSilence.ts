import { flagOfToday } from '#core/storage/flagOfToday';

/** The player wants to hear no more of the season today. */
export const noticeSilence = flagOfToday('arenaLegend.tips.today');

import { flagOfToday } from '#core/storage/flagOfToday';

/** Fast moves are paid without a question today. */
export const unaskedMoves = flagOfToday('slgSpeedConfirm.tips.today');

import { resource } from '#core/text/rewards';
import { EHeadResType } from '#enums';
import { gain } from '#server/owned/things';
import { LATE_STAGE, type Step } from '../Progress';

/** Has luck to spend at the stall that takes it. Nothing was bought for money, so every offer still stands. */
export const shops: Step = (player, { stage }) => {
  if (stage >= LATE_STAGE) gain(player, [resource(EHeadResType.FATE, 5 * stage)]);
};

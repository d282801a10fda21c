import { Currency } from '#content/ids';
import { resource } from '#core/text/rewards';
import { guildOf } from '#server/features/guild/hall/guilds';
import { gain } from '#server/owned/things';
import type { Step } from '../Progress';

const SEALS = 320;

/** Has some seals left from earlier demons; today's two tries are still to be taken. */
export const exorcism: Step = player => {
  if (guildOf(player)) gain(player, [resource(Currency.EXORCISM, SEALS)]);
};

import { resource } from '#core/text/rewards';
import { EHeadResType } from '#enums';
import { guildOf } from '#server/features/guild/hall/guilds';
import { gain } from '#server/owned/things';
import type { Step } from '../Progress';

const SEALS = 320;

/** Has some seals left from earlier demons; today's two tries are still to be taken. */
export const exorcism: Step = player => {
  if (guildOf(player)) gain(player, [resource(EHeadResType.EXORCISM_SEAL, SEALS)]);
};

import { WAVES } from '#features/guild/exerciseLand/rules';
import { ladder, noteProgress } from '#server/features/guild/exerciseLand/tiers';
import { guildOf } from '#server/features/guild/hall/guilds';
import type { Step } from '../Progress';

const FINISHED_TIERS = 4;
/** Of the next tier: one prize waits there. */
const WAVES_WON = 4;

/** Has finished the first tiers and long spent their prizes, and has begun the next. */
export const exerciseLand: Step = player => {
  if (!guildOf(player)) return;
  for (let layer = 1; layer <= FINISHED_TIERS; layer++) noteProgress(player, layer, WAVES);
  for (const tier of ladder(player).tiers) tier.hasReceive = WAVES;
  noteProgress(player, FINISHED_TIERS + 1, WAVES_WON);
};

import { guildOf } from '#server/features/guild/hall/guilds';
import { honour } from '#server/features/guild/lunjiantai/round';
import type { Step } from '../Progress';

const GRADE_POINTS = 640;

/** The guild has fought earlier rounds; the player has yet to enrol for this one. */
export const lunjiantai: Step = player => {
  const guild = guildOf(player);
  if (guild) honour(guild).points = GRADE_POINTS;
};

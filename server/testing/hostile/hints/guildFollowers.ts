import { fightersFor } from '#server/features/guild/followers';
import type { Hints } from '../Hints';

export const hints: Hints = {
  fair: { GuildFollowerChallengeReq: player => ({ playerId: fightersFor(player)[0].id }) },
};

import { dal } from '#core/dal';
import { MessageGuildVoteRequest } from '#ui/kit/queue';
import type { GuildSide } from '../GuildSide';

export function queueVote(side: GuildSide): void {
  side.offeredVote = side.record?.operateTime ?? 0;
  dal.mq.push(new MessageGuildVoteRequest({ league: side.league }));
}

/** Brings up a vote that waits for the player, once a login. */
export function offerVote(side: GuildSide): void {
  if (side.mayVote && side.offeredVote !== side.record?.operateTime) queueVote(side);
}

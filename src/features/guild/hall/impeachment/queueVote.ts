import { dal } from '#core/dal';
import { EGuideOperateType } from '#enums';
import { MessageGuildVoteRequest } from '#ui/kit/queue';
import type { GuildSide } from '../GuildSide';

/** The vote that was queued last for each side. Kept apart from the sides, since a popup outlasts a lost connection. */
const lastQueued = new WeakMap<GuildSide, MessageGuildVoteRequest>();

/** Not while that side's vote waits or shows already. */
export function queueVote(side: GuildSide): void {
  side.offeredVote = side.record?.operateTime ?? 0;
  if (lastQueued.get(side)?.isFinish === false) return;
  const message = new MessageGuildVoteRequest({ league: side.league });
  message.isDue = () => side.isPending(EGuideOperateType.IMPEACH);
  lastQueued.set(side, message);
  dal.mq.push(message);
}

/** Brings up a vote that waits for the player, once a login. */
export function offerVote(side: GuildSide): void {
  if (side.mayVote && side.offeredVote !== side.record?.operateTime) queueVote(side);
}

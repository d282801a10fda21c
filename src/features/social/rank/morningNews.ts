import { dal } from '#core/dal';
import { RANK_HALL, topRankBaseConfigDatas } from '#core/opening/rankHall';
import { flagOfToday } from '#core/storage/flagOfToday';
import { getTodayNineTime, timestampMs, zeroTime } from '#core/time/serverTime';
import { inMilliseconds } from '#core/time/units';
import { isFunctionOpen } from '#ui/kit/nav/functions';
import { MessageGainFrame, MessageTopRank } from '#ui/kit/queue/messages';

/** The player has seen the morning's places. */
export const recordsShown = flagOfToday('topRank.records');

/** Nobody is told of a settlement that came before they did. */
function isNewsDue(): boolean {
  const untilNine = inMilliseconds(getTodayNineTime());
  const wasSettled = untilNine <= 0 && (dal.session.playerInfo?.registTime ?? Infinity) < timestampMs() + untilNine;
  return wasSettled && isFunctionOpen(RANK_HALL) && !recordsShown.get();
}

const framesWon = (): number[] =>
  topRankBaseConfigDatas
    .flatMap(({ rankType }) => dal.tploader.contractRuleTpl.getRankFrameId(rankType) ?? [])
    .filter(id => (dal.user.looks.getHeadFrameInfoById(id)?.createTime ?? 0) >= zeroTime(timestampMs(), 0));

/** Once a date after nine: the frames that the player's places have won, and these places. */
export function queueMorningNews(): void {
  if (!isNewsDue()) return;
  for (const id of framesWon()) dal.mq.push(new MessageGainFrame(id));
  dal.mq.push(new MessageTopRank());
}

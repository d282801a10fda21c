import { slipWeights } from '#content/welfare/nurturanceGift/limitTasks';
import { goods } from '#core/text/rewards';
import { ELimitTaskOpenType, ErrorCode } from '#enums';
import { MissionService } from '#protocol/mission';
import type { Player } from '#server/frame/Player';
import { allow } from '#server/frame/Refusal';
import { pay, reward } from '#server/owned/things';
import { pickWeighted } from '#server/rules/luck';
import { runningEvent } from './events';

/** Takes a ticket for one of the prizes that are left. */
export function drawRaffle(player: Player, openId: number): void {
  const { content, random } = player.server;
  const event = content.limitTaskOpenTpl.getTpl(openId);
  allow(event.type() === ELimitTaskOpenType.FORTUNE_RAFFLE, ErrorCode.ERROR_PARAMETER);
  const run = runningEvent(player, openId);
  allow(run !== undefined, ErrorCode.ACTIVITY_TIME_OUT);
  const left = content.limitTaskRecruitTpl.getRewardList(openId).filter(row => !run.obtained.includes(row.id()));
  allow(left.length > 0, ErrorCode.SOLD_OUT);
  pay(player, [goods(event.param())]);

  const prize = pickWeighted(random, left, row => (row.finalFlag() ? slipWeights.grand : slipWeights.other));
  run.obtained.push(prize.id());
  // The answer goes first: the screen then holds the popup back until it has shown the draw.
  player.service(MissionService).LimitTaskRecruitRes({ openId, prizeId: prize.id() });
  reward(player, [{ type: prize.itemType(), itemId: prize.itemId(), number: prize.itemVal() }]);
}

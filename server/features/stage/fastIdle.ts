import { Trigger } from '#content/ids';
import { MINUTE } from '#core/time/units';
import { EnumVipBenefitCode, ErrorCode } from '#enums';
import { FightService } from '#protocol/fight';
import type { Player } from '#server/frame/Player';
import { allow } from '#server/frame/Refusal';
import { dailyState, playerState } from '#server/frame/state';
import { record } from '#server/owned/record';
import { pay, reward } from '#server/owned/things';
import { benefit } from '#server/rules/benefit';
import { countDeed } from '#server/rules/deeds';
import { fastIdleOffer, idlePeriod } from '#stage/rules/idle';
import { harvest } from './harvest';

export const fastIdleCounts = dailyState('fastIdle', () => ({ fastNum: 0, fastBuyNum: 0 }));

/** Counted apart from those of the idle clock, whose preview must stay true. */
const hurried = playerState('fastIdlePeriods', () => ({ periods: 0 }));

/** Free uses go first. Nobody pays who has not agreed to, and nobody for what is still free. */
function takeUse(player: Player, isBuy: boolean): void {
  const counts = fastIdleCounts(player);
  const { freeLeft, paidLeft, price } = fastIdleOffer(player.server.content, counts, {
    extraFree: benefit(player, EnumVipBenefitCode.FREE_FAST_IDLES).value,
    vipLevel: record(player).vipLevel,
  });
  counts.fastNum++;
  if (freeLeft > 0) return;
  allow(isBuy && paidLeft > 0, ErrorCode.NUMBER_NOT_ENOUGH);
  pay(player, [price]);
  counts.fastBuyNum++;
}

export function idleFast(player: Player, isBuy: boolean): void {
  const { content } = player.server;
  takeUse(player, isBuy);
  const state = hurried(player);
  const from = state.periods;
  state.periods += Math.floor((content.constantTpl.getConstantValue('hang.upmin.time') * MINUTE) / idlePeriod(content));
  reward(player, harvest(player, { seed: player.id, from, to: state.periods }));
  countDeed(player, Trigger.FAST_IDLES);
  player.service(FightService).FastHangUpResponse(fastIdleCounts(player));
}

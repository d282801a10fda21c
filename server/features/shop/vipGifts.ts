import { elements } from '#config/elements';
import { ErrorCode } from '#enums';
import type { Player } from '#server/frame/Player';
import { allow } from '#server/frame/Refusal';
import { playerState } from '#server/frame/state';
import { record } from '#server/owned/record';
import { reward, toThings } from '#server/owned/things';

/** The VIP levels whose gift was claimed. */
export const claimedVipGifts = playerState('vipGifts', (): number[] => []);

export function claimVipGift(player: Player, level: number): void {
  const row = player.server.content.vipRewardTpl.getVipRewardTpl(level);
  allow(row !== null, ErrorCode.ERROR_PARAMETER);
  allow(level <= record(player).vipLevel, ErrorCode.VIP_LEVEL_NOT_ENOUGH);
  allow(!claimedVipGifts(player).includes(level), ErrorCode.REWARD_RECEIVE);
  claimedVipGifts(player).push(level);
  reward(player, toThings(elements(row, 'reward')));
}

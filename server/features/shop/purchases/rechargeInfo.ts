import { EHeadResType } from '#enums';
import { RechargeService } from '#protocol/recharge';
import type { Player } from '#server/frame/Player';
import { payments } from '#server/owned/payments';
import { record } from '#server/owned/record';
import { resourceAmount } from '#server/owned/resources';
import { claimedVipGifts } from '../vipGifts';
import { boughtPacks } from './packs';

export function pushRechargeInfo(player: Player): void {
  player.service(RechargeService).RechargeInfo({
    totalRecharge: payments(player).totalRecharge,
    vipLevel: record(player).vipLevel,
    vipExp: resourceAmount(player, EHeadResType.VIP_SCORE),
    rechargeIds: boughtPacks(player),
    receiveVipGifts: claimedVipGifts(player),
  });
}

import { elements } from '#config/elements';
import { EPayGiftType, ErrorCode } from '#enums';
import { FIRST_GIFT } from '#features/shop/recharge/rules/firstGifts';
import { PayGiftService } from '#protocol/payGift';
import type { Feature } from '#server/frame/Feature';
import type { Player } from '#server/frame/Player';
import { allow } from '#server/frame/Refusal';
import { playerState } from '#server/frame/state';
import { payments } from '#server/owned/payments';
import { reward, toThings } from '#server/owned/things';

const taken = playerState('payGifts', (): number[] => []);

function push(player: Player): void {
  const giftIds = taken(player);
  const type = giftIds.includes(FIRST_GIFT) ? EPayGiftType.TOTAL : EPayGiftType.FIRST;
  player.service(PayGiftService).PayGiftInfo({ type, giftIds });
}

/** Marks the first gift as bought. What it holds comes day by day, as the first of the `firstGifts`. */
export function markFirstPayGift(player: Player): void {
  taken(player).push(FIRST_GIFT);
  player.service(PayGiftService).PayGiftPayBuyNotice({ giftId: FIRST_GIFT });
  push(player);
}

function claim(player: Player, giftId: number): void {
  const gift = player.server.content.payGiftTpl.getTpl(giftId);
  allow(gift.type() === EPayGiftType.TOTAL, ErrorCode.ERROR_PARAMETER);
  allow(!taken(player).includes(giftId), ErrorCode.REWARD_RECEIVE);
  allow(payments(player).totalRecharge >= gift.targetValue(), ErrorCode.CONDITIONS_NOT_MET);
  taken(player).push(giftId);
  reward(player, toThings(elements(gift, 'rewards')));
}

/** The gifts for what has been spent in all. */
export const payGifts: Feature = {
  serve(player) {
    const service = player.service(PayGiftService);
    service.on('PayGiftGetReward', ({ giftId }) => {
      claim(player, giftId);
      service.PayGiftGetRewardResult({ giftId });
    });
    return () => push(player);
  },
};

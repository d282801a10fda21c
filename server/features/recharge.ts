import { CouponService } from '#protocol/coupon';
import { FirstPayGiftService } from '#protocol/firstPayGift';
import { PayGiftService } from '#protocol/payGift';
import { RechargeService } from '#protocol/recharge';
import { RecommendGiftService } from '#protocol/recommendGift';
import { empty, unbuilt } from '../frame/unbuilt';

export const recharge = unbuilt(
  empty(CouponService, 'CouponInfo'),
  empty(FirstPayGiftService, 'FirstPayGiftMsg'),
  empty(PayGiftService, 'PayGiftInfo'),
  empty(RechargeService, 'RechargeInfo', 'GetContractMsg'),
  empty(RecommendGiftService, 'RecommendGiftInfo'),
);

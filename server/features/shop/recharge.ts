import { buildSettings } from '#core/settings/buildSettings';
import { EOtherRechargeType, ErrorCode } from '#enums';
import { RechargeService } from '#protocol/recharge';
import type { Feature } from '#server/frame/Feature';
import { allow } from '#server/frame/Refusal';
import { payments } from '#server/owned/payments';
import { purchase } from './purchases/flow';
import { packSale } from './purchases/packs';
import { tellWhatCame } from './purchases/receipts';
import { pushRechargeInfo } from './purchases/rechargeInfo';

/** Nobody picks a cheaper price list than the build's. */
const allowPriceList = (priceType: number) => allow(priceType === buildSettings.priceType, ErrorCode.ERROR_PARAMETER);

/** Takes the requests for all that any feature sells, and sells the packs of spirit stones. */
export const recharge: Feature = {
  sales: [packSale],
  standing: player => ({ rechargeMax: () => payments(player).rechargeMax }),
  serve(player) {
    const service = player.service(RechargeService);
    const push = () => pushRechargeInfo(player);
    service.on('GetRechargeInfo', push);
    service.on('GetRechargeBillRequest', ({ id, priceType, couponId }) => {
      allowPriceList(priceType);
      const order = purchase(player, { kind: EOtherRechargeType.PACK, wish: { id, actId: 0, num: 1 } }, couponId);
      if (order) service.GetRechargeBillResponse(order);
    });
    service.on('GetRechargeOtherRequest', ({ id, type, priceType, couponId, actId, num }) => {
      allowPriceList(priceType);
      allow(type !== EOtherRechargeType.PACK, ErrorCode.ERROR_PARAMETER);
      const order = purchase(player, { kind: type, wish: { id, actId, num: num || 1 } }, couponId);
      if (order) service.GetRechargeOtherResponse(order);
    });
    return () => {
      push();
      tellWhatCame(player);
    };
  },
};

import { EOtherRechargeType } from '#enums';
import type { Hints } from '../Hints';

const FREE_DAILY_GIFT = 9;

export const hints: Hints = {
  fair: {
    GetRechargeBillRequest: () => ({ id: 1 }),
    GetRechargeOtherRequest: () => ({ id: FREE_DAILY_GIFT, type: EOtherRechargeType.STORE_GIFT }),
  },
};

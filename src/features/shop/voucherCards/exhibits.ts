import { EOtherRechargeType, EWindowType } from '#enums';
import type { Exhibits } from '#gallery/Exhibit';
import { haveBought } from '#server/features/shop/purchases/haveBought';
import { WindowKit } from '#ui/kit/WindowKit';
import { VOUCHER_CARDS } from './ids';

export const exhibits: Exhibits = {
  VoucherCardRunning: {
    prepare: player => haveBought(player, EOtherRechargeType.CARD, VOUCHER_CARDS[2]),
    open: () => WindowKit.instance.OpenWindow(EWindowType.VOUCHER_PRIVILEGE_VIEW),
    taps: ['Tabs TabItem3'],
  },
};

import { EGrowFundType, EOtherRechargeType, EWindowType } from '#enums';
import type { Exhibits } from '#gallery/Exhibit';
import { haveBought } from '#server/features/shop/purchases/haveBought';
import { WindowKit } from '#ui/kit/WindowKit';

export const exhibits: Exhibits = {
  RoleFundBought: {
    prepare: player => haveBought(player, EOtherRechargeType.GROW_FUND, EGrowFundType.ROLE),
    open: () => WindowKit.instance.OpenWindow(EWindowType.WELFARE_FUND_VIEW),
    taps: ['TabItemgrow-3'],
  },
  WELFARE_FUND_BUY: { open: () => WindowKit.instance.OpenWindow(EWindowType.WELFARE_FUND_BUY, EGrowFundType.INVEST) },
};

import { EMonthFundType, EOtherRechargeType, EWindowType } from '#enums';
import type { Exhibits } from '#gallery/Exhibit';
import { haveBought } from '#server/features/shop/purchases/haveBought';
import { WindowKit } from '#ui/kit/WindowKit';

const tab = (index: number) => () => WindowKit.instance.OpenWindow(EWindowType.WELFARE, { index });

export const exhibits: Exhibits = {
  LifetimeCard: { open: tab(1) },
  MonthCards: {
    prepare: player => haveBought(player, EOtherRechargeType.MONTH_FUND, EMonthFundType.WORTH),
    open: tab(2),
  },
  BattlePass: { open: tab(3) },
  BattlePassOffer: { open: tab(3), taps: ['Passes TabItem2', 'UnlockBtn'] },
};

import { EGrowFundType, EWindowType } from '#enums';
import type { Exhibits } from '#gallery/Exhibit';
import { WindowKit } from '#ui/kit/WindowKit';

const fund = (type: EGrowFundType) => ({ open: () => WindowKit.instance.OpenWindow(EWindowType.WELFARE_FUND_BUY, type) });

export const exhibits: Exhibits = {
  TmpHedao: { open: () => WindowKit.instance.OpenWindow(EWindowType.WELFARE, { index: 3 }), taps: ['UnlockBtn'] },
  TmpGrowth: fund(EGrowFundType.GROW),
  TmpRole: fund(EGrowFundType.ROLE),
};

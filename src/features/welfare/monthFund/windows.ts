import { EGiftOpenControlSystemType, EWindowType } from '#enums';
import { fullWindow, popup, windowTable } from '#ui/kit/WindowTable';

export default windowTable('monthFund', {
  [EWindowType.WELFARE]: fullWindow(() => import('./WelfareWindow'), { gift: EGiftOpenControlSystemType.TYPE12 }),
  [EWindowType.WELFARE_POP]: popup(() => import('./cards/WelfarePopWindow')),
  [EWindowType.WELFARE_FUND_VIEW]: fullWindow(() => import('./WelfareFundWindow')),
  [EWindowType.WELFARE_FUND_BUY]: popup(() => import('./grow/FundBuyView')),
  [EWindowType.MONTH_FUND_REWARD]: popup(() => import('./month/MonthFundRewardView')),
});

import { EWindowType } from '#enums';
import { popup, windowTable } from '#ui/kit/WindowTable';

export default windowTable('monthFund', {
  [EWindowType.MONTH_FUND_REWARD]: popup(() => import('./MonthFundRewardView')),
});

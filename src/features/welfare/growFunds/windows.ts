import { EWindowType } from '#enums';
import { popup, windowTable } from '#ui/kit/WindowTable';

export default windowTable('growFunds', { [EWindowType.WELFARE_FUND_BUY]: popup(() => import('./FundBuyView')) });

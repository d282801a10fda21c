import { EWindowType } from '#enums';
import { fullWindow, popup, windowTable } from '#ui/kit/WindowTable';

export default windowTable('gmVip', {
  [EWindowType.GM_VIP]: fullWindow(() => import('./GmVipWindow')),
  [EWindowType.GM_VIP_BUY_TIPS]: popup(() => import('./GmVipBuyTipsWindow')),
});

import { EWindowType } from '#enums';
import { fullWindow, popup, windowTable } from '#ui/kit/WindowTable';

export default windowTable('vip', {
  [EWindowType.VIP_WINDOW]: fullWindow(() => import('./VipWindow')),
  [EWindowType.VIP_HELP_WINDOW]: popup(() => import('./VipTipsWindow')),
});

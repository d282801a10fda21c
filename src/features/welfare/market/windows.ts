import { EGiftOpenControlSystemType, EWindowType } from '#enums';
import { fullWindow, windowTable } from '#ui/kit/WindowTable';

export default windowTable('market', {
  [EWindowType.WELFARE]: fullWindow(() => import('./WelfareWindow'), { gift: EGiftOpenControlSystemType.WELFARE }),
  [EWindowType.WELFARE_FUND_VIEW]: fullWindow(() => import('./WelfareFundWindow')),
});

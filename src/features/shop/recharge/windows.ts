import { EWindowType, EGiftOpenControlSystemType as Gift } from '#enums';
import { fullWindow, popup, windowTable } from '#ui/kit/WindowTable';

export default windowTable('recharge', {
  [EWindowType.SHANGHANG]: fullWindow(() => import('./store/ShangHangMainWindow'), { gift: Gift.STORE }),
  [EWindowType.SHANGHANG_POPUP]: popup(() => import('./store/ShangHangPopupWindow')),
  [EWindowType.FIRST_RECHARGE_AI]: fullWindow(() => import('./first/FirstRechargeAIWindow'), {
    gift: Gift.FIRST_RECHARGE,
  }),
  [EWindowType.FIRST_RECHARGE_NORMAL]: fullWindow(() => import('./first/FirstRechargeNormalWindow'), {
    gift: Gift.FIRST_RECHARGE,
  }),
  [EWindowType.TOTAL_RECHARGE]: fullWindow(() => import('./total/TotalRechargeWindow')),
  [EWindowType.RECOMMEND_GIFT]: popup(() => import('./recommended/RecommendGiftWindow')),
  [EWindowType.SHANGHANG_PRIVILEGES]: popup(() => import('./unused/ShangHangTeQuanWindow')),
});

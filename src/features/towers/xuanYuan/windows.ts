import { EWindowType } from '#enums';
import { fullWindow, popup, windowTable } from '#ui/kit/WindowTable';

const trader = popup(() => import('./trade/XYTItinerantTraderNormalView'));

export default windowTable(
  'xuanYuan',
  {
    [EWindowType.XUAN_YUAN_MAIN_VIEW]: fullWindow(() => import('./path/XYTMainView')),
    [EWindowType.XUAN_YUAN_UNKNOWN_LEVEL]: popup(() => import('./levels/XYTUnknownLevelView')),
    [EWindowType.XUAN_YUAN_MUL_UNKNOWN_LEVEL]: popup(() => import('./levels/XYTMulUnknownLevelView')),
    [EWindowType.XUAN_YUAN_TREASURE_LEVEL]: popup(() => import('./levels/XYTTreasureLevelView')),
    [EWindowType.XUAN_YUAN_NEXT_LEVEL]: popup(() => import('./levels/XYTNextLevelView')),
    [EWindowType.XUAN_YUAN_SUPPORT_VIEW]: popup(() => import('./party/XYTSupportVIew')),
    [EWindowType.XUAN_YUAN_ROLE_BAG]: popup(() => import('./party/XYTRoleBagVIew')),
    [EWindowType.XUAN_YUAN_POTION]: popup(() => import('./party/XYTResurrentionPotionVIew')),
    [EWindowType.XUAN_YUAN_TAI_RESURGENCE_VIEW]: popup(() => import('./party/XYTResurgenceView')),
    [EWindowType.XUAN_YUAN_NORMAL_SHOP]: trader,
    [EWindowType.XUAN_YUAN_CHALLENGE_SHOP]: trader,
    [EWindowType.XUAN_YUAN_SHOP_BUY_VIEW]: popup(() => import('./trade/XYTShoppingView')),
    [EWindowType.XUAN_YUAN_ACHIEVEMENT]: popup(() => import('./XYTAchievementsView')),
  },
  () => import('./bundle'),
);

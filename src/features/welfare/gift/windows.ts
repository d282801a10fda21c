import { EWindowType } from '#enums';
import { popup, windowTable } from '#ui/kit/WindowTable';

export default windowTable('gift', {
  [EWindowType.DAILY_DEAL]: popup(() => import('./deal/DailyDealWindow')),
  [EWindowType.LIMIT_GIFT]: popup(() => import('./limited/LimitGiftWindow')),
  [EWindowType.MYSELF_SELECT_GIFT]: popup(() => import('./limited/MyselfSelectGiftWindow')),
  [EWindowType.RECOMMEND__COMMON_GIFT]: popup(() => import('./recommended/RecommendCommonGiftWindow')),
});

import { EWindowType } from '#enums';
import { fullWindow, popup, windowTable } from '#ui/kit/WindowTable';

export default windowTable('rank', {
  [EWindowType.XIAN_YUAN_BANG_MAIN_VIEW]: fullWindow(() => import('./lists/XYBMainView')),
  [EWindowType.XIAN_YUAN_RANK_VIEW]: fullWindow(() => import('./lists/XYBRankView')),
  [EWindowType.XIAN_YUAN_DETAIL_VIEW]: fullWindow(() => import('./lists/XYBRankDetailView')),
  [EWindowType.XIAN_YUAN_REWARD_VIEW]: popup(() => import('./rewards/XYBRewardView')),
  [EWindowType.XYB_REARCH]: popup(() => import('./rewards/XYBReachPlayerView')),
  [EWindowType.TOP_RANK]: fullWindow(() => import('./hall/TopRankMainWindow')),
  [EWindowType.TOP_RANK_BASE]: fullWindow(() => import('./hall/TopRankBaseWindow')),
  [EWindowType.TOP_RANk_DAILOG]: fullWindow(() => import('./hall/TopRankDialogWindow')),
  [EWindowType.TOP_RANK_RECORD]: popup(() => import('./hall/TopRankRecordsWindow')),
  [EWindowType.TOP_RANK_OPEN]: popup(() => import('./box/TopRankSystemOpenWindow')),
});

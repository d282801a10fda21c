import { EWindowType } from '#enums';
import { fullWindow, popup, windowTable } from '#ui/kit/WindowTable';

export default windowTable('league', {
  [EWindowType.LEAGUE_MAIN]: fullWindow(() => import('./camp/LeagueMainWindow')),
  [EWindowType.LEAGUE_AD_VIEW]: popup(() => import('./season/LeagueHegemonyTip')),
  [EWindowType.SLG_REGISTERATION]: fullWindow(() => import('./season/SlgRegistrationWindow')),
  [EWindowType.SLG_REWARD_PREVIEW]: popup(() => import('./season/preview/SlgRewardPreviewView')),
  [EWindowType.SLG_MAIN]: fullWindow(() => import('./SlgMainWindow')),
  [EWindowType.SLG_CONFIRM_TIPS]: popup(() => import('./controls/AddSpeedConfirmTips')),
  [EWindowType.SLG_QUEUE_VIEW]: popup(() => import('./controls/queue/SlgQueueWindow')),
  [EWindowType.SLG_RANK_LIST]: popup(() => import('./reports/SlgRankListWindow')),
  [EWindowType.SLG_RECORD_LIST]: popup(() => import('./reports/SlgRecordsWindow')),
  [EWindowType.SLG_RECORD_DETAIL]: popup(() => import('./reports/SlgRecordDetailsWindow')),
  [EWindowType.SLG_RESULT]: popup(() => import('./reports/SlgResultWindow')),
});

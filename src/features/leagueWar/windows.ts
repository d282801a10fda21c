import { EWindowType } from '#enums';
import { fullWindow, popup, windowTable } from '#ui/kit/WindowTable';

export default windowTable('league', {
  [EWindowType.LEAGUE_MAIN]: fullWindow(() => import('./camp/LeagueMainWindow')),
  [EWindowType.LEAGUE_AD_VIEW]: popup(() => import('./season/LeagueHegemonyTip')),
  [EWindowType.SLG_REGISTERATION]: fullWindow(() => import('./season/SlgRegistrationWindow')),
  [EWindowType.SLG_REWARD_PREVIEW]: popup(() => import('./season/preview/SlgRewardPreviewView')),
  [EWindowType.SLG_MAIN]: fullWindow(() => import('./SlgMainWindow')),
});

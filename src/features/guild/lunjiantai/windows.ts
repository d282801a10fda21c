import { EWindowType } from '#enums';
import { fullWindow, popup, windowTable } from '#ui/kit/WindowTable';

export default windowTable(
  'lunjiantai',
  {
    [EWindowType.LUN_JIAN_TAI_MAIN]: fullWindow(() => import('./main/LunjiantaiMainWindow')),
    [EWindowType.LUN_JIAN_TAI_NOTICE_INFO]: popup(() => import('./main/LunjiantaiNoticeWindow')),
    [EWindowType.LUN_JIAN_TAI_BATTLEFIELD]: fullWindow(() => import('./field/LunjiantaiBattlefieldWindow')),
    [EWindowType.LUN_JIAN_TAI_FRIEND]: popup(() => import('./members/LunjiantaiBattlefieldFriendWindow')),
    [EWindowType.LUN_JIAN_TAI_CHECK_INFO]: popup(() => import('./members/LunjiantaiBattlefieldCheckInfoWindow')),
    [EWindowType.LUN_JIAN_TAI_BATTLEFIELD_INFO]: popup(() => import('./records/LunjiantaiBattleFieldInfoWindow')),
    [EWindowType.LUN_JIAN_TAI_PROGRESS_REWARD]: popup(() => import('./prizes/LunjiantaiProgressRewardWindow')),
    [EWindowType.LUN_JIAN_TAI_RESULT_REWARD]: popup(() => import('./prizes/LunjiantaiResultRewardWindow')),
    [EWindowType.LUN_JIAN_TAI_DAMAGE_RANK]: fullWindow(() => import('./ranks/LunjiantaiDamageRankWindow')),
    [EWindowType.LUN_JIAN_TAI_SCORE_RANK]: fullWindow(() => import('./ranks/LunjiantaiScoreRankWindow')),
    [EWindowType.LUN_JIAN_TAI_RANK]: popup(() => import('./ranks/LunjiantaiRankWindow')),
  },
  () => import('./bundle'),
);

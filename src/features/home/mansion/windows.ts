import { EWindowType } from '#enums';
import { fullWindow, popup, windowTable } from '#ui/kit/WindowTable';

export default windowTable(
  'home',
  {
    [EWindowType.SHUI_YUE_DONG_TIAN_MAIN]: fullWindow(() => import('./SYDTMainView')),
    [EWindowType.SHUI_YUE_DONG_TIAN_BUILD_REWARD]: popup(() => import('./garden/SYDTBuildProgressView')),
    [EWindowType.SHUI_YUE_DONG_TIAN_BUILD_UPGRADE]: popup(() => import('./upgrade/SYDTBuildUpgradeView')),
    [EWindowType.SHUI_YUE_DONG_TIAN_TREE_UPGRADE]: popup(() => import('./upgrade/SYDTAllUpgradeView')),
    [EWindowType.SHUI_YUE_DONG_TIAN_HE_DAO_DETAIL]: popup(() => import('./arts/SYDTHeDaoGuJinDetailView')),
    [EWindowType.SHUI_YUE_DONG_TIAN_HE_DAO_CHANGE]: popup(() => import('./arts/SYDTHeDaoChangeSkillView')),
    [EWindowType.DONG_FU_VIP_TIP]: popup(() => import('./raffle/SYDTXydfHelpConfirm')),
    [EWindowType.DONG_FU_SKIP_ANI]: popup(() => import('./raffle/SYDTSkipAnimationWindow')),
    // Popups, though they fill the screen: an automatic run of the reels goes on below them.
    [EWindowType.DONG_FU_HIGH_PLUNDER]: popup(() => import('./plunder/SYDTPlunderWindow')),
    [EWindowType.DONG_FU_PLUNDER_HOME]: popup(() => import('./plunder/SYDTPlunderHomeWindow')),
  },
  () => import('./bundle'),
);

import { EWindowType } from '#enums';
import { fullWindow, popup, windowTable } from '#ui/kit/WindowTable';

export default windowTable(
  'climb',
  {
    [EWindowType.BuZhouMountain]: fullWindow(() => import('./hub/BuZhouWindow')),
    [EWindowType.BuZhouMountainPanel]: fullWindow(() => import('./panel/BuZhouPanelWindow')),
    [EWindowType.BUZHOU_RANK]: fullWindow(() => import('./panel/BuZhouRankWindow')),
    [EWindowType.BUZHOU_LEVEL_INFORMATION]: popup(() => import('./panel/BuZhouLevelInformationWindow')),
    [EWindowType.BUZHOU_ACHIEVEMENT]: popup(() => import('./prizes/BuZhouAchievementWindow')),
    [EWindowType.BUZHOU_CLEARANCE]: popup(() => import('./prizes/BuZhouClearanceWindow')),
    [EWindowType.BUZHOU_SWEEP]: popup(() => import('./prizes/BuZhouSweepWindow')),
    [EWindowType.BuZhouSweepTips]: popup(() => import('./prizes/BuZhouSweepTipsWindow')),
    [EWindowType.BUZHOU_LINEUP_MASTERY]: popup(() => import('./mastery/BuZhouLineupMasteryWindow')),
    [EWindowType.BuZhouPopup]: popup(() => import('./mastery/BuZhouPopupWindow')),
  },
  () => import('./bundle'),
);

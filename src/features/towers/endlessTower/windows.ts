import { BundleDefine } from '#core/assets/BundleDefine';
import { EGiftOpenControlSystemType, EWindowType } from '#enums';
import { fullWindow, popup, windowTable } from '#ui/kit/WindowTable';

export default windowTable(
  BundleDefine.EndlessTower,
  {
    [EWindowType.ENDLESS_TOWER_XIU_XING]: fullWindow(() => import('./tower/EndlessTowerXiuXingWindow')),
    [EWindowType.ENDLESS_TOWER_UPGRADE]: popup(() => import('./grades/EndlessTowerUpgradeWindow')),
    [EWindowType.ENDLESS_TOWER_LEVEL_INFO]: popup(() => import('./grades/EndlessTowerLevelInfoWindow')),
    [EWindowType.ENDLESS_TOWER_REWARD]: popup(() => import('./finds/EndlessTowerRewardWindow')),
    [EWindowType.ENDLESS_TOWER_FAIL_NEW]: popup(() => import('./finds/EndlessTowerFailNewWindow')),
    [EWindowType.ENDLESS_TOWER_SUPPORT]: popup(() => import('./finds/EndlessTowerSupportWindow')),
    [EWindowType.ENDLESS_TOWER_GIFT]: fullWindow(() => import('./gifts/EndlessTowerGiftWindow'), {
      gift: EGiftOpenControlSystemType.ENDLESS_TOWER_GIFT,
    }),
    [EWindowType.ENDLESS_TOWER_RECRUIT]: fullWindow(() => import('./recruit/EndlessTowerRecruitWindow')),
    [EWindowType.ENDLESS_TOWER_RECRUIT_SELECT]: popup(() => import('./recruit/EndlessTowerRecruitSelectWindow')),
    [EWindowType.ENDLESS_TOWER_RECRUIT_DRAW_SELECT]: popup(
      () => import('./recruit/EndlessTowerRecruitDrawSelectWindow'),
    ),
    [EWindowType.ENDLESS_TOWER_RECRUIT_DRAW]: popup(() => import('./recruit/EndlessTowerRecruitDrawWindow')),
    [EWindowType.ENDLESS_TOWER_RECRUIT_TIPS]: popup(() => import('./recruit/EndlessTowerRecruitTipsWindow')),
    [EWindowType.ENDLESS_TOWER_FAIL]: popup(() => import('./unused/EndlessTowerFailWindow')),
  },
  () => import('./bundle'),
);

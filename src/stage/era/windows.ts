import { BundleDefine } from '#core/assets/BundleDefine';
import { EWindowType } from '#enums';
import { fullWindow, popup, windowTable } from '#ui/kit/WindowTable';

export default windowTable(BundleDefine.ERA, {
  [EWindowType.EARS_SPACETIME_MMAIN_WINDOW]: fullWindow(() => import('./stages/EarsSpaceTimeMainWindow')),
  [EWindowType.ERA_STAGE_DETAIL]: popup(() => import('./stages/EarsSpaceStageDetailWindow')),
  [EWindowType.ERA_STAGE_LOCK]: popup(() => import('./stages/EarsSpaceTimeRoleHelpWindow')),
  [EWindowType.ERA_STAGEXPLOR_WINDOW]: popup(() => import('./stages/EarSpaceExplorWindow')),
  [EWindowType.ERA_MAP_MAIN]: fullWindow(() => import('./map/ErasSpaceTimeMapWindow')),
  [EWindowType.ERA_ENEMY_DETAIL]: popup(() => import('./popups/EarsSpaceTimeEnemyDetailWindow')),
  [EWindowType.ERA_ROLE_NOTICE]: popup(() => import('./popups/EraSpaceTimeDropsWindow')),
  [EWindowType.ERA_ROLES]: popup(() => import('./popups/EarsSpaceTimeRoleWindow')),
  [EWindowType.ERA_GUIDE]: popup(() => import('./popups/EarsSpaceTimeGuideWindow')),
  [EWindowType.ERA_RAIDERS]: popup(() => import('./unused/EarSpaceRaidersWindow')),
});

import { EWindowType } from '#enums';
import { fullWindow, popup, windowTable } from '#ui/kit/WindowTable';

export default windowTable('battle', {
  [EWindowType.FORMATION]: fullWindow(() => import('./lineUp/FormationWindow')),
  [EWindowType.FORMATION_ADDTION]: popup(() => import('./lineUp/camps/FormationAddtionWindow')),
  [EWindowType.FORMATION_RESTRAIN]: popup(() => import('./lineUp/camps/FormationRestrainWindow')),
  [EWindowType.COMMON_FORMATION_RECOMMEND]: popup(() => import('./lineUp/likes/RecommendBattleView')),
  [EWindowType.COMMON_FORMATION_LIKE]: popup(() => import('./lineUp/likes/LikeFormationView')),
});

import { EWindowType } from '#enums';
import { fullWindow, popup, windowTable } from '#ui/kit/WindowTable';

export default windowTable('exerciseLand', {
  [EWindowType.EXERCISE_LAND_MAIN]: fullWindow(() => import('./tiers/ExerciseLandWindow')),
  [EWindowType.EXERCISE_LAND_PRIZE]: popup(() => import('./tiers/ExerciseLandPrizeWindow')),
  [EWindowType.EXERCISE_LAND_FIGHT]: popup(() => import('./fight/ExerciseLandFightWindow')),
  [EWindowType.EXERCISE_LAND_FASTFIGHT]: popup(() => import('./fight/ExerciseLandFastFightWindow')),
  [EWindowType.EXERCISE_LAND_RECOMMEND_TEAM]: popup(() => import('./fight/ExerciseLandRecomendTeamWindow')),
  [EWindowType.EXERCISE_LAND_SELECT_BUFF]: popup(() => import('./buffs/ExerciseLandSelectBuffWindow')),
  [EWindowType.EXERCISE_LAND_BUFF_BAG]: popup(() => import('./buffs/ExerciseLandBuffBagWindow')),
});

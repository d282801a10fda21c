import { EWindowType } from '#enums';
import { fullWindow, popup, windowTable } from '#ui/kit/WindowTable';

export default windowTable('secretPlace', {
  [EWindowType.SHUI_YUE_DONG_TIAN_UPLIFT_TREE_AREA]: fullWindow(() => import('./area/SYDTSecretAreaView')),
  [EWindowType.SHUI_YUE_DONG_TIAN_UPLIFT_TREE_WISH]: fullWindow(() => import('./resonance/SYDTSecretWishView')),
  [EWindowType.SECRET_EXPLORE]: popup(() => import('./points/SYDTSecretAreaWidnow')),
  [EWindowType.SECRET_RELIC]: popup(() => import('./points/SYDTTreasureWindow')),
  [EWindowType.SECRET_CAVERN]: popup(() => import('./points/SYDTCavernWindow')),
  [EWindowType.SECRET_ROLE_RETURN]: popup(() => import('./points/SYDTRoleReturnWindow')),
  [EWindowType.SECRET_TOTAL_GAIN]: popup(() => import('./points/SYDTTotalGainAwardWindow')),
  [EWindowType.SECRET_QUICK_EXPLORE]: fullWindow(() => import('./quick/SYDTSecretExploreQuicklyWindow')),
  [EWindowType.SECRET_QUICK_UNLOCK]: popup(() => import('./quick/SYDTUnlockQuicklyExploreWindow')),
});

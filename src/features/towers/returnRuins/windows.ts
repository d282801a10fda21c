import { EWindowType } from '#enums';
import { fullWindow, popup, windowTable } from '#ui/kit/WindowTable';

export default windowTable('returnRuins', {
  [EWindowType.RETURN_STAGE_INFO]: fullWindow(() => import('./stages/ReturnRuinsSelectStageWindow')),
  [EWindowType.RETURN_STAGE_DETAIL]: popup(() => import('./stages/ReturnRuinsStageDetailWindow')),
  [EWindowType.RETURN_RESET_TIP]: popup(() => import('./stages/ReturnRuinsTipWindow')),
  [EWindowType.RETURN_FIGHT_WINDOW]: fullWindow(() => import('./fight/ReturnRuinsMainWindow')),
  [EWindowType.RETURN_SWEEP]: popup(() => import('./sweep/ReturnRuinsSweepWindow')),
  [EWindowType.RETURN_SHOP]: popup(() => import('./shop/ReturnRuinsShopListWindow')),
  [EWindowType.RETURN_RUINS_NEWSHOP]: popup(() => import('./shop/ReturnRuinsShopInfoWindow')),
  [EWindowType.RETURN_PASS_REWARD]: popup(() => import('./prizes/ReturnRuinsPrizeWindow')),
  [EWindowType.RETURN_PRIZE_PREVIEW]: popup(() => import('./prizes/ReturnRuinsPrizePreviewWindow')),
  [EWindowType.RETURN_RUINS_RANK]: fullWindow(() => import('./prizes/ReturnRuinsRankWindow')),
});

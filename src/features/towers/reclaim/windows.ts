import { EWindowType } from '#enums';
import { fullWindow, popup, windowTable } from '#ui/kit/WindowTable';

export default windowTable('reclaim', {
  [EWindowType.OPEN_CHAO_WINDOW]: fullWindow(() => import('./OpenChaoticEntryWindow')),
  [EWindowType.OPEN_CHAOTIC_RANKWINDOW]: fullWindow(() => import('./OpenChaoticStarRankWindow')),
  [EWindowType.OPEN_POP_CHALLENGE]: popup(() => import('./chapter/OpenChaoticPopWindow')),
  [EWindowType.OPEN_BOX_RANKWINDOW]: popup(() => import('./prizes/OpenChaoticStarTargetWindow')),
  [EWindowType.OPEN_CHAOTIC_RESOURCES]: popup(() => import('./prizes/OpenChaoticResourcesWindow')),
});
